import type { Id, Point, Rewards } from '../forms';

export interface CountrycityRow {
  id: number;
  /** The country whose main city it is, else 0. */
  type?: number;
  pos?: Point;
  name?: string;
  /** Cities beside it. */
  next?: number[];
  citybuild?: string;
  warname?: string;
  picture?: string;
  /** 1 to 3. */
  size?: number;
  reward?: Id<'reward'>;
}

/** Rows 1 to 3. */
export interface FormationRow {
  name: string;
  pos: Point[];
}

/** A raider force, id from 10. */
export interface VampireRow {
  image?: Id<'image'>;
  itemID?: number;
  reward?: Rewards;
}

/** A way to win exploits. */
export interface WarfareRow {
  dec?: string;
  picture?: string;
}

export interface WarfareboxRow {
  id: number;
  /** Exploits needed. */
  num?: number;
  reward?: Rewards;
}

/** The row id is the rank of the camp, 1 to 3. */
export interface CityrewardRow {
  reward: Rewards;
}

/** A patrol task; its advanced twin has id + 4. */
export interface CruiseRow {
  id: number;
  /** 1 normal, 2 advanced. */
  type?: number;
  title?: string;
  task?: string;
  model?: string;
  /** Hero level. */
  limit?: number;
  /** Seconds. */
  expired?: number;
  reward?: Rewards;
}

/** The row id is the level, from 1. */
export interface CruisebossRow {
  id: number;
  name?: string;
  describe?: string;
  robotid?: Id<'robotpool'>;
  reward?: Rewards;
}

/** Only row 1. */
export interface CruiserobRow {
  /** Of a robbery. */
  reward?: Rewards;
  expelreward?: Rewards;
}

/** Country war and patrol. */
export interface WarTables {
  countrycity: CountrycityRow;
  formation: FormationRow;
  vampire: VampireRow;
  warfare: WarfareRow;
  warfarebox: WarfareboxRow;
  cityreward: CityrewardRow;
  cruise: CruiseRow;
  cruiseboss: CruisebossRow;
  cruiserob: CruiserobRow;
}
