import { BUTTON } from '../../../../content/names';
import { isBtnOpen } from '../../../helpers/ways/gates';
import type { Badges } from '../../../mgrs/redpoint/keys';

const ORDER = 1091;

export const badges: Badges = {
  [BUTTON.sages]: {
    value: () => isBtnOpen(BUTTON.sages) && kivra.DataMgr.getDataInst('Bag').getItemCount(ORDER) > 0,
    events: ['MsgMainPassLvUpdate', 'MsgBagDataRsp', 'MsgMapBagItemDataUpdate'],
  },
};
