import { roadAt } from './road';

/** Levels of those who guard the treasures of a legion: a free player beats one a day, for half a year. */
export const GUARD_LEVELS = 180;
/** The stage that such a player has reached by then, whose bounty a victory brings. */
export const guardStage = (level: number) => roadAt(level).stage;
/** The enemies around a guard come from so far back; he himself is tougher than their leader. */
export const guardsFrom = (level: number) => Math.round(0.65 * guardStage(level));
export const TOUGHNESS = 3;
