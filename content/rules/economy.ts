import type { Attributes } from '../tables/forms';
import { Attribute } from './attributes';

/** The measure in which all strength is told: what an orange hero has at level 1. */
export const MEASURE: Attributes = [
  [Attribute.HitPoints, 1100],
  [Attribute.Attack, 130],
  [Attribute.Defence, 45],
  [Attribute.MagicDefence, 45],
];
/** The power that the screens show for a measure. */
export const MEASURE_POWER = 330;
export const TEAM_SIZE = 6;
/** Jobs from the front of a line-up to its back: guards and spearmen first. */
export const FRONT_TO_BACK = [2, 1, 3, 4];

/**
 * Gold that a day's income of any one material is worth, before the bounty: where 10 pieces come in a day, one is worth
 * 3 gold.
 */
export const DAILY_VALUE = 30;

/** How much more everything daily brings to who has come so far. Gold, tickets and points stay as they are. */
export const bounty = (stage: number) => 1 + stage / 100;

/** How much more a piece of gear gives with each quality: a blue one has 1. */
export const byQuality = (quality: number) => 1.4 ** (quality - 3);

/** Three digits that count, whole, and never nothing. */
export const tidy = (value: number) => Math.max(1, Math.round(Number(value.toPrecision(3))));

/** Yuan that somebody has paid in all when it reaches each official rank. */
export const OFFICIAL_PRICES = [6, 30, 98, 200, 500, 1000, 2000, 4000, 8000, 15_000, 30_000, 50_000];
