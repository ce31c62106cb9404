import { BUTTON } from '../../../../content/names';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

/** Each festival has its own button for them. */
const TASKS = [BUTTON.festivalTasks, 1159, 1170, 1180, 1187];

export const badges: Badges = Object.fromEntries(
  TASKS.map(id => [id, toldBy('Active', 'getHalloweenTaskPoint', ['MsgHolidayUpdate'])]),
);
