/*
 * Keeps the tries, inspirations and bosses of the giant fight. The messages use count for
 * different things, so most reducers here give it another name.
 */
import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { change, merge } from '../shared/slices';

type Giants = Slices['dzBossInfo'];

/** The giants that all players fight together. */
export const DZBoss: Reducers<'DZBoss'> = {
  MsgDZBossBattleRsp: (giants: Giants, { bossCount: count }) => change(giants, { count }),
  MsgDZBossInspireRsp: (giants: Giants, { count: inspire }) => change(giants, { inspire }),
  // A count of 1 and a total of 4 become buyCount 1 and count 4.
  MsgDZBuyCountRsp: (giants: Giants, { count: buyCount, total: count }) => change(giants, { buyCount, count }),
  MsgBossCountRsp: (giants: Giants, { count, inspire }) => change(giants, { count, inspire, buyCount: 0 }),
  MsgBossCountUpdateRsp: merge,
  MsgUpdateDZBossDataPsp: (giants: Giants, { list: bossInfo }) => change(giants, { bossInfo }),
};
