import { part, placeIn } from '../world/roles';
import { eachMorning, greet } from './arrival';
import { deed } from './deeds';
import type { Player } from './player';

const online = part('online', () => ({
  /** In the game up to the last message. */
  seconds: 0,
  /** So many of them were before this day. */
  before: 0,
  day: 0,
}));

/** How long the player has been in the game, over all logins. */
export function onlineTime({ role, realm }: Pick<Player, 'role' | 'realm'>): number {
  return online(role).seconds + sinceLastMessage(role.lastlogout, realm.clock.seconds());
}

/** The same on this day. */
export function onlineToday(player: Pick<Player, 'role' | 'realm'>): number {
  const { day, before, seconds } = online(player.role);
  // the first request after midnight comes before the day begins for this player
  return onlineTime(player) - (day === player.realm.clock.day() ? before : seconds);
}

/** Who arrives was away since the last message. */
function beginDay(player: Player): void {
  const own = online(player.role);
  const day = player.realm.clock.day();
  if (own.day === day) return;
  Object.assign(own, { day, before: own.seconds });
  deed(player, 'login');
}
greet(beginDay);
eachMorning(beginDay);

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
