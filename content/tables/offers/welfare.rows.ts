import type { Action, Band, Id, NoColumns, Pair, Point, Price, RewardName, Rewards, ViewNumber } from '../forms';

/** Fixed rows: 203001 first equipment, 600001 sharing. */
export interface TaskRow {
  /** 2 achievement, 5 legion, 6 daily, 7 and 10 officer, 8 legion award. */
  type?: number;
  taskname?: string;
  desc?: Id<'taskdesc'>;
  param?: (number | string)[];
  /** Goal. */
  exeVal?: number;
  rewardDefs?: RewardName;
  /** Shown once that one is complete. */
  showCondefs?: string | Id<'task'>;
  /** Where it is done: a view with its open data, as JSON, or an action. Neither: in the campaign. */
  goto?: ViewNumber;
  initdata?: string;
  buildgoto?: Action;
}

export interface TaskdescRow {
  /** Placeholders are filled from task.param. */
  txt: string;
}

export interface ActivitytaskRow {
  name?: string;
  /** 1 placeholder, the goal. */
  taskdes?: string;
}

/** The row id is a kind of task of the season pass. */
export interface GeneralorderRow {
  title?: string;
  /** 1 placeholder. */
  text?: string;
  view?: number;
}

export interface AdgiftRow {
  title?: Id<'i18n'>;
  multiple?: number;
}

export interface OfficialrankRow {
  id: number;
  /** Group. */
  type?: number;
  /** Recharge needed. */
  price?: number;
  /** Rate. */
  attrshow?: number;
  /** 1 placeholder. */
  des?: Id<'i18n'>;
  reward?: Rewards;
  pic?: string;
  name?: string;
  itemdes?: Id<'i18n'>;
  /** 1 placeholder. */
  describe?: Id<'i18n'>;
  extraattr?: number;
}

/** The row id is a piece of the royal treasure. */
export interface RoyaltyshowRow {
  pic?: string;
  title?: string;
  name?: string;
  describe?: string;
  skilldes?: string;
  /** Five i18n rows, 1 placeholder each. */
  lvdes?: number[];
  /** Five values. */
  lvattr?: number[];
}

/** Looked up by type, lv. */
export interface RoyaltyRow {
  type: Id<'royaltyshow'>;
  lv: number;
  authority_max?: number;
  /** Price of a use. */
  authority_skill?: number;
  /** Rate. */
  reducechance?: number;
  skillattr?: number;
  /** Currency 2, 4 or 6. */
  getitem?: number;
  reward?: Rewards;
  lvcost?: Price;
  lvattr?: number;
}

/** The row id is a stage of the flip game. */
export interface ClassicRow {
  pic: string;
}

/** Rows 1 to 24 are the cells of the board. */
export interface DiceturntableRow {
  id: number;
  /** From the lower left corner of the board. */
  position: Point;
  /** Its background, from 1. */
  colour: number;
}

/** A cross-server boss. */
export interface QxzlbossRow {
  hp?: number;
  name?: string;
  nameicon?: string;
  bjt?: string;
  /** Start, end, in seconds of the day. */
  time?: Pair[];
  reward?: Id<'reward'>;
}

export interface QxzlbossrankrwdRow {
  /** None for taking part. */
  rank?: Band;
  reward?: Id<'reward'>;
}

/** Looked up by job, level. */
export interface ZqphrewardRow {
  job: number;
  /** 1 to 11, 11 is the seat. */
  level: number;
  reward?: Rewards;
}

/** An article. */
export interface StrategyRow {
  id: number;
  type?: number;
  version?: number;
  title?: string;
  text?: string;
  top?: number;
}

export interface RedpacketRow {
  /** Amounts. */
  redlist: number[];
}

export interface FamousRow {
  args?: number[];
  type?: number;
}

export interface ExcellencerateRow {
  text1: string;
}

/** Welfare, activities, the rest. */
export interface WelfareTables {
  task: TaskRow;
  taskdesc: TaskdescRow;
  activitytask: ActivitytaskRow;
  generalorder: GeneralorderRow;
  adgift: AdgiftRow;
  officialrank: OfficialrankRow;
  royaltyshow: RoyaltyshowRow;
  royalty: RoyaltyRow;
  classic: ClassicRow;
  diceturntable: DiceturntableRow;
  qxzlboss: QxzlbossRow;
  qxzlbossrankrwd: QxzlbossrankrwdRow;
  zqphreward: ZqphrewardRow;
  strategy: StrategyRow;
  redpacket: RedpacketRow;
  famous: FamousRow;
  excellencerate: ExcellencerateRow;
  /** A chat bubble that can be owned. */
  chatbubble: NoColumns;
  /** No column of this one and of the rest is read. */
  actbuff: NoColumns;
  battleitem: NoColumns;
  daybuff: NoColumns;
  drop: NoColumns;
  maintask: NoColumns;
  officer: NoColumns;
  player: NoColumns;
  rebirth: NoColumns;
  talentbook: NoColumns;
  taskopen: NoColumns;
  taskpoint: NoColumns;
}
