import { type Growth, UNTRAINED } from '../../content/rules/attributes';
import { MEASURE } from '../../content/rules/economy';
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

/** Half of a hero's strength is its own, half comes from what all have. */
export const commonTeams = (measures: number): Fighter[][] =>
  TEAMS.map(cards =>
    cards.map((card, place) => hero(place + 1, card, UNTRAINED, (own, all) => ((own + all) / 2) * measures)),
  );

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
