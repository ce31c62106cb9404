import type { Attributes, Band, Id, Pair, Price, Rewards } from '../forms';

/** The row id is the legion level. The chat's invitation reads row 100 + level: repeat the rows there. */
export interface AlliancelevelupRow {
  /** Members. */
  limit?: number;
  frontlimit?: number;
  consumeAllianceExp?: number;
}

/** Looked up by type, count. The views show count 1. */
export interface AlliancedonationRow {
  /** 1 to 3. */
  type: number;
  count: number;
  consume?: Price;
  allianceExp?: number;
  contribution?: number;
}

/** Looked up by type, lv. */
export interface FrontRow {
  /** 1 to 4. */
  type: number;
  /** From 0. */
  lv: number;
  numattr?: Attributes;
  perattr?: Attributes;
  frontconsume?: Price;
}

/** Looked up by type, lv. */
export interface AlliprotectRow {
  /** 1 to 3. */
  type: number;
  lv: number;
  name?: string;
  reward?: Rewards;
}

/** A scene of the legion war. */
export interface AllisceneRow {
  name?: string;
  lv?: number;
  /** Players from which it opens, 0 always. */
  countlimit?: number;
  score?: number;
}

export interface LinkwinbuffRow {
  /** From, to. */
  wincount?: Pair;
  /** 1/100 percent, negative is a penalty. */
  attr?: Attributes;
}

export interface WarpointrwdRow {
  /** Points. */
  condition?: number;
  reward?: Id<'reward'>;
}

export interface WarrolerwdRow {
  rank?: Band;
  reward?: Id<'reward'>;
}

/** An ore city. */
export interface AllimineRow {
  id: number;
  name?: string;
  /** 1 to 3. */
  quality?: number;
  /** Colour of the name. */
  show?: Id<'color'>;
  /** Members. */
  fullnum?: number;
}

export interface LegionTables {
  alliancelevelup: AlliancelevelupRow;
  alliancedonation: AlliancedonationRow;
  front: FrontRow;
  alliprotect: AlliprotectRow;
  alliscene: AllisceneRow;
  linkwinbuff: LinkwinbuffRow;
  warpointrwd: WarpointrwdRow;
  warrolerwd: WarrolerwdRow;
  allimine: AllimineRow;
}
