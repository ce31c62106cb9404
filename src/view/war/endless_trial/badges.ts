import { BUTTON } from '../../../../content/names';
import { READY } from '../../../global/rewards';
import { getEndlessReward } from '../../../mgrs/data/main_btn/badges/rewards';
import type { Badges } from '../../../mgrs/redpoint/keys';

export const badges: Badges = {
  [BUTTON.endlessTrial]: {
    value: () =>
      getEndlessReward() || !!kivra.NewStore.getData('EndLess').statusList?.some(({ status }) => status === READY),
    events: ['MsgEndLessInfoRsp', 'MsgUpdataListRsp', 'MsgRankRewardRsp', 'MsgGetRankRewardRsp'],
  },
};
