import { part, type Role } from '../../roles';

/** So many of an ordinary item. */
export interface Stack {
  uid: number;
  id: number;
  count: number;
}

interface Bag {
  /** Heroes, gear and items are counted together. */
  lastUid: number;
  stacks: Stack[];
}

/** How many of an item a new role finds in its bag. */
const FIRST_ITEMS: Record<number, number> = { 1001: 20, 1002: 20, 1003: 10, 1019: 10, 1031: 5, 2001: 1, 2010: 1 };

export const bag = part<Bag>('bag', () => {
  const stacks = Object.entries(FIRST_ITEMS).map(([id, count], index) => ({ uid: index + 1, id: Number(id), count }));
  return { lastUid: stacks.length, stacks };
});

/** For a new hero, piece of gear or stack. */
export function nextUid(role: Role): number {
  return ++bag(role).lastUid;
}
