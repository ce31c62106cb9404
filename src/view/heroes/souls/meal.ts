import { essenceExperience, soulStep, soulStepAt } from '../../../../content/rules/souls';
import { Config } from '../../../tables/config';
import type { Piece } from '../gear/piece_after';

/** What a war soul is about to be fed: other souls, and essences. */
export interface Meal {
  souls: Piece[];
  essences: number;
}

const worthOf = (soul: Piece) => soulStep(Config, soul)?.exp ?? 0;

/** How much experience the level of a soul takes, from its beginning. */
export function roomOf(soul: Piece): number {
  const { lowexp = 0, highexp = 0 } = soulStep(Config, soul) ?? {};
  return highexp - lowexp;
}

/** What the soul will have of its level after the meal. */
export const progressAfter = ({ exp = 0 }: Piece, { souls, essences }: Meal): number =>
  exp + souls.reduce((sum, eaten) => sum + worthOf(eaten), 0) + essences * essenceExperience(Config);

/** The level that a soul reaches by a meal, if that is a higher one. */
export function levelAfter(soul: Piece, meal: Meal, cap: number): number | undefined {
  const { level = 1, lowexp = 0 } = soulStep(Config, soul) ?? {};
  const reached = Math.min(cap, soulStepAt(Config, soul, lowexp + progressAfter(soul, meal))?.level ?? 0);
  return reached > level ? reached : undefined;
}

/** Enough for the next level: essences, and when these are too few souls in their order. */
export function mealForLevel(soul: Piece, spare: readonly Piece[], essences: number): Meal {
  const each = essenceExperience(Config);
  let missing = roomOf(soul) - (soul.exp ?? 0);
  const needed = Math.max(0, Math.ceil(missing / each));
  if (essences > needed) return { souls: [], essences: needed };
  missing -= essences * each;
  const souls = spare.filter(eaten => {
    const isTaken = missing > 0;
    missing -= worthOf(eaten);
    return isTaken;
  });
  return { souls, essences };
}
