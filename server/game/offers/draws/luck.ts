import { outcome } from '../../../../content/rules/draws';
import { oneOf } from '../../../world/random';
import { part } from '../../../world/roles';
import type { Owner } from '../late';

/** Prizes that are equally rare. */
export interface Grade<Prize> {
  /** Of all of them together, in percent. */
  chance: number;
  prizes: readonly Prize[];
  /** So many draws in a row always bring one of them, or something rarer. */
  sure?: number;
}

/** Great, good and plain prizes of a ring, in percent. */
export const [GREAT, GOOD, PLAIN] = [0, 1, 2];
const CHANCES = [1, 9, 90];

/** Sorts by grade what lies on a ring. */
export const graded = <Prize>(prizes: readonly Prize[], gradeOf: (prize: Prize) => number): Grade<Prize>[] =>
  CHANCES.map((chance, grade) => ({ chance, prizes: prizes.filter(prize => gradeOf(prize) === grade) }));

/** A player's luck in one kind of draws. What is sure after so many of them counts on from season to season. */
export function luck(name: string) {
  /** How many draws in a row have not brought a grade, or anything rarer. */
  const missed = part<Record<number, number>>(`luck${name}`, () => ({}));

  return {
    missed: ({ role }: Owner, grade = 0): number => missed(role)[grade] ?? 0,

    /** One prize. The rarest grade comes first; one without prizes leaves its chance to the last. */
    draw<Prize>({ role, realm }: Owner, grades: readonly Grade<Prize>[]): Prize {
      const own = missed(role);
      const there = [...grades.entries()].filter(([, { prizes }]) => prizes.length);
      const drawn = outcome(
        there.map(([grade, { chance }]) => [grade, chance]),
        realm.random(),
      );
      const [due = drawn] = there.find(([grade, { sure }]) => sure && (own[grade] ?? 0) + 1 >= sure) ?? [];
      const best = Math.min(due, drawn);
      for (const [grade, { sure }] of grades.entries()) {
        if (sure) own[grade] = grade < best ? (own[grade] ?? 0) + 1 : 0;
      }
      const { prizes } = grades[best];
      return oneOf(prizes, realm.random);
    },
  };
}
