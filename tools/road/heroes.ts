import { type Growth, powerOf, UNTRAINED } from '../../content/rules/attributes';
import { MEASURE, MEASURE_POWER, TEAM_SIZE } from '../../content/rules/economy';
import type { Fighter } from '../../server/game/battle/fighter';
import { heroAt } from '../../server/game/battle/lineups';

/** Common teams: the player's own hero of each job with orange heroes, and red ones. */
const TEAMS = [
  [10105, 10001, 10106, 10109, 10107, 10108],
  [10002, 10105, 10106, 10109, 10107, 10108],
  [10105, 10106, 10109, 10003, 10107, 10108],
  [10105, 10106, 10109, 10107, 10108, 10004],
  [10119, 10001, 10104, 10109, 10120, 10121],
];

/** Teams of a single job, and one that heals and shields more than it strikes: they shall come through, too. */
const ODD_TEAMS = [
  [10001, 10104, 10106, 10109, 10217, 10206],
  [10002, 10119, 10112, 10204, 10110, 10214],
  [10003, 10107, 10208, 10210, 10215, 10115],
  [10004, 10120, 10121, 10108, 10113, 10218],
  [10105, 10119, 10001, 10108, 10113, 10218],
];

/** Half of a hero's strength is its own, half comes from what all have. */
const teamOf = (cards: readonly number[], measures: number): Fighter[] =>
  cards.map((card, place) => hero(place + 1, card, UNTRAINED, (own, all) => ((own + all) / 2) * measures));

export const commonTeams = (measures: number): Fighter[][] => TEAMS.map(cards => teamOf(cards, measures));

/** As strong as the others, though some of their heroes are of a lower colour. */
export const oddTeams = (measures: number): Fighter[][] =>
  ODD_TEAMS.map(cards => teamOf(cards, measures / measuresOf(teamOf(cards, 1))));

export const teamPower = (army: readonly Fighter[]) =>
  army.reduce((sum, { attributes }) => sum + powerOf(attributes), 0);

export const measuresOf = (army: readonly Fighter[]) => teamPower(army) / TEAM_SIZE / MEASURE_POWER;

/** `raise` makes the final value of what a hero has by itself; it also hears what a measure has of it. */
export function hero(
  pos: number,
  card: number,
  growth: Growth,
  raise: (own: number, measure: number) => number,
): Fighter {
  const fighter = heroAt(pos, card, growth);
  for (const [id, measure] of MEASURE) fighter.attributes[id] = raise(fighter.attributes[id], measure);
  return fighter;
}
