import type {
  Attributes,
  Flag,
  Id,
  Pair,
  Point,
  Price,
  RatedAttributes,
  Reach,
  Rewards,
  StepAttributes,
} from '../forms';

/** A hero, with the id of its item. The player's own character is the lead hero at team position 1. */
export interface CardRow {
  name?: string;
  model?: Id<'image'>;
  /** Job. */
  type?: number;
  quality?: number;
  lead?: Flag;
  /** Camp. */
  group?: number;
  story?: string;
  /** Portrait. */
  card?: string;
  /** Exclusive, normal. */
  skill?: Id<'skilllevel'>[];
  baseattr?: Attributes;
  /** A level. */
  lvupattr?: Attributes;
  /** A step, as the next three. */
  advanceattr?: RatedAttributes;
  studyattr?: RatedAttributes;
  awakenattr?: RatedAttributes;
  starattr?: RatedAttributes;
  /** From that step on, as the next four. */
  lvextra?: StepAttributes;
  advanceextra?: StepAttributes;
  starextra?: StepAttributes;
  studyextra?: StepAttributes;
  awakenextra?: StepAttributes;
  /** By level. */
  awakenextrashow?: string[];
  reborncost?: Price;
  /** Price at the first exchange tab. */
  use?: Price;
  get?: Rewards;
  /** Price at the second. */
  useitem?: Price;
  getitem?: Rewards;
}

/** The row id is the hero level. */
export interface CardlevelRow {
  /** Rank name, shown instead of the number. */
  name?: string;
  color?: Id<'color'>;
  /** By hero quality. */
  cost?: Price[];
  rateupcost?: [item: Id<'item'>, rate: number];
  /** Share of the price that a failure costs, in 1/10000. */
  failloss?: number;
  describe?: string;
}

/** Rank-up, looked up by quality, lv, lead. */
export interface CardadvanceRow {
  quality: number;
  lv: number;
  lead: Flag;
  cost?: Price;
  /** Also takes a hero of that quality. */
  samequality?: Flag;
}

/** Star-up, looked up by quality, lv, lead. */
export interface CardstarRow {
  quality: number;
  lv: number;
  lead: Flag;
  cost?: Price;
  /** Also takes the same hero. */
  samename?: Flag;
}

/** Looked up by layer, lv. */
export interface CardstudyRow {
  layer: number;
  /** Step 0 to 4. */
  lv: number;
  cost?: Price;
  resetcost?: Price;
  resetrwd?: Rewards;
}

/** Looked up by cardid, lv. */
export interface CardawakenRow {
  cardid: number;
  /** Level reached. */
  lv: number;
  /** Eaten. */
  specific?: Id<'card'>;
  /** Its awakening level. */
  awaken?: number;
  /** Camp, count. */
  group?: Pair;
  consumes?: Price;
  /** Exclusive, normal. */
  skill?: Id<'skilllevel'>[];
}

/** An enlightenment. */
export interface CardsatorRow {
  id: number;
  open?: number;
  icon?: string;
  name?: string;
}

/** Looked up by itemid, lv. */
export interface CardsatorllvRow {
  /** cardsator id. */
  itemid: number;
  /** From 0. */
  lv: number;
  attr?: RatedAttributes;
  cost?: Price;
}

/** Looked up by job, itemid, lv. */
export interface CardsatorrankRow {
  job: number;
  itemid: number;
  lv: number;
  /** Two. */
  skill?: Id<'skilllevel'>[];
  cost?: Price;
}

interface Skill {
  name?: string;
  /** 1 placeholder, percent. */
  des?: string;
  /** Rate that is shown in place of `coefficient`. */
  changerate?: number;
  /** Rate. */
  coefficient?: number;
  /** Of the cast. */
  action?: Id<'action'>;
  /** By weapon kind. */
  actions?: Record<string, Id<'action'>>[];
  /** What flies. */
  track?: Id<'action'>;
  /** At the target. */
  hit?: Id<'action'>;
  /** 1 at the others, 2 own side. */
  actiontype?: number;
  deviation?: Point;
  /** It gives hit points instead of taking them. */
  heals?: Flag;
  /** For everybody it reaches. */
  buffs?: Id<'buff'>[];
  /** For who uses it. */
  ownbuffs?: Id<'buff'>[];
}

/** A skill. An ultimate one, of type 2, says whom it reaches; an ordinary blow strikes one enemy. */
export type SkilllevelRow = Skill & ({ skilltype?: 1; reach?: Reach } | { skilltype: 2; reach: Reach });

/** An effect. */
export interface ActionRow {
  id: Id<'animpath'>;
  /** Rate, 10000. */
  speed?: number;
  deviation?: Point;
  sound?: Id<'sound'>;
  /** It lies on the ground, under all who fight there. */
  ground?: Flag;
}

/** Ids above 1000. */
export interface BuffRow {
  name?: string;
  action?: Id<'action'>;
  type?: number;
  /** Seconds. */
  cd?: number;
  defense?: number;
  bufficon1?: number;
  /** Kind of arrow, icon. */
  bufficon2?: Pair;
  texticon1?: number;
  texticon2?: string;
}

/** The row id is a kind of dispel. */
export interface ImmunenegbuffRow {
  /** Buff types. */
  list: number[];
}

/** No view needs it yet. */
export interface EffectRow {
  id: number;
  duration?: number;
  periodicTime?: number;
  /** ATTR_FACTOR, POISON, REDUCE_SPEED, CURE, WEAK, PO_FANG, DIZZY, SILENT, INVINCIBLE, SHIELD, HAUNT. */
  defType?: string;
  shieldParam?: { hp: number };
  /** -1 stack, 0 renew, else instances. */
  mergeTime?: number;
  group?: string;
  priority?: number;
  /** A text is a formula. */
  value?: { key: string; value: number | string }[];
  map?: number;
  qSwf?: number;
}

/** Heroes and their skills. */
export interface HeroesTables {
  card: CardRow;
  cardlevel: CardlevelRow;
  cardadvance: CardadvanceRow;
  cardstar: CardstarRow;
  cardstudy: CardstudyRow;
  cardawaken: CardawakenRow;
  cardsator: CardsatorRow;
  cardsatorllv: CardsatorllvRow;
  cardsatorrank: CardsatorrankRow;
  skilllevel: SkilllevelRow;
  action: ActionRow;
  buff: BuffRow;
  immunenegbuff: ImmunenegbuffRow;
  effect: EffectRow;
}
