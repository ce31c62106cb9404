/*
 * Merges arena messages into the ladder slice, renaming fields where message and slice differ.
 */
import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { change, merge } from '../shared/slices';

type Ladder = Slices['arenaInfo'];

export const Arena: Reducers<'Arena'> = {
  MsgArenaInfoRsp: merge,

  // A type serves as field name: { type: 3, value: 9 } sets field 3 to 9. Of a repeated type the
  // last value stays.
  MsgArenaInfoUpdate: (ladder: Ladder, { list = [] }) =>
    change(ladder, Object.fromEntries(list.map(({ type, value }) => [type, value]))),

  MsgArenaBattleRsp: (ladder: Ladder, { record, link, ownRank: rank, ownPoint: point }) =>
    change(ladder, { record, link, rank, point }),

  MsgChangeListRsp: (ladder: Ladder, { list }) => change(ladder, { arenaList: list }),
  MsgRankListRsp: merge,
};
