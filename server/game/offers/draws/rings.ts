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
        [1117, 2],
        [1019, 3],
        [1112, 2],
      ],
      each(100, 1005, 1010, 1043, 1007, 1014, 1162, 1008, 1011, 1027, 1015),
    ],
    [0, 3, 7, 10],
  );
