import { BUTTON } from '../../../../content/names';
import { READY } from '../../../global/rewards';
import type { Badges } from '../../../mgrs/redpoint/keys';

const DIE = 3001;

export const badges: Badges = {
  [BUTTON.boardGame]: {
    value() {
      const { totalCircle } = kivra.NewStore.getData('Fujia');
      return (
        !!totalCircle?.some(({ status }) => status === READY) || !!kivra.DataMgr.getDataInst('Bag').getItemCount(DIE)
      );
    },
    events: ['MsgFujiaWordInfoRsp', 'MsgUpdataFujiaRsp', 'MsgBagDataRsp', 'MsgMapBagItemDataUpdate'],
  },
};
