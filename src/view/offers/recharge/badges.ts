/*
 * Ties the recharge and exclusive buttons to getter names on 'Active', and spreads several event
 * lists into one flat list for each button.
 */
import { BUTTON } from '../../../../content/names';
import { EVENTS } from '../../../mgrs/redpoint/events';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

export const badges: Badges = {
  [BUTTON.recharge]: toldBy('Active', 'getRecPoint', [
    ...EVENTS.weekGifts,
    ...EVENTS.directGifts,
    ...EVENTS.paidToday,
    'MsgMainPassLvUpdate',
  ]),
  [BUTTON.exclusive]: toldBy('Active', 'getSpeRecPoint', [...EVENTS.linkRecharge, ...EVENTS.fund]),
};
