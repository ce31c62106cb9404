import { part, partOfDay, type Role } from '../../../world/roles';

/** Offices in a legion. */
export enum Post {
  Leader = 1,
  Deputy,
  Elite,
  Member,
}

/** The legion of a role, and all that it has given to it. */
export const membership = part('legion', () => ({ aid: 0, aname: '', allipos: 0, given: 0 }));
/** How often a role has given something today. */
export const giftsToday = partOfDay('legionGifts', () => ({ count: 0 }));

/** How a role stands to its legion, as others see it. */
export function standing(role: Role) {
  const { aid, aname, allipos, given } = membership(role);
  return { aid, aname, allipos, given };
}
