import type { Attribute } from '../../rules/attributes';
import type { Attributes, Id, NoColumns, Pair, Price, RatedAttributes, Rewards, StepAttributes } from '../forms';

export interface EquipmentRow {
  name?: string;
  quality?: number;
  /** Slot 1 to 4. */
  type?: number;
  initial?: Attributes;
  /** A level, as the next two. */
  lvattr?: Attributes;
  refineattr?: Attributes;
  irrigateattr?: Attributes;
  refinelvattr?: [refine: number, attribute: Attribute, value: number][];
  /** By the lowest refine level of the four. */
  refinechainattr?: StepAttributes;
  /** Set id. */
  suit?: number;
  /** By pieces. */
  suitattr?: StepAttributes;
  reborncost?: Price;
  resolve?: Rewards;
}

/** Price of the next strengthen level, looked up by quality, level. */
export interface EquipmentlvRow {
  quality: number;
  level: number;
  cost?: Price;
}

/** Price of the next refine level, looked up by quality, level. */
export interface EquiprefineRow {
  quality: number;
  level: number;
  cost?: Price;
}

/** Price of the next pour level, looked up by quality, level. */
export interface EquipirriRow {
  quality: number;
  level: number;
  cost?: Price;
}

/** Looked up by type, lv. Types 1, 2, 5, 6, one a slot. */
export interface GemRow {
  type: number;
  lv: number;
  attr?: Attributes;
  cost?: Price;
}

/** An ornament. */
export interface SpecialtyRow {
  /** Kind. */
  type?: number;
  quality?: number;
  initial?: RatedAttributes;
  lvattr?: RatedAttributes;
  describe?: string;
  reborncost?: Price;
  resolve?: Rewards;
}

/** A silk bag. */
export interface JewelyRow {
  /** Kind. */
  type?: number;
  quality?: number;
  initial?: RatedAttributes;
  lvattr?: RatedAttributes;
  describe?: string;
  reborncost?: Price;
  resolve?: Rewards;
}

/** Looked up by level, quality. */
export interface SpecialtylvRow {
  level: number;
  quality: number;
  cost?: Price;
  lvtxt?: string;
}

/** Looked up by level, quality. */
export interface JewelylvRow {
  level: number;
  quality: number;
  cost?: Price;
  lvtxt?: string;
}

/** Mounts and divine weapons. */
export interface WeaponRow {
  name?: string;
  quality?: number;
  initial?: RatedAttributes;
  /** A rank. */
  lvattr?: RatedAttributes;
  refineattr?: RatedAttributes;
  starattr?: RatedAttributes;
  cultureattr?: RatedAttributes;
  staritem?: [item: Id<'item'>, count: number][];
  /** By rank. */
  talent?: StepAttributes;
  /** By rank. */
  char?: StepAttributes;
  linkcard?: Id<'card'>[];
  linkattr?: RatedAttributes;
  /** Rank, culture cap. */
  upranklimit?: Pair[];
  cultureitem?: Price;
  reborncost?: Price;
  resolve?: Rewards;
}

/** Rank-up, looked up by type, quality, level. */
export interface WeaponadvanceRow {
  /** 1 mounts, 2 weapons. */
  type: number;
  quality: number;
  level: number;
  cost?: Price;
}

/** The row id is the sublimation level + 1. */
export interface WeaponraiseRow {
  cost?: Price;
  attr?: RatedAttributes;
  allattr?: RatedAttributes;
}

/** A war soul. */
export interface SoulRow {
  type?: number;
  quality?: number;
  initial?: RatedAttributes;
  lvattr?: RatedAttributes;
  /** From newattrlv on. */
  newattr?: RatedAttributes;
  newattrlv?: number;
  refineid?: Id<'soulrefine'>[];
  attr_count?: number;
  refinecost?: Price;
}

/** A random line of a war soul. */
export interface SoulrefineRow {
  /** Attribute, percent flag. */
  type?: Pair;
  /** Low, high. */
  range?: Pair;
  max?: number;
  oldtype?: Pair;
  oldmax?: number;
}

/** Looked up by quality, level. */
export interface SoullvRow {
  quality: number;
  level: number;
  /** Rises with the level. */
  id: number;
  lowexp?: number;
  /** -1 at the top level. */
  highexp?: number;
  /** What it gives when fed. */
  exp?: number;
}

/** So many souls of a level. */
export interface SoulsuitRow {
  count?: number;
  /** 5 or 10. */
  level?: number;
  attr?: RatedAttributes;
}

/** Rows 1 to 6 are tabs. */
export interface SoulbookRow {
  list: Id<'soul'>[];
}

/** The suit attributes are for 2 and 4 pieces. */
export interface TrigramRow {
  type?: number;
  /** 1 to 12. */
  itemtype?: number;
  quality?: number;
  rank?: number;
  star?: number;
  initial?: RatedAttributes;
  suitattr?: StepAttributes;
  refineid?: Id<'trigramrefine'>[];
  attr_count?: number;
  refinecost?: Price;
  /** Next row. */
  starupid?: number;
  starupcost?: Price;
  show?: number;
}

/** A random line of a trigram. */
export interface TrigramrefineRow {
  /** Attribute, percent flag. */
  type?: Pair;
  /** Low, high. */
  range?: Pair;
  max?: number;
}

/** Equipment, mounts, weapons, souls, trigrams. */
export interface GearTables {
  equipment: EquipmentRow;
  equipmentlv: EquipmentlvRow;
  equiprefine: EquiprefineRow;
  equipirri: EquipirriRow;
  gem: GemRow;
  specialty: SpecialtyRow;
  jewely: JewelyRow;
  specialtylv: SpecialtylvRow;
  jewelylv: JewelylvRow;
  mount: WeaponRow;
  weapon: WeaponRow;
  weaponadvance: WeaponadvanceRow;
  mountadvance: WeaponadvanceRow;
  mountrefine: WeaponadvanceRow;
  weaponrefine: WeaponadvanceRow;
  weaponraise: WeaponraiseRow;
  mountraise: WeaponraiseRow;
  /** Loaded, but no column is read. */
  mountlv: NoColumns;
  /** Loaded, but no column is read. */
  weaponlv: NoColumns;
  soul: SoulRow;
  soulrefine: SoulrefineRow;
  soullv: SoullvRow;
  soulsuit: SoulsuitRow;
  soulbook: SoulbookRow;
  trigram: TrigramRow;
  trigramrefine: TrigramrefineRow;
}
