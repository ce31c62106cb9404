/** Forms that columns of many tables share. A column that does not apply to a row is left out. */

/** 0 and left out mean no. */
export type Flag = 0 | 1;

export type Pair = [first: number, second: number];
export type Point = [x: number, y: number];
export type Rect = [x: number, y: number, width: number, height: number];

/** First and last; a last below 0 takes in all that follow. */
export type Band = [first: number, last: number];

/**
 * Rewards or a price, as a list or as its JSON text. By type the value is: "item" "id:count" or "id:count:level",
 * "currency" "gold:100" or "1:100", "exp" 100, "times" and "count" 5.
 */
export type Rewards = string | Reward[];
type Reward = { type: string; value: string | number } | { type: string; id: number; count: number };

/**
 * Attributes: 1 hit points, 2 attack, 3 hit, 4 dodge, 5 defence, 6 magic defence, 7 crit, 8 toughness, 9 energy,
 * 10 back energy, 11 damage up, 12 damage down, 13 skill up, 14 skill resist, 15 body; 16 to 31 and 999 as named by
 * i18n. 1, 2, 5, 6, 9, 10 and 15 are plain numbers, the others 1/10000.
 */
export type Attributes = [attribute: number, value: number][];
export type RatedAttributes = [attribute: number, value: number, percent: Flag][];

/** Attributes from a threshold on. */
export type StepAttributes = [threshold: number, attribute: number, value: number, percent: Flag][];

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
