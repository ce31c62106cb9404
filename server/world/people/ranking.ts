import type { Common } from '../../../content/made/messages';
import type { Person } from './person';

const SHOWN = 50;

/** The best of some people in something, from the first place on. Who has none of it has no place. */
export function ranking(
  people: readonly Person[],
  type: number,
  value: (person: Person) => number,
): Common.RankEntry[] {
  const ranked = people.map(person => ({ person, points: value(person), power: person.power }));
  const placed = ranked.filter(({ points }) => points > 0);
  placed.sort((one, other) => other.points - one.points || other.power - one.power);
  return placed.slice(0, SHOWN).map(({ person, points }, index) => {
    const { roleId, name, head, lv, aname, allipos } = person;
    return { ...{ roleId, name, head, lv, aname, allipos, type }, rankValue: [points], point: 0, rank: index + 1 };
  });
}
