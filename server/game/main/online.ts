import { SECOND } from '../../world/clock';
import { part, placeIn } from '../../world/roles';
import type { Player } from '../player';

/** Seconds in the game up to the last message. */
const online = part('online', () => ({ seconds: 0 }));

/** How long the player has been in the game, over all logins. */
export function onlineTime({ role, realm }: Player): number {
  return online(role).seconds + sinceLastMessage(role.lastlogout, realm.clock.seconds());
}

/**
 * A message has come, so the player is still there. Nobody has to wait until this is saved. True for the first one of a
 * day.
 */
export function stayOnline({ role, realm }: Player): boolean {
  const now = realm.clock.seconds();
  if (now === role.lastlogout) return false;
  const isNewDay = realm.clock.day(role.lastlogout * SECOND) < realm.clock.day();
  online(role).seconds += sinceLastMessage(role.lastlogout, now);
  role.lastlogout = now;
  realm.disk.saveAt(placeIn(role, 'lastlogout'), placeIn(role, 'parts', 'online'));
  return isNewDay;
}

const sinceLastMessage = (last: number, now: number) => Math.max(0, now - last);
