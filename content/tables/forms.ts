import type { Attribute } from '../rules/attributes';
import type { Tables } from './rows';

/** Forms that columns of many tables share. A column that does not apply to a row is left out. */

/** The id of a row in another table, which has to be there. */
export type Id<_Table extends keyof Tables> = number;

/** The same of something that a player gets. */
export type Gift<Table extends 'item' | 'card'> = Id<Table>;

/**
 * The number of a view, as `TaskViewNum` and the table `view` have them. The mark tells it from other numbers: what code
 * opens has a name in `VIEW`.
 */
export type ViewNumber = number & { readonly [inTable]: true };
declare const inTable: unique symbol;

/** 0 and left out mean no. */
export type Flag = 0 | 1;

export type Pair = [first: number, second: number];
export type Point = [x: number, y: number];
export type Rect = [x: number, y: number, width: number, height: number];

/** First and last; a last below 0 takes in all that follow. */
export type Band = [first: number, last: number];

/** "reward:" and the id of a row of `reward`. */
export type RewardName = string;

/**
 * What a player gets, as a list or as its JSON text. By type the value is: "item" "id:count" or "id:count:level",
 * "currency" "gold:100" or "1:100", "times" and "count" 5.
 */
export type Rewards = string | Reward[];
type Reward = { type: string; value: string | number } | { type: string; id: number; count: number };

/** What a player pays, in the same form. */
export type Price = Rewards;

/**
 * Attributes by their numbers in `Attribute`, which are all that a battle knows. 1, 2, 5, 6, 9, 10 and 15 are plain
 * numbers unless they are marked as percentages, the others always 1/10000.
 */
export type Attributes = [attribute: Attribute, value: number][];
export type RatedAttributes = [attribute: Attribute, value: number, percent: Flag][];

/** Attributes from a threshold on. */
export type StepAttributes = [threshold: number, attribute: Attribute, value: number, percent: Flag][];

/** Whom a skill reaches: one, one behind, a line from front to back, a row, or everybody. */
export type Reach = 'one' | 'oneBehind' | 'line' | 'front' | 'back' | 'all';

export type ItemType =
  | 'CARD'
  | 'EQUIPMENT'
  | 'ORNAMENT1'
  | 'ORNAMENT2'
  | 'WEAPON'
  | 'MOUNT'
  | 'CONSTELLATION'
  | 'TRIGRAM'
  | 'RATEITEM'
  | 'REWARD'
  | 'GEM'
  | 'DICEITEM'
  | 'PROP'
  | 'BATTLEITEM'
  | 'CARDCHIP'
  | 'SPECIALTY'
  | 'BOOK';

/** A guideaction row, or "row|argument|…"; "~" in front negates it. */
export type Action = number | string;

/** Guidewidget rows. */
export type Widgets = number | number[];

export interface Spot {
  x: number;
  y: number;
  widget: number;
}

/** Only the row id counts. */
export type NoColumns = Record<string, never>;
