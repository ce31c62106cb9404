import { part } from '../../world/roles';
import type { Player } from '../player';

/** Seconds in the game up to the last logout. */
const online = part('online', () => ({ seconds: 0 }));

/** How long the player has been in the game, over all logins. */
export function onlineTime({ role, realm }: Player): number {
  return online(role).seconds + realm.clock.seconds() - role.lastlogin;
}

/** A login ends. */
export function keepOnlineTime(player: Player): void {
  online(player.role).seconds = onlineTime(player);
}
