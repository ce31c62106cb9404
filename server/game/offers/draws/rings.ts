import { ITEM } from '../../../../content/names';
import { worth } from '../../../../content/rules/values';

type Thing = readonly [id: number, count: number];

/** A prize on a ring, with its grade. */
export interface Slot {
  prize: Thing;
  grade: number;
}

/** Lays prizes around a ring: the great and the good ones come to these places, the rarest first. */
export function around(grades: readonly (readonly Thing[])[], rare: readonly number[]): Slot[] {
  const slots = grades.flatMap((things, grade) => things.map(prize => ({ prize, grade })));
  const plain = slots.slice(rare.length);
  return slots.map((_, place) => (rare.includes(place) ? slots[rare.indexOf(place)] : plain.shift()!));
}

/** One of each, worth so much gold. */
export const each = (gold: number, ...ids: number[]): Thing[] => ids.flatMap(id => worth(gold, id));

/** The ring of fourteen that payments turn: what is rare lies at its corners. */
export const fourteen = (great: Thing): Slot[] =>
  around(
    [
      [great],
      [
        [ITEM.eliteOrder, 2],
        [ITEM.recruitOrder, 3],
        [ITEM.scholarCard, 2],
      ],
      each(
        100,
        ITEM.refiningStone,
        ITEM.swordStone,
        ITEM.soulEssence,
        ITEM.quenchingOil,
        ITEM.halter,
        ITEM.diviningSticks,
        ITEM.jadeSand,
        ITEM.whettingSand,
        ITEM.soulSand,
        ITEM.horseshoe,
      ),
    ],
    [0, 3, 7, 10],
  );
