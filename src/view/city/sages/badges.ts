/*
 * Marks the sages button while the bag holds at least one sage order, checked on bag events.
 */
import { BUTTON, ITEM } from '../../../../content/names';
import { EVENTS } from '../../../mgrs/redpoint/events';
import type { Badges } from '../../../mgrs/redpoint/keys';

export const badges: Badges = {
  [BUTTON.sages]: {
    value: () => kivra.DataMgr.getDataInst('Bag').getItemCount(ITEM.sageOrder) > 0,
    events: EVENTS.bag,
  },
};
