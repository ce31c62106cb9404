import { BUTTON } from '../../../../content/names';
import { EVENTS } from '../../../mgrs/redpoint/events';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

/** Paintings that can still be begun today. */
const PAINTINGS = 10 * BUTTON.terrace;

export const badges: Badges = {
  [BUTTON.terrace]: toldBy('MainBtn', 'getAllCenterPoint', EVENTS.terrace),
  [PAINTINGS]: toldBy('MainBtn', 'getCenterPoint', EVENTS.tries),
};
