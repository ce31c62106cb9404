import type { Growth } from './attributes';
import type { ReadTable } from './gear';

/** The lowest one of heroes whom the player chooses for it. */
export const AWAKENING_QUALITY = 5;

export type OfferedHero = Growth & { id: number };

/** A place for heroes who are used up. */
export interface AwakeningPlace {
  /** 0 where nobody is asked for. */
  count: number;
  fits(hero: OfferedHero): boolean;
}

/** The row of a hero's next awakening. */
export const nextAwakening = (read: ReadTable, { id, awaken = 0 }: { id: number; awaken?: number }) =>
  Object.values(read('cardawaken') ?? {}).find(({ cardid, lv }) => cardid === id && lv === awaken + 1);

/** The four places: the same hero, a certain other one, one who has awoken himself, and others of the same camp. */
export function awakeningPlaces(read: ReadTable, row: NonNullable<ReturnType<typeof nextAwakening>>): AwakeningPlace[] {
  const { cardid, specific, awaken, group = [0, 0] } = row;
  const cardOf = ({ id }: OfferedHero) => read('card')?.[id] ?? {};
  const isGood = (hero: OfferedHero) => (cardOf(hero).quality ?? 0) >= AWAKENING_QUALITY;
  const isPlain = ({ rank, star, study, awaken: woken }: OfferedHero) => !rank && !star && !study && !woken;
  const only = (id?: number) => (hero: OfferedHero) => hero.id === id && hero.lv === 1 && isPlain(hero);
  return [
    { count: 1, fits: only(cardid) },
    { count: specific ? 1 : 0, fits: only(specific) },
    { count: awaken ? 1 : 0, fits: hero => isGood(hero) && hero.awaken === awaken },
    { count: group[1], fits: hero => isGood(hero) && isPlain(hero) && cardOf(hero).group === group[0] },
  ];
}
