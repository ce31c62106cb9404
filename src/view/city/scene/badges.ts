import { BUTTON } from '../../../../content/names';
import { EVENTS } from '../../../mgrs/redpoint/events';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

export const badges: Badges = {
  [BUTTON.city]: toldBy('MainBtn', 'getCityPoint', [
    ...EVENTS.forge,
    ...EVENTS.school,
    ...EVENTS.buildings,
    ...(['ClickMainCenterCity', 'DrawCardTime'] as const),
  ]),
};
