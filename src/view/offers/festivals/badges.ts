/*
 * Assigns badges to the festival buttons: all ids in TASKS share one badge, and all in BOXES
 * another, which is lit by canOpen.
 */
import { BUTTON } from '../../../../content/names';
import { hasAll } from '../../../helpers/things/prices';
import { EVENTS } from '../../../mgrs/redpoint/events';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';
import { boxPrice, currentFloor } from './floors';

/** Each festival has its own buttons for them. */
const TASKS = [BUTTON.festivalTasks, 1159, 1170, 1180, 1187];
const BOXES = [BUTTON.festivalBoxes, 1158, 1169, 1179, 1186];

/** The player has keys, and boxes are left. */
function canOpen(): boolean {
  const price = boxPrice();
  // Without a rule the price has id 0, and the badge stays dark instead of taking zero keys for
  // enough.
  return !!price.id && !!currentFloor() && hasAll(price);
}

const tasks = toldBy('Active', 'getHalloweenTaskPoint', ['MsgHolidayUpdate']);
const boxes: Badges[number] = { value: canOpen, events: ['MsgOpenBoxInfoRsp', ...EVENTS.bag] };

export const badges: Badges = Object.fromEntries([...TASKS.map(id => [id, tasks]), ...BOXES.map(id => [id, boxes])]);
