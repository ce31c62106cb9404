import { BUTTON } from '../../../../content/names';
import { READY } from '../../../global/rewards';
import type { Badges } from '../../../mgrs/redpoint/keys';

export const badges: Badges = {
  [BUTTON.cardFlip]: {
    value: () => !!kivra.NewStore.getData('TurnCard').count,
    events: ['MsgTurnCardInfoRsp'],
  },
  [BUTTON.superRecharge]: {
    value: () => !!kivra.NewStore.getData('SuperRecharge').awdStatus?.some(({ status }) => status === READY),
    events: ['MsgSuperRechargeInfoRsp'],
  },
  [BUTTON.rebate]: {
    value: () => !!kivra.NewStore.getData('CostRebate').rwdStatus?.some(({ status }) => status === READY),
    events: ['MsgCostRebateRsp'],
  },
};
