/*
 * Ties the buttons of the rushes to the checks in `Active` behind their red points, along with the
 * messages that bear on each. A rush and its rewards share one check, so their badges agree; the
 * button of all rushes lists the messages of all three.
 */
import { BUTTON } from '../../../../content/names';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

const rewards = ['MsgRankRewardRsp', 'MsgGetRankRewardRsp', 'MsgActListUpdate'] as const;
const heroes = ['MsgUpdateOneCardDataRsp'] as const;
const stages = ['MsgMainPassLvUpdate'] as const;
const points = ['MsgArenaInfoRsp', 'MsgArenaBattleRsp'] as const;

const level = toldBy('Active', 'getLevelRedPoint', [...rewards, ...heroes]);
const stage = toldBy('Active', 'getPassRedPoint', [...rewards, ...stages]);
const arena = toldBy('Active', 'getPointRedPoint', [...rewards, ...points]);

export const badges: Badges = {
  [BUTTON.rushes]: toldBy('Active', 'getAllRushRedPoint', [...rewards, ...heroes, ...stages, ...points]),
  [BUTTON.levelRush]: level,
  [BUTTON.stageRush]: stage,
  [BUTTON.arenaRush]: arena,
  [BUTTON.levelRushRewards]: level,
  [BUTTON.stageRushRewards]: stage,
  [BUTTON.arenaRushRewards]: arena,
};
