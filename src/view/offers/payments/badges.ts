/*
 * Ties three payment buttons to getter names on 'Active' and to the events listed with them; the
 * two daily buttons share EVENTS.paidToday.
 */
import { BUTTON } from '../../../../content/names';
import { EVENTS } from '../../../mgrs/redpoint/events';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

export const badges: Badges = {
  [BUTTON.firstOfDay]: toldBy('Active', 'getDayFirPoint', EVENTS.paidToday),
  [BUTTON.totalOfDay]: toldBy('Active', 'getDayTotalPoint', EVENTS.paidToday),
  [BUTTON.linkRecharge]: toldBy('Active', 'getSevenLuckPoint', EVENTS.linkRecharge),
};
