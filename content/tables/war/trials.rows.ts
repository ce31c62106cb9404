import type { Band, Id, Pair, Price, Rewards } from '../forms';

/** The row id is the drill. */
export interface DrillmopupRow {
  id: number;
  name?: string;
  des?: string;
  reward?: Id<'reward'>;
}

/** Looked up by cityid, gridid. */
export interface DrillRow {
  /** Drill. */
  cityid: number;
  /** 1 to 25. */
  gridid: number;
  /** 1 reward, 2 boss. */
  type?: number;
  event?: Id<'drillevent'>;
  reward?: Id<'reward'>;
  surprised?: number;
}

export interface DrilleventRow {
  name?: string;
  des?: string;
  /** Somebody of content/art, for a surprise. */
  figure?: string;
  robotid?: Id<'robotpool'>;
}

export interface HorseRow {
  name?: string;
  quality?: number;
  model?: string;
  /** Points. */
  limit?: number;
  colorid?: number;
  reward?: Id<'reward'>;
  /** Mount, 0 not in the gallery. */
  show?: number;
}

export interface HorsecolorRow {
  /** Of each part of the bar. */
  color: Id<'color'>[];
}

/** The row id is the training level. */
export interface HorsepassRow {
  robotname?: string;
  robotpic?: string;
  robotid?: Id<'robotpool'>;
  quality?: number;
  winreward?: Id<'reward'>;
  reward?: Id<'reward'>;
}

/** The row id is the training level. */
export interface TrainexpRow {
  lowexp?: number;
  /** 0 at the top level. */
  highexp?: number;
}

/** The row id is the pass, from 1. */
export interface RisepassRow {
  id: number;
  showdrop?: Rewards;
}

/** A guard post. */
export interface OwnriseRow {
  /** 5, 10, …. */
  level?: number;
  reward?: Id<'reward'>;
}

/** A tier of the arena, lowest first. */
export interface DanRow {
  name?: string;
  star?: number;
  starpoint?: number;
  winRewId?: Id<'reward'>;
}

export interface DanrankrewRow {
  name?: string;
  rewId?: Id<'reward'>;
  /** In the top row only. */
  kingrwd?: Id<'reward'>[];
}

export interface ArearankRow {
  rank?: Band;
  name?: string;
  reward?: Id<'reward'>;
}

export interface RankpresRow {
  ranklimit?: Band;
  winreward?: Id<'reward'>;
}

export interface PartyguessRow {
  id: number;
  /** 1 or 2. */
  guesstype?: number;
  /** Of the final that it asks about. */
  group?: number;
  question?: string;
  /** Two options. */
  opion?: Band[];
  consumes?: Price;
  winrwd?: Id<'reward'>;
}

/** Rewards of the tournament. */
export interface FirstrwdRow {
  group?: number;
  rank?: Band;
  name?: string;
  reward?: Id<'reward'>;
}

export interface WzrewardRow {
  rank?: Band;
  reward?: Rewards;
}

/** Ids in a row from 6001. */
export interface WeaponfightRow {
  name: string;
  /** The weapon that is shown. */
  item: Id<'item'>;
}

/** Looked up by type, lv. */
export interface WeaponlvrwdRow {
  type: Id<'weaponfight'>;
  /** 1 to 5. */
  lv: number;
  reward?: Id<'reward'>;
  /** On lv 5. */
  firstrwd?: Id<'reward'>;
}

/** The row id is the quality of the ore. */
export interface DigoreRow {
  name?: string;
  quality?: number;
  /** Left without robbery. */
  reward0?: Rewards;
  /** After one robbery. */
  reward1?: Rewards;
  reward2?: Rewards;
  reward3?: Rewards;
  robreward?: Rewards;
  /** Seconds. */
  expired?: number;
  costgold?: number;
}

/** Looked up by type, lv. */
export interface DailypassRow {
  /** 1 to 6. */
  type: number;
  lv: number;
  /** Stage. */
  condition?: number;
}

export interface WorldbossRow {
  id: number;
  name?: string;
  quality?: number;
  /** From, to. */
  lvlimit?: Pair;
  hp?: number;
  reward?: Id<'reward'>;
  /** Drops shown. */
  rwdname?: { id: number; count: number }[];
  /** Of the boss: its head is "boss-NAME-head". */
  pic?: string;
  /** Who fights for it. */
  robotid?: Id<'robotpool'>;
}

export interface BossrankrwdRow {
  bossid?: number;
  rank?: Band;
  name?: string;
  reward?: Id<'reward'>;
}

/** Each comes when the server is older. The client keeps the hours of the first. */
export interface DzbossRow {
  /** Start, end, in seconds of the day. */
  time?: Pair[];
  name?: string;
  reward?: Id<'reward'>;
  /** Of one life bar. */
  oncehp?: number;
  /** Life bars. */
  num?: number;
}

export interface DzbossrankrwdRow {
  rank?: Band;
  reward?: Id<'reward'>;
}

/** The row id is the number of inspirations bought. */
export interface InspireRow {
  costgold?: number;
  /** Percent. */
  addnum?: number;
}

/** Trials, arenas, tournament. */
export interface TrialsTables {
  drillmopup: DrillmopupRow;
  drill: DrillRow;
  drillevent: DrilleventRow;
  horse: HorseRow;
  horsecolor: HorsecolorRow;
  horsepass: HorsepassRow;
  trainexp: TrainexpRow;
  risepass: RisepassRow;
  ownrise: OwnriseRow;
  dan: DanRow;
  danrankrew: DanrankrewRow;
  arearank: ArearankRow;
  rankpres: RankpresRow;
  partyguess: PartyguessRow;
  firstrwd: FirstrwdRow;
  secrwd: FirstrwdRow;
  finalrwd: FirstrwdRow;
  wzreward: WzrewardRow;
  weaponfight: WeaponfightRow;
  weaponlvrwd: WeaponlvrwdRow;
  digore: DigoreRow;
  dailypass: DailypassRow;
  worldboss: WorldbossRow;
  bossrankrwd: BossrankrwdRow;
  dzboss: DzbossRow;
  dzbossrankrwd: DzbossrankrwdRow;
  inspire: InspireRow;
}
