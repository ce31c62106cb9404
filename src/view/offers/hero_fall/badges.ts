import { ACTIVITY, BUTTON } from '../../../../content/names';
import { READY } from '../../../global/rewards';
import type { Badges } from '../../../mgrs/redpoint/keys';

export const badges: Badges = {
  [BUTTON.heroFall]: {
    value() {
      const { free, rwdStatus = [] } = kivra.NewStore.getData('DrawHero');
      const isOpen = kivra.DataMgr.getDataInst('Active').isActivityOpen(ACTIVITY.heroFall);
      return isOpen && (!!free || rwdStatus.some(({ status }) => status === READY));
    },
    events: ['MsgDrawHeroInfoRsp', 'MsgDrawHeroRwdRsp'],
  },
};
