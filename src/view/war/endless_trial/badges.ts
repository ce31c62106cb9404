import { BUTTON } from '../../../../content/names';
import { READY } from '../../../global/rewards';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

const goals = ['MsgRankRewardRsp', 'MsgGetRankRewardRsp'] as const;

/** Of the goals alone. */
const GOALS = 20_018;

export const badges: Badges = {
  [GOALS]: toldBy('MainBtn', 'getEndlessReward', goals),
  [BUTTON.endlessTrial]: {
    value: () =>
      kivra.DataMgr.getDataInst('MainBtn').getEndlessReward() ||
      !!kivra.NewStore.getData('EndLess').statusList?.some(({ status }) => status === READY),
    events: ['MsgEndLessInfoRsp', 'MsgUpdataListRsp', ...goals],
  },
};
