import type { Common } from '../../../../content/made/messages';
import { LAST_CHALLENGER } from '../../../../content/rules/hegemony';

/** What goes on: players are matched, or challenge those before them. */
export const [MATCHES, CHALLENGES] = [1, 2];
const SHOWN = 5;

/** Whose ships are shown: the first of all, or in their turn those just before the player. */
export function fleetOf(phase: number, list: readonly Common.RankEntry[], own = 0): (Common.RankEntry | undefined)[] {
  const ranked = list.map((entry, index) => ({ ...entry, rank: index + 1 }));
  if (phase === MATCHES) return filled(ranked.slice(0, SHOWN));
  if (phase !== CHALLENGES) return filled([]);
  if (!own || own >= LAST_CHALLENGER) return ranked.slice(0, LAST_CHALLENGER);
  const first = Math.max(0, own - 1 - SHOWN);
  return filled(ranked.slice(first, first + SHOWN));
}

/** Ships without anybody take the other places. */
const filled = (entries: Common.RankEntry[]) => Array.from({ length: SHOWN }, (_, place) => entries[place]);

/** Whoever stands further behind only looks on while others are challenged. */
export const isChallenger = (own = 0): boolean => own > 0 && own <= LAST_CHALLENGER;

export const mayChallenge = (phase: number, own = 0, rank = 0): boolean =>
  phase === CHALLENGES && isChallenger(own) && rank > 0 && rank < own;
