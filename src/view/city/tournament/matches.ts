import type { FightParty } from '../../../../content/made/messages';
import { BRACKET } from '../../../../content/rules/bracket';

/** A match of the final, by the names of what the bracket draws of it. */
export interface Match {
  /** How many are played at once, and the place among them. */
  name: string;
  /** How many were left before it, and the winner's place among them. */
  way: string;
  /** Its battles; none where somebody had no opponent. */
  records: readonly number[];
}

/** From one match to the next, in seconds. */
const PAUSE = 33;

/** All matches of a group in their order. Who came out best is first in the list. */
export function matchesOf(group: readonly FightParty.Finalist[]): Match[] {
  const matches: Match[] = [];
  for (let left = BRACKET.length; left > 1; left /= 2) {
    const placeOf = ({ pos }: FightParty.Finalist) => Math.floor((BRACKET.indexOf(pos) * left) / BRACKET.length);
    for (let match = 0; match < left / 2; match++) {
      const [winner, loser] = group.slice(0, left).filter(each => Math.floor(placeOf(each) / 2) === match);
      if (!winner) continue;
      const records = loser?.hisData ?? [];
      matches.push({ name: `${left / 2}_${match + 1}`, way: `${left}_${placeOf(winner) + 1}`, records });
    }
  }
  return matches;
}

/** How many matches of a group have been shown so many seconds after the final began; others were played before. */
export function shownMatches(seconds: number, playersBefore: number): number {
  return Math.max(0, Math.floor((seconds - PAUSE * playersBefore) / PAUSE) - 1);
}
