import { BUTTON } from '../../../../content/names';
import { EVENTS } from '../../../mgrs/redpoint/events';
import type { Badges } from '../../../mgrs/redpoint/keys';

const ORDER = 1091;

export const badges: Badges = {
  [BUTTON.sages]: {
    value: () => kivra.DataMgr.getDataInst('Bag').getItemCount(ORDER) > 0,
    events: EVENTS.bag,
  },
};
