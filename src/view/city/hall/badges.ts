import type { Badges } from '../../../mgrs/redpoint/keys';
import { badges as generals } from '../generals/badges';
import { badges as sages } from '../sages/badges';

const rooms = Object.entries({ ...generals, ...sages });

export const badges: Badges = {
  /** The hall calls when one of its rooms does. */
  1006: {
    value: () => rooms.some(([id, { value }]) => value(Number(id))),
    events: rooms.flatMap(([, { events }]) => events),
  },
};
