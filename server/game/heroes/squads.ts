import type { Common } from '../../../content/made/messages';
import { Attribute, attributesOf, type Gains, powerOf, times, WHOLE } from '../../../content/rules/attributes';
import { FRONT_TO_BACK, MEASURE, MEASURE_POWER, TEAM_SIZE } from '../../../content/rules/economy';
import type { MadeUp } from '../../world/people/made_up';
import { seen } from '../../world/people/seen';
import { dice } from '../../world/random';
import { table } from '../../world/tables';
import { type Hero, member, members, ownCard, ownHero, power, team } from './team';

declare module '../../world/people/person' {
  interface Person {
    readonly lv: number;
    /** Of the whole team. */
    readonly power: number;
    /** Its heroes, as the role panel shows them. */
    readonly group: Common.Member[];
    /** Who of them stands where in battle. */
    readonly fightGroup: Common.Slot[];
  }
}

/** Days on which a player wins its next companion of a quality. It always has as many lesser ones as it needs. */
const ARRIVALS: Record<number, number[]> = { 7: [120, 240, 360], 6: [125, 180, 250, 320], 5: [0.6, 1, 5, 12, 25] };
const DEFENCES = [Attribute.Defence, Attribute.MagicDefence];
/**
 * Some like so many times as much defence as others should, some as little. Power counts it for more than it is worth,
 * so there is a chance against who seems stronger.
 */
const CAUTION = 6;

const rowOf = (card: number) => table('card')[card];

/** The companions that it has found by that day, the best first. */
function companions(day: number, random: () => number): number[] {
  const cards = Object.keys(table('card')).map(Number);
  const shuffled = new Map(cards.filter(card => !rowOf(card).lead).map(card => [card, random()]));
  const best = [...shuffled.keys()].sort(
    (one, other) => rowOf(other).quality! - rowOf(one).quality! || shuffled.get(one)! - shuffled.get(other)!,
  );
  return best.filter(card => {
    const quality = rowOf(card).quality!;
    const rank = best.filter(each => rowOf(each).quality === quality).indexOf(card);
    return !ARRIVALS[quality] || ARRIVALS[quality][rank] <= day;
  });
}

/** How much it cares for defence, and what decides who comes to it. */
function tastesOf({ roleId }: MadeUp) {
  const die = dice(roleId);
  return { caution: CAUTION ** (2 * die() - 1), die };
}

/** The best companion that it has found within so many days; 0 when none of quality has come. */
export function latestCompanion(person: MadeUp, days: number): number {
  const { day, pace, gone } = person.life;
  const before = day - pace * days;
  const hasArrived = Object.values(ARRIVALS).some(arrivals => arrivals.some(each => before < each && each <= day));
  if (gone || !hasArrived) return 0;
  const known = companions(before, tastesOf(person).die);
  return companions(day, tastesOf(person).die).find(card => !known.includes(card)) ?? 0;
}

/** Heroes of one of the world's people. */
export interface Squad {
  heroes: Hero[];
  /** Who of them stands where in battle. */
  lineup: Common.Slot[];
  attributesOf(hero: Hero): Record<number, number>;
}

const strengthOf = ({ progress, luck }: MadeUp) => progress.measures * luck * MEASURE_POWER;

const firstSquads = new WeakMap<MadeUp, Squad>();

/**
 * One of its teams. In the first are its own hero and the best companions, of one job if that is named; others are as
 * strong by what they wear.
 */
export function squadOf(person: MadeUp, number = 1, job?: number): Squad {
  if (number > 1 || job) return muster(person, number, job);
  const squad = firstSquads.get(person) ?? muster(person, 1);
  firstSquads.set(person, squad);
  return squad;
}

function muster(person: MadeUp, number: number, job?: number): Squad {
  const { life, progress } = person;
  const { level: lv, rank, star, study } = progress;
  const growth = { lv, rank, star, study, awaken: 0 };
  const { caution, die } = tastesOf(person);
  const all = [ownCard(person), ...companions(life.day, die).filter(card => !job || rowOf(card).type === job)];
  const cards = all.slice((number - 1) * TEAM_SIZE, number * TEAM_SIZE);
  const heroes = cards.map(
    (id, index): Hero => ({ uid: index + 1, id, pos: index + 1, levelUpRate: WHOLE, ...growth }),
  );
  const order = ({ id }: Hero) => FRONT_TO_BACK.indexOf(rowOf(id).type!);
  const gear = gearFor(cards, growth, strengthOf(person) * cards.length, caution);
  return {
    heroes,
    lineup: heroes
      .toSorted((one, other) => order(one) - order(other))
      .map(({ uid }, place) => ({ pos: place + 1, uid })),
    attributesOf: ({ id }) => attributesOf(rowOf(id), growth, gear),
  };
}

/** So much gear for each hero as gives the team a power, with so many times the usual defence. */
function gearFor(
  cards: readonly number[],
  growth: Parameters<typeof attributesOf>[1],
  power: number,
  defence: number,
): Gains {
  const one: Gains = MEASURE.map(([id, value]) => [id, DEFENCES.includes(id) ? value * defence : value]);
  const withGear = (count: number) => {
    const gear = times(one, count);
    return cards.reduce((sum, card) => sum + powerOf(attributesOf(rowOf(card), growth, gear)), 0);
  };
  const bare = withGear(0);
  return times(one, Math.max(0, (power - bare) / (withGear(1) - bare)));
}

seen(
  'lv',
  role => ownHero(role).lv,
  ({ progress }) => progress.level,
);
seen('power', power, person => Math.floor(strengthOf(person) * TEAM_SIZE));
seen('group', members, person => {
  const squad = squadOf(person);
  return squad.heroes.map(hero => member(hero, squad.attributesOf(hero)));
});
seen(
  'fightGroup',
  role => team(role).lineup,
  person => squadOf(person).lineup,
);
