import { attributesOf, type Gains, type Growth, powerOf, times } from '../../../content/rules/attributes';
import { MEASURE, MEASURE_POWER, TEAM_SIZE } from '../../../content/rules/economy';
import type { Progress } from '../../../content/rules/road';
import { heroAt } from '../../game/battle/lineups';
import { type Hero, member, ownCard } from '../../game/heroes/team';
import { dice } from '../random';
import { table } from '../tables';
import type { Person } from './person';

/** Days on which a player wins its next companion of a quality. It always has as many lesser ones as it needs. */
const ARRIVALS: Record<number, number[]> = { 7: [120, 240, 360], 6: [125, 180, 250, 320], 5: [0.6, 1, 5, 12, 25] };
/** Guards and spearmen stand in front, by their jobs. */
const ORDER = [2, 1, 3, 4];
const SURE = 10_000;

const rowOf = (card: number) => table('card')[card];

/** The five best that it has found by that day. */
function companions(day: number, random: () => number): number[] {
  const cards = Object.keys(table('card')).map(Number);
  const shuffled = new Map(cards.filter(card => !rowOf(card).lead).map(card => [card, random()]));
  const best = [...shuffled.keys()].sort(
    (one, other) => rowOf(other).quality! - rowOf(one).quality! || shuffled.get(one)! - shuffled.get(other)!,
  );
  const found = best.filter(card => {
    const quality = rowOf(card).quality!;
    const rank = best.filter(each => rowOf(each).quality === quality).indexOf(card);
    return !ARRIVALS[quality] || ARRIVALS[quality][rank] <= day;
  });
  return found.slice(0, TEAM_SIZE - 1);
}

/** The heroes of one of the world's people: its own one and five companions, each as strong as it is to be. */
export function squad(
  leader: Pick<Person, 'name' | 'sex' | 'job'>,
  day: number,
  { level: lv, rank, star, study }: Progress,
  measures: number,
  seed: number,
): Pick<Person, 'army' | 'team'> {
  const growth = { lv, rank, star, study, awaken: 0 };
  const cards = [ownCard(leader), ...companions(day, dice(seed))];
  const heroes = cards.map((id, index): Hero => ({ uid: index + 1, id, pos: index + 1, levelUpRate: SURE, ...growth }));
  const order = ({ id }: Hero) => ORDER.indexOf(rowOf(id).type!);
  const lineup = heroes.toSorted((one, other) => order(one) - order(other));
  const attributes = ({ id }: Hero) => attributesOf(rowOf(id), growth, gearFor(id, growth, measures * MEASURE_POWER));
  return {
    army: () =>
      lineup.map((hero, place) => ({ ...heroAt(place + 1, hero.id, hero, leader), attributes: attributes(hero) })),
    team: () => ({
      group: heroes.map(hero => member(hero, attributes(hero))),
      fightGroup: lineup.map(({ uid }, place) => ({ pos: place + 1, uid })),
    }),
  };
}

/** So much gear as gives a hero a power. */
function gearFor(card: number, growth: Growth, power: number): Gains {
  const withGear = (measures: number) => powerOf(attributesOf(rowOf(card), growth, times(MEASURE, measures)));
  const bare = withGear(0);
  return times(MEASURE, Math.max(0, (power - bare) / (withGear(1) - bare)));
}
