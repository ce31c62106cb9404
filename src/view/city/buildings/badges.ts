/*
 * Ties the button of each of eight buildings to a method of MainBtn that is named as text, with
 * one shared set of events.
 */
import { BUTTON } from '../../../../content/names';
import { EVENTS } from '../../../mgrs/redpoint/events';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

/**
 * The digit pairs button and method, from 1 for the farm to 8 for the brewery; swapping two would
 * mark the wrong building.
 */
export const badges: Badges = {
  [BUTTON.farm]: toldBy('MainBtn', 'getCollectPoint1', EVENTS.buildings),
  [BUTTON.homes]: toldBy('MainBtn', 'getCollectPoint2', EVENTS.buildings),
  [BUTTON.market]: toldBy('MainBtn', 'getCollectPoint3', EVENTS.buildings),
  [BUTTON.forest]: toldBy('MainBtn', 'getCollectPoint4', EVENTS.buildings),
  [BUTTON.mine]: toldBy('MainBtn', 'getCollectPoint5', EVENTS.buildings),
  [BUTTON.pasture]: toldBy('MainBtn', 'getCollectPoint6', EVENTS.buildings),
  [BUTTON.loom]: toldBy('MainBtn', 'getCollectPoint7', EVENTS.buildings),
  [BUTTON.brewery]: toldBy('MainBtn', 'getCollectPoint8', EVENTS.buildings),
};
