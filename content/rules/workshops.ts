import { WHOLE } from './attributes';

/** What the two ways to study take and bring: once, or ten times at a stretch. */
export const STUDIES = [
  { minutes: 30, experience: 10 },
  { minutes: 300, experience: 100 },
];
const STUDY = STUDIES[0].experience;

/** A master starts with nothing, and needs more studies for every level. */
export const masterExperience = (level: number): number =>
  level > 0 ? masterExperience(level - 1) + STUDY * level ** 2 : 0;

/** How long it takes to make something, however many of it at once. */
export const craftMinutes = (quality: number) => 10 * quality ** 2;

/** Chance in 1/10000 that a thing succeeds: the place where it is made should be better than its paper. */
export const craftChance = (placeQuality: number, paperQuality: number) =>
  Math.min(WHOLE, Math.max(0.1 * WHOLE, 0.6 * WHOLE + 0.1 * WHOLE * (placeQuality - paperQuality)));
