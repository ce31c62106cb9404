/*
 * Keeps the slices of ranks, bosses, the endless trial and the tower current, by copying named
 * fields into them or by changing single records in place. Claimed rank rewards need the list that
 * an earlier message stored under the same activity.
 */
import type { Slices } from '../../../../content/made/messages';
import { TAKEN } from '../../../global/rewards';
import type { Reducers } from '../../../newReducer';
import { changeRecord } from '../../shared/lists';
import { change, copy, mergeWhole } from '../../shared/slices';

type CrossBoss = Slices['CrossBoss'];

/** The fights changed nothing about how many are left. */
const SAME_COUNT = -1;

/** Ranks, bosses, the endless trial and the tower. */
export const trials: Reducers<'Activity'> = {
  MsgRankRewardRsp: (ranks: Slices['firRewardInfo'], { actId, list = [] }) => change(ranks, { [actId]: list }),

  MsgGetRankRewardRsp(ranks: Slices['firRewardInfo'], { actId, key }) {
    changeRecord(ranks[actId], { key, state: TAKEN }, 'key');
    return ranks;
  },

  // For a count of -1 the spread gets false and adds no field, so a slice with 2 fights left still
  // has 2.
  MsgUpdataWorldBossRsp: (boss: CrossBoss, { count, bossInfo, totalAck }) =>
    change(boss, { bossInfo, totalAck, ...(count !== SAME_COUNT && { count }) }),
  MsgUpdataBossAwdRsp: copy('awdStatus'),
  MsgUpdataBossCountRsp: copy('count', 'inspire', 'buyCount'),

  MsgEndLessInfoRsp: mergeWhole('selfList'),
  MsgUpdataEndLessRsp: copy('selfList', 'count', 'passLv', 'dailyStatus'),
  MsgUpdataListRsp: copy('statusList', 'totalPassLv'),

  MsgUpdatePassRsp: copy('layer'),

  /** Who holds a floor, by the job of its tower. */
  MsgUpdateFirstPassRsp(towers: Slices['FirstData'], { job, data }) {
    // Jobs count from 1, so job 2 is the tower at index 1; one beyond the list changes nothing.
    const tower = towers.firstPass?.[job - 1];
    if (!tower) return towers;
    tower.data ??= [];
    // A known layer keeps the fields that the message leaves out; a new one is added.
    if (!changeRecord(tower.data, data, 'layer')) tower.data.push(data);
    return towers;
  },
};
