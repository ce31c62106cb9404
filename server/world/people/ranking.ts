import type { Common } from '../../../content/made/messages';
import { reading } from '../disk/looks';
import type { Person } from './person';

const SHOWN = 50;

/** Some people by how much they have of something, the best first. Who has none of it has no place. */
export function places(people: readonly Person[], value: (person: Person) => number) {
  const ranked = reading(() => people.map(person => ({ person, points: value(person) })));
  const placed = ranked.flatMap(({ person, points }) => (points > 0 ? { person, points, power: person.power } : []));
  return placed.sort((one, other) => other.points - one.points || other.power - one.power);
}

/** The first of them, as lists show them. */
export const ranking = (people: readonly Person[], type: number, value: (person: Person) => number) =>
  entriesOf(places(people, value), type);

export const entriesOf = (placed: ReturnType<typeof places>, type: number): Common.RankEntry[] =>
  placed.slice(0, SHOWN).map(({ person, points }, index) => {
    const { roleId, name, head, lv, aname, allipos, title, outfit } = person;
    return {
      roleId,
      name,
      head,
      lv,
      aname,
      allipos,
      title,
      outfit,
      type,
      rankValue: [points],
      point: 0,
      rank: index + 1,
    };
  });

/** Who is not among the first of a list hears of the own place at its end. */
export function withOwn(
  list: Common.RankEntry[],
  own: ReturnType<typeof places>[number] | undefined,
  rank: number,
): Common.RankEntry[] {
  if (!own || rank <= list.length) return list;
  return [...list, ...entriesOf([own], list[0]?.type ?? 0).map(entry => ({ ...entry, rank }))];
}
