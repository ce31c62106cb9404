import { BUTTON } from '../../../../content/names';
import { EVENTS } from '../../../mgrs/redpoint/events';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

export const badges: Badges = { [10 * BUTTON.arrest]: toldBy('Copy', 'getArrestCount', EVENTS.tries) };
