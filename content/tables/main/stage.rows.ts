import type { Attributes, Flag, Gift, Id, Pair, Price, Rewards } from '../forms';

/** The row id is the stage, from 1. */
export interface MainpassRow {
  name?: string;
  /** Folder. */
  map?: string;
  monster?: Id<'robotpool'>[];
  /** A minute; exp and coin come first. */
  hangreward?: Rewards;
  startlines?: Id<'lines'>[];
  endlines?: Id<'lines'>[];
  levycoin?: number;
}

export interface MainpassrwdRow {
  id: number;
  /** Stage. */
  condition?: number;
  reward?: Rewards;
}

/** Talk; ${str0} is the player's name. */
export interface LinesRow {
  /** 1 the player speaks. */
  type?: number;
  npcName?: string;
  lines?: string;
  bossicon?: string;
}

/** A hostile team. Row 10000 + stage is the one that stands around the stage's boss. */
export interface RobotpoolRow {
  /** The fifth is the boss. */
  robotid: [position: number, robot: Id<'robot'>][];
}

export interface RobotRow {
  name?: string;
  image?: Id<'image'>;
  quality?: number;
  /** Hit points, attack. */
  baseattr?: Attributes;
  /** To begin with, and gained at each turn. With 500 its exclusive skill is ready. */
  energy: Pair;
  /** Exclusive, normal. */
  skill?: Id<'skilllevel'>[];
}

/** The row id is a counter. */
export interface GlobalcountRow {
  name?: string;
  /** Unit in tips. */
  show?: string;
  /** A day. */
  count?: number;
  /** Purchases allowed a day. */
  costCount?: number;
  countshow?: Flag;
  /** The prices. */
  configvalue?: Id<'configvalue'>;
}

/** An offer. */
export interface MallRow {
  id: number;
  /** Shop. */
  type?: number;
  itemModelId?: Id<'reward'>;
  costtype?: Id<'item'>;
  cost?: number;
  /** The function that has a use for it: nobody is offered it before. */
  button?: Id<'buttonsort'>;
  originalcost?: number;
  /** In all. */
  countlimit?: number;
  daylimit?: number;
  showcountlimit?: number;
  conditions?: Price;
  /** Order. */
  index?: number;
  /** The offer, and what was bought of it, last for a season of the first of them. */
  activity?: number[];
  discountId?: number[];
}

/** A payment. Fixed rows: 130 month card, 131 forever card, 285 lamp. */
export interface RechargeRow {
  id: number;
  /** "type:amount" split by "|", the first is the price. */
  currency?: string;
  /** Same form. */
  diamonds?: string;
  times?: number;
  triple?: number;
  /** In the shop. */
  isshow?: Flag;
  /** By week. */
  loopreward?: Id<'reward'>[];
}

/** Rows: 1 month, 2 forever. */
export interface MonthcardRow {
  /** Rate. */
  exp?: number;
  /** Rate. */
  coin?: number;
  /** Rate. */
  lv?: number;
}

/** Looked up by day, price. */
export interface FirstrechargeRow {
  /** 1 to 3. */
  day: number;
  price: number;
  text?: string;
  describe?: string;
  des?: string;
  /** Who is shown, or else a picture. */
  image?: Id<'image'>;
  pic?: string;
  /** Percent. */
  scale?: number;
  pos?: number;
}

/**
 * The row id is the draw: 1, 2 recruitment; 3, 4 patrol; 7, 8 hatch; 9 to 12 elite camps; 13, 14 hero draw; 15, 16
 * royal treasure.
 */
export interface DrawRow {
  consume?: Price;
  point?: number;
  /** On row 1 the recruit item. */
  superitem?: Id<'item'>;
  /** Guarantee. */
  limitid?: number;
  /** Of each quality, in percent: shown before the draw, and rolled by. */
  chances?: Pair[];
}

/** Who can be drawn, for the preview and for the draw itself. */
export interface DrawshowRow {
  /** For recruitment. */
  card?: Gift<'card'>;
  /** For the patrol: a treasure, so many of it, and how often it comes, in percent. */
  cruiseskill?: Gift<'item'>;
  count?: number;
  rate?: number;
}

/** What the elite draws bring. */
export interface RecruitshowRow {
  prop?: Gift<'item'>;
  /** Of it at a time; 1 unless it is told. */
  count?: number;
  camp?: number;
  /** 1 hero. */
  type?: number;
  /** In percent. */
  probability?: number;
}

/** Rows 9 and 10 draw troops. */
export interface TreasureRow {
  id: number;
  activity?: number;
  /** 1 or 10. */
  times?: number;
  superitem?: Id<'item'>;
  limitid?: number;
  consume?: Price;
  point?: number;
}

export interface TreasurepoolRow {
  /** 1 weapon, 2 mount, 3 silk bag, 4 ornament, 5 troops, 6 hero, 7 equipment. */
  type?: number;
  reward?: Rewards;
  /** Slot 1 to 8, 0 none. */
  show?: number;
  quality?: number;
  /** Shown before the draw, and rolled by: of troops in percent, of all else in hundredths of one. */
  rate?: number;
  order?: number;
}

/**
 * A daily event. Rows: 1 legion war; 8 arena closed; tournament 12 first stage and first guesses, 13 second stage, 14
 * final, 15 over, 17 finalists and second guesses; 18 hegemony matches, 19 hegemony ranks.
 */
export interface LimitedtimeactiveRow {
  /** Weekdays, 0 Sunday. */
  opendays?: number[];
  /** Seconds of the day. */
  startTime?: { start: number; endl: number }[];
  /** In the list of dungeons. */
  show?: Flag;
  button?: Id<'buttonsort'>;
  title?: string;
  des?: string;
  des1?: string;
  pic?: string;
}

/** Rows: 4 horses, 31 raids; 1000 and its type a shop whose goods change. */
export interface RefreshlistRow {
  /** Seconds of the day. */
  time: number[];
}

/** Stage, battles, shops, payments. */
export interface StageTables {
  mainpass: MainpassRow;
  mainpassrwd: MainpassrwdRow;
  lines: LinesRow;
  robotpool: RobotpoolRow;
  robot: RobotRow;
  globalcount: GlobalcountRow;
  mall: MallRow;
  recharge: RechargeRow;
  monthcard: MonthcardRow;
  firstrecharge: FirstrechargeRow;
  draw: DrawRow;
  drawshow: DrawshowRow;
  recruitshow: RecruitshowRow;
  treasure: TreasureRow;
  treasurepool: TreasurepoolRow;
  limitedtimeactive: LimitedtimeactiveRow;
  refreshlist: RefreshlistRow;
}
