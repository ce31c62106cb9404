/*
 * Ties the adventures button's badge to the Active data and two events.
 */
import { BUTTON } from '../../../../content/names';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

export const badges: Badges = {
  [BUTTON.adventures]: toldBy('Active', 'getAdventureRedPoint', ['MsgAdventrueUpdate', 'AdventureRedPoint']),
};
