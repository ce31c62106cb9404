import type { Common } from '../../../content/made/messages';
import type { Person } from './person';

const SHOWN = 50;

/** The best of some people in something, from the first place on. Who has none of it has no place. */
export function ranking(people: Person[], type: number, value: (person: Person) => number): Common.RankEntry[] {
  const ranked = people.filter(person => value(person) > 0);
  ranked.sort((one, other) => value(other) - value(one) || other.power - one.power);
  return ranked.slice(0, SHOWN).map((person, index) => {
    const { roleId, name, head, lv, aname, allipos } = person;
    return {
      ...{ roleId, name, head, lv, aname, allipos, type },
      rankValue: [value(person)],
      point: 0,
      rank: index + 1,
    };
  });
}
