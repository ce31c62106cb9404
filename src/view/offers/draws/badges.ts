import { BUTTON } from '../../../../content/names';
import { READY } from '../../../global/rewards';
import type { Badges } from '../../../mgrs/redpoint/keys';

export const badges: Badges = {
  [BUTTON.luckyRecharge]: {
    value: () => !!kivra.NewStore.getData('luckrecherge').rateGlod,
    events: ['MsgRebateUpdate'],
  },
  [BUTTON.payWheel]: {
    value: () => !!kivra.NewStore.getData('luckdraw').count,
    events: ['MsgWeekendLuckDrawRsp'],
  },
  [BUTTON.abacus]: {
    value: () => !!kivra.NewStore.getData('ruyiluck').rwdStatus?.some(({ status }) => status === READY),
    events: ['MsgRuyiInfoRsp', 'MsgUpdateRuyiRsp', 'MsgLuckRuyiRwdRsp'],
  },
};
