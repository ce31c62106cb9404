import { isBtnOpen } from '../../../helpers/ways/gates';
import type { Badges } from '../../../mgrs/redpoint/keys';

const [BUTTON, ORDER] = [1070, 1091];

export const badges: Badges = {
  [BUTTON]: {
    value: () => isBtnOpen(BUTTON) && kivra.DataMgr.getDataInst('Bag').getItemCount(ORDER) > 0,
    events: ['MsgMainPassLvUpdate', 'MsgBagDataRsp', 'MsgMapBagItemDataUpdate'],
  },
};
