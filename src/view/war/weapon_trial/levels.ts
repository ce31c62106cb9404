import { dataOf } from '../../../helpers/data';
import { Config } from '../../../tables/config';

const FIRST = 6001;
export const FLOORS = 5;

const records = () => kivra.NewStore.getData('WeaponFightInfo').list ?? [];

/** The highest floor that the player has reached on a level, if any. */
export const bestOf = (level: number): number | undefined => dataOf(records(), 'id', level)?.lv;

/** Until all floors of the level before it have been reached. */
export const isLocked = (level: number): boolean => level !== FIRST && bestOf(level - 1) !== FLOORS;

/** Where the player goes on: never beyond the last level. */
export function startLevel(): number {
  const last = Math.max(FIRST, ...records().map(({ id }) => id));
  const next = last + (bestOf(last) === FLOORS ? 1 : 0);
  return Config('weaponfight')?.[next] ? next : last;
}
