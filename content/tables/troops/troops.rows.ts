import type { Attributes, Id, Pair, Price, RatedAttributes } from '../forms';

/** An adviser. */
export interface CounsellorRow {
  quality?: number;
  refinecost?: Price;
  specialitem?: Id<'item'>[];
}

export interface CounsellorskillRow {
  name?: string;
  quality?: number;
  des?: string;
  /** 1 to 4, 4 is the big skill. */
  type?: number;
  /** For the hero whom the adviser serves. */
  attr?: RatedAttributes;
}

/** Looked up by flagid, lv. */
export interface FlagRow {
  flagid: number;
  /** From 0. */
  lv: number;
  consumes?: Price;
  numattr?: RatedAttributes;
  numattrshow?: Attributes;
  rateattrshow?: number;
}

/** Looked up by flagid, lv. */
export interface FlagexpRow {
  flagid: number;
  /** From 0. */
  lv: number;
  /** Feed item, count for the level. */
  consumes?: Price;
  lowexp?: number;
  highexp?: number;
  numattr?: RatedAttributes;
  rateattrshow?: number;
  title?: Id<'i18n'>;
  describe?: Id<'i18n'>;
}

/** Looked up by flagid, lv. */
export interface FlagskillRow {
  flagid: number;
  /** From 1. */
  lv: number;
  consumes?: Price;
  /** Chance that the next level succeeds. */
  rate?: number;
  /** For the hero who stands at the flag. */
  attr?: RatedAttributes;
  title?: Id<'i18n'>;
  describe?: Id<'i18n'>;
}

/** The row id is the flag's. */
export interface FlagshowRow {
  name?: string;
  quality?: number;
  /** Picture of the name. */
  text?: string;
  bg?: string;
}

/** The row id is the level of the troops. */
export interface CorpsRow {
  initial?: RatedAttributes;
  /** For all heroes. */
  attribute?: RatedAttributes;
  cost?: Price;
  /** None at the top. */
  nextlv?: number;
}

/** Looked up by itemid, level. */
export interface SoldierRow {
  itemid: Id<'item'>;
  level: number;
  nextlv?: number;
  cost?: Price;
  /** Kind of each fodder troop. */
  samename?: Id<'item'>[];
  skill_name?: string;
  introduce?: string;
  quality?: number;
  /** For all heroes, while the troop is placed. */
  attr?: RatedAttributes;
}

/** A war machine, with the id of its item. */
export interface JiguanshuRow {
  name?: string;
  icon?: string;
}

/** Looked up by itemid, level. */
export interface JiguanshulvRow {
  itemid: number;
  level: number;
  attr?: RatedAttributes;
  lowexp?: number;
  /** -1 at the top level. */
  highexp?: number;
}

/** Looked up by itemid, star. */
export interface JiguanshustarRow {
  itemid: number;
  star: number;
  attr?: RatedAttributes;
  consume?: Price;
  buffname?: string;
  des?: string;
}

/** Looked up by type, star. */
export interface JiguanshulinkRow {
  type: number;
  star: number;
  name?: string;
  /** Two machines. */
  itemid?: Pair;
  attr?: RatedAttributes;
}

export interface TitleRow {
  id: number;
  name?: string;
  attr?: RatedAttributes;
  anime?: Id<'animpath'>;
  pic?: string;
  /** Whose victory brings it. */
  stage?: number;
}

/** Advisers, flags, troops, war machines, titles. */
export interface TroopsTables {
  counsellor: CounsellorRow;
  counsellorskill: CounsellorskillRow;
  flag: FlagRow;
  flagexp: FlagexpRow;
  flagskill: FlagskillRow;
  flagshow: FlagshowRow;
  corps: CorpsRow;
  soldier: SoldierRow;
  jiguanshu: JiguanshuRow;
  jiguanshulv: JiguanshulvRow;
  jiguanshustar: JiguanshustarRow;
  jiguanshulink: JiguanshulinkRow;
  title: TitleRow;
  wardrobe: TitleRow;
}
