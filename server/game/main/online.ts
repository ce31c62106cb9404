import { part, placeIn } from '../../world/roles';
import type { Player } from '../player';

/** Seconds in the game up to the last message. */
const online = part('online', () => ({ seconds: 0 }));

/** How long the player has been in the game, over all logins. */
export function onlineTime({ role, realm }: Player): number {
  return online(role).seconds + sinceLastMessage(role.lastlogout, realm.clock.seconds());
}

/** A message has come, so the player is still there. Nobody has to wait until this is saved. */
export function stayOnline({ role, realm }: Player): void {
  const now = realm.clock.seconds();
  if (now === role.lastlogout) return;
  online(role).seconds += sinceLastMessage(role.lastlogout, now);
  role.lastlogout = now;
  realm.disk.saveAt(placeIn(role, 'lastlogout'), placeIn(role, 'parts', 'online'));
}

const sinceLastMessage = (last: number, now: number) => Math.max(0, now - last);
