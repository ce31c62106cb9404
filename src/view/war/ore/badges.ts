/*
 * Ties two badge keys each to a method of the `Copy` data and an event.
 */
import { BUTTON } from '../../../../content/names';
import { EVENTS } from '../../../mgrs/redpoint/events';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

export const badges: Badges = {
  [BUTTON.ore]: toldBy('Copy', 'getDigPoint', EVENTS.ore),
  [10 * BUTTON.ore]: toldBy('Copy', 'getDigCount', EVENTS.tries),
};
