/*
 * Keeps the counters in a map by type. A full list and a single update take the same path, so a
 * type that comes again replaces its counter and the others stay.
 */
import type { Count as Messages, Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';

function keepCounters(counts: Slices['countInfo'], counters: readonly Messages.Counter[]) {
  counts.data ??= {};
  for (const counter of counters) counts.data[counter.type] = counter;
  return counts;
}

/** How often the player may still do what is limited. */
export const Count: Reducers<'Count'> = {
  MsgAllCountRsp: (counts: Slices['countInfo'], { data = [] }) => keepCounters(counts, data),
  MsgCountUpdate: (counts: Slices['countInfo'], { data }) => keepCounters(counts, [data]),
};
