/** Levels of those who guard the treasures of a legion, up to the last stage of the campaign. */
export const GUARD_LEVELS = 39;
/** The stage whose enemies stand around a guard; he himself is tougher than their leader. */
export const guardStage = (level: number) => 10 + 10 * level;
export const TOUGHNESS = 3;
