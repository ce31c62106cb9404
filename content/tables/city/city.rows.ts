import type { Attributes, Id, Pair, Point, Price, RatedAttributes, Rewards } from '../forms';

/** The place of a building. */
export interface MaincityarrRow {
  id: number;
  /**
   * 1 main hall, 2 to 9 resources, 10 temple, 11 painting hall, 12 camp, 17 stove, 23 world map, 24 country war, one
   * more for the school.
   */
  buildid?: number;
  name?: string;
  picture?: string;
  buttonid?: number;
  /** Picture over it while something there calls for the player. */
  tips?: string;
  /** Scale percent. */
  lock?: number;
  namepos?: Point;
  lockpos?: Point;
  position?: Point;
  /** Z order. */
  index?: number;
  /** To speed it up. */
  itemid?: Id<'item'>[];
}

/** Looked up by buildid, lv. The last six are for the main hall. */
export interface MaincityRow {
  buildid: number;
  lv: number;
  type?: 'CITYMAIN' | 'CITYTRIPOD' | 'CITYHERO' | 'CITYTONG';
  /** Seconds. */
  lvcd?: number;
  /** Seconds. */
  rwdcd?: number;
  /** Support. */
  consume?: number;
  /** Level of the main hall. */
  condition?: number;
  rolelv?: number;
  loopreward?: Rewards;
  titlename?: string;
  /** Picture. */
  title?: string;
  quality?: Id<'color'>;
  attr?: RatedAttributes;
  /** Levy factor. */
  effect?: number;
  /** Gold. */
  levyconsume?: number;
}

/** The row id is the level of the camp. */
export interface MagicRow {
  /** Places. */
  gridlimit?: number;
  rate?: number;
}

/** Looked up by type, lv, bookid. */
export interface BooklevelRow {
  type: number;
  lv: number;
  bookid: number;
  book?: Id<'item'>;
  attr?: Attributes;
  consumes?: Price;
}

/** Looked up by type, rank, bookid. */
export interface BookrankRow {
  type: number;
  rank: number;
  bookid: number;
  book?: Id<'item'>;
  attr?: Attributes;
  /** Support. */
  consumes?: number;
}

/** A set of heroes. */
export interface FetterRow {
  id: number;
  quality?: number;
  name?: string;
  card?: Id<'card'>[];
  attr?: RatedAttributes;
}

/** Only row 1. */
export interface SearchsageRow {
  /** Coin for sage 1 to 4. */
  consume: number[];
}

/** Looked up by type, lv. */
export interface BlessRow {
  type: number;
  /** From 0. */
  lv: number;
  name?: string;
  /** Bless points. */
  consume?: number;
  /** In words, and the colour of these. */
  quality?: string;
  color?: Id<'color'>;
  attr?: RatedAttributes;
}

/** Levels of the stove, looked up by level. */
export interface WorkerRow {
  level: number;
  name?: string;
  highexp?: number;
}

/** Rows: 1 one, 2 ten studies. */
export interface StudyRow {
  /** Coin. */
  cost?: number;
  /** Gold. */
  quickcost?: number;
}

export interface PaperRow {
  id: number;
  /** 1 to 10. */
  quality?: number;
  /** The product. */
  reward?: Rewards;
  consumes?: Price;
  equipitem?: [item: Id<'item'>, count: number][];
  /** Gold. */
  quickcost?: number;
}

/** Looked up by quality, paperquality. */
export interface ComposetoolRow {
  /** Of the craftsman. */
  quality: number;
  paperquality: number;
  /** Rate. */
  success?: number;
}

export interface PasspaintRow {
  paintid?: number;
  name?: string;
  /** Stage. */
  passlv?: number;
}

/** Looked up by paintid, lv. */
export interface PaintRow {
  paintid: number;
  lv: number;
  baseattr?: Attributes;
  useattr?: Attributes;
  consumes?: Price;
}

/** Rows: 1 ordinary, 2 grand. */
export interface BanquetRow {
  /** Seconds. */
  time?: number;
  /** Guests. */
  num?: number;
  consume?: Price;
  /** For the host. */
  rewards?: Rewards;
  /** For a guest. */
  get?: Rewards;
}

/** A painting of the terrace. */
export interface TongqueRow {
  id: number;
  name?: string;
  quality?: number;
  reward?: Rewards;
  costgold?: number;
  /** Guides. */
  limit?: number;
  /** Seconds. */
  expired?: number;
}

export interface TongrateRow {
  /** From, to, in seconds. */
  time?: Pair;
  rate?: number;
}

/** A stroller. */
export interface NPCRow {
  rate?: number;
  /** Without one it is the player's own hero. */
  image?: Id<'image'>;
  speakFrequency?: number;
  /** Split by "|". */
  tips?: string;
  /** From, to. */
  pos?: Point[];
  speed?: number;
}

/** A building of the patrol map. */
export interface PeacebuildRow {
  id: number;
  position?: Point;
  picture?: string;
  image?: string;
  name?: string;
  type?: number;
  buttonid?: number;
  targetpos?: Point;
}

export interface PeacemapRow {
  /** At least two. */
  waypoint: Point[];
}

/** Main city. */
export interface CityTables {
  maincityarr: MaincityarrRow;
  maincity: MaincityRow;
  magic: MagicRow;
  booklevel: BooklevelRow;
  bookrank: BookrankRow;
  fetter: FetterRow;
  searchsage: SearchsageRow;
  bless: BlessRow;
  worker: WorkerRow;
  student: WorkerRow;
  study: StudyRow;
  studentstudy: StudyRow;
  paper: PaperRow;
  studentpaper: PaperRow;
  composetool: ComposetoolRow;
  stcomposetool: ComposetoolRow;
  passpaint: PasspaintRow;
  paint: PaintRow;
  banquet: BanquetRow;
  tongque: TongqueRow;
  tongrate: TongrateRow;
  NPC: NPCRow;
  peacebuild: PeacebuildRow;
  peacemap: PeacemapRow;
}
