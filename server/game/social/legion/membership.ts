import type { Clock } from '../../../world/clock';
import { part, type Role } from '../../../world/roles';

/** Offices in a legion. */
export enum Post {
  Leader = 1,
  Deputy,
  Elite,
  Member,
}

/** The legion of a role, all that it has given to it, and when it last gave how often. */
export const membership = part('legion', () => ({ aid: 0, aname: '', allipos: 0, given: 0, day: 0, gifts: 0 }));

/** How a role stands to its legion, as others see it. */
export function standing(role: Role) {
  const { aid, aname, allipos, given } = membership(role);
  return { aid, aname, allipos, given };
}

/** How often a role has given something today. */
export function giftsToday(role: Role, clock: Clock): number {
  const { day, gifts } = membership(role);
  return day === clock.day() ? gifts : 0;
}
