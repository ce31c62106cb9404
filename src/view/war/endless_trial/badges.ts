import { ACTIVITY, BUTTON } from '../../../../content/names';
import { canClaim } from '../../../mgrs/data/claimable';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

const goals = ['MsgRankRewardRsp', 'MsgGetRankRewardRsp'] as const;

/** Of the goals alone. */
const GOALS = 20_018;

/** A reward waits, or nobody has climbed today. */
function calls(): boolean {
  const { statusList = [], dailyStatus } = kivra.NewStore.getData('EndLess');
  const isNew = !!dailyStatus && kivra.DataMgr.getDataInst('Active').isActivityOpen(ACTIVITY.endlessDay);
  return isNew || kivra.DataMgr.getDataInst('MainBtn').getEndlessReward() || canClaim(statusList);
}

export const badges: Badges = {
  [GOALS]: toldBy('MainBtn', 'getEndlessReward', goals),
  [BUTTON.endlessTrial]: {
    value: calls,
    events: ['MsgEndLessInfoRsp', 'MsgUpdataEndLessRsp', 'MsgUpdataListRsp', 'MsgActListUpdate', ...goals],
  },
};
