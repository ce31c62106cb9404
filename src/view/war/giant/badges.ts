/*
 * Puts one and the same count of giant fights on two buttons, refreshed by EVENTS.giant.
 */
import { BUTTON } from '../../../../content/names';
import { EVENTS } from '../../../mgrs/redpoint/events';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

const fights = toldBy('Copy', 'getDzBossCount', EVENTS.giant);

export const badges: Badges = { [BUTTON.giant]: fights, [10 * BUTTON.giant]: fights };
