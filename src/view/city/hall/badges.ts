/*
 * Decides when the badges of the hall call: the levy's while a free try is left, and the hall's as
 * a sum of its rooms.
 */
import { BUTTON, COUNTER } from '../../../../content/names';
import { getOneTypeCount } from '../../../helpers/things/counts';
import { EVENTS } from '../../../mgrs/redpoint/events';
import type { Badges } from '../../../mgrs/redpoint/keys';
import { badges as generals } from '../generals/badges';
import { badges as sages } from '../sages/badges';
import { LEVY } from './levies';

/** A levy costs nothing. */
const canLevy = () => !!getOneTypeCount(COUNTER.freeLevy)?.today;

const levy: Badges = {
  [LEVY]: { value: canLevy, events: EVENTS.tries },
};
/**
 * The hall's own badge is not among these, since asking it from its own value would never end.
 */
const rooms = Object.entries({ ...levy, ...generals, ...sages });

export const badges: Badges = {
  ...levy,
  /** The hall calls when one of its rooms does. */
  [BUTTON.hall]: {
    // Object keys are strings while ask gets a number, so '20019' turns back into 20019.
    value: () => rooms.some(([id]) => !!kivra.RPMgr.ask(Number(id))),
    events: [...rooms.flatMap(([, { events }]) => events), 'MsgMainPassLvUpdate'],
  },
};
