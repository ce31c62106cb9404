import { BUTTON } from '../../../../content/names';
import { EVENTS } from '../../../mgrs/redpoint/events';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

export const badges: Badges = { [10 * BUTTON.weaponTrial]: toldBy('Copy', 'getWeaponCount', EVENTS.tries) };
