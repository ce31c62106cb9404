/*
 * Names, for the buttons of the weekly gifts, direct gifts and fund, the method of `Active` and
 * the events behind their badges.
 */
import { BUTTON } from '../../../../content/names';
import { EVENTS } from '../../../mgrs/redpoint/events';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

export const badges: Badges = {
  [BUTTON.weekGifts]: toldBy('Active', 'getOnePonit', EVENTS.weekGifts),
  [BUTTON.directGifts]: toldBy('Active', 'getDirectPoint', EVENTS.directGifts),
  [BUTTON.fund]: toldBy('Active', 'getInvestPoint', EVENTS.fund),
};
