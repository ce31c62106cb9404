import { part, placeIn } from '../../world/roles';
import type { Player } from '../player';

/** Seconds in the game up to the last message. */
const online = part('online', () => ({ seconds: 0 }));

/** How long the player has been in the game, over all logins. */
export function onlineTime({ role, realm }: Player): number {
  return online(role).seconds + sinceLastMessage(role.lastlogout, realm.clock.seconds());
}

/**
 * A message has come, so the player is still there. Nobody has to wait until this is saved. Tells in which second the
 * one before it came.
 */
export function stayOnline({ role, realm }: Player): number {
  const now = realm.clock.seconds();
  const last = role.lastlogout;
  if (now === last) return last;
  online(role).seconds += sinceLastMessage(last, now);
  role.lastlogout = now;
  realm.disk.saveAt(placeIn(role, 'lastlogout'), placeIn(role, 'parts', 'online'));
  return last;
}

const sinceLastMessage = (last: number, now: number) => Math.max(0, now - last);
