import { BUTTON } from '../../../../content/names';
import type { Badges } from '../../../mgrs/redpoint/keys';

const INVITATIONS = [1094, 1095];

export const badges: Badges = {
  [BUTTON.ownBanquet]: {
    value: () => INVITATIONS.some(id => kivra.DataMgr.getDataInst('Bag').getItemCount(id) > 0),
    events: ['MsgBagDataRsp', 'MsgMapBagItemDataUpdate'],
  },
};
