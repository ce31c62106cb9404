import { Attribute, attributesOf, type Gains, type Growth, powerOf, times } from '../../../content/rules/attributes';
import { FRONT_TO_BACK, MEASURE, MEASURE_POWER, TEAM_SIZE } from '../../../content/rules/economy';
import type { Progress } from '../../../content/rules/road';
import { heroAt } from '../../game/battle/lineups';
import { type Hero, member, ownCard } from '../../game/heroes/team';
import { dice } from '../random';
import { table } from '../tables';
import { outfits } from './outfits';
import type { Person } from './person';

/** Days on which a player wins its next companion of a quality. It always has as many lesser ones as it needs. */
const ARRIVALS: Record<number, number[]> = { 7: [120, 240, 360], 6: [125, 180, 250, 320], 5: [0.6, 1, 5, 12, 25] };
const SURE = 10_000;
const DEFENCES = [Attribute.Defence, Attribute.MagicDefence];
/**
 * Some like so many times as much defence as others should, some as little. Power counts it for more than it is worth,
 * so there is a chance against who seems stronger.
 */
const CAUTION = 6;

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
  const die = dice(seed);
  const caution = CAUTION ** (2 * die() - 1);
  const cards = [ownCard(leader), ...companions(day, die)];
  const heroes = cards.map((id, index): Hero => ({ uid: index + 1, id, pos: index + 1, levelUpRate: SURE, ...growth }));
  const order = ({ id }: Hero) => FRONT_TO_BACK.indexOf(rowOf(id).type!);
  const lineup = heroes.toSorted((one, other) => order(one) - order(other));
  const gear = gearFor(cards, growth, measures * MEASURE_POWER * cards.length, caution);
  const attributes = ({ id }: Hero) => attributesOf(rowOf(id), growth, gear);
  return {
    army: () =>
      lineup.map((hero, place) => ({ ...heroAt(place + 1, hero.id, hero, leader), attributes: attributes(hero) })),
    team: () => ({
      group: heroes.map(hero => member(hero, attributes(hero))),
      fightGroup: lineup.map(({ uid }, place) => ({ pos: place + 1, uid })),
      ...outfits(heroes.length, day, lv, seed),
    }),
  };
}

/** So much gear for each hero as gives the team a power, with so many times the usual defence. */
function gearFor(cards: readonly number[], growth: Growth, power: number, defence: number): Gains {
  const one: Gains = MEASURE.map(([id, value]) => [id, DEFENCES.includes(id) ? value * defence : value]);
  const withGear = (count: number) => {
    const gear = times(one, count);
    return cards.reduce((sum, card) => sum + powerOf(attributesOf(rowOf(card), growth, gear)), 0);
  };
  const bare = withGear(0);
  return times(one, Math.max(0, (power - bare) / (withGear(1) - bare)));
}
