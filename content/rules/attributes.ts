import type { Flag, RatedAttributes, StepAttributes } from '../tables/forms';
import type { CardRow } from '../tables/heroes/heroes.rows';

/** 1/10000 is the unit of all percentages. */
export const WHOLE = 10_000;

/** All that a fighter can be good at. Tables name nothing else. */
export enum Attribute {
  HitPoints = 1,
  Attack,
  Hit,
  Dodge,
  Defence,
  MagicDefence,
  Crit,
  Toughness,
  Energy,
  BackEnergy,
  DamageUp,
  DamageDown,
  SkillUp,
  SkillResist,
  Body,
  /** Of hit points that it gives, and that it gets. */
  HealingUp,
  HealedUp,
  CritDamage,
  HitPointsUp = 20,
  AttackUp,
  DefenceUp,
  MagicDefenceUp,
  Block,
  BlockBreak,
  /** Shares of the harm that it does and suffers: it gets the one itself, whoever struck it loses the other. */
  Drain,
  Thorns,
  Control,
  ControlResist,
  /** Against heroes only. */
  HeroDamageUp,
  HeroDamageDown,
}

/** Plain numbers; all others are percentages. */
export const PLAIN: ReadonlySet<number> = new Set([
  Attribute.HitPoints,
  Attribute.Attack,
  Attribute.Defence,
  Attribute.MagicDefence,
  Attribute.Energy,
  Attribute.BackEnergy,
  Attribute.Body,
]);

/** What some attributes raise by their percentage. */
const RAISED: Partial<Record<Attribute, Attribute>> = {
  [Attribute.HitPointsUp]: Attribute.HitPoints,
  [Attribute.AttackUp]: Attribute.Attack,
  [Attribute.DefenceUp]: Attribute.Defence,
  [Attribute.MagicDefenceUp]: Attribute.MagicDefence,
};

/** How far a hero has been raised. */
export interface Growth {
  lv: number;
  rank: number;
  star: number;
  study: number;
  awaken: number;
}

export const UNTRAINED: Growth = { lv: 1, rank: 0, star: 0, study: 0, awaken: 0 };

/** What something gives to a fighter, as tables write it. */
export type Gains = readonly (readonly [attribute: Attribute, value: number, percent?: Flag])[];

type Values = Record<number, number>;

/**
 * The attributes of a hero: its own, which grow step by step, and all that it is given, raised by the sum of all
 * percentages.
 */
export function attributesOf(card: CardRow, { lv, rank, star, study, awaken }: Growth, gains: Gains = []): Values {
  const amounts: Values = {};
  const percentages: Values = {};
  add(amounts, card.baseattr);
  const ids = new Set(Object.keys(amounts).map(Number));
  add(amounts, card.lvupattr, lv - 1);
  add(amounts, card.advanceattr, rank);
  add(amounts, card.studyattr, study);
  add(amounts, card.awakenattr, awaken);
  add(percentages, card.starattr, star);
  addReached(percentages, card.lvextra, lv);
  addReached(percentages, card.advanceextra, rank);
  addReached(percentages, card.starextra, star);
  add(percentages, lastReached(card.studyextra, study));
  add(percentages, lastReached(card.awakenextra, awaken));
  for (const gain of gains) {
    const raised = raisedBy(gain);
    const id = raised ?? gain[0];
    add(raised ? percentages : amounts, [[id, gain[1]]]);
    ids.add(id);
  }
  const values: Values = {};
  for (const id of ids) values[id] = (amounts[id] ?? 0) * (1 + (percentages[id] ?? 0) / WHOLE);
  return values;
}

/** What a gain raises by its percentage, if it is one. */
const raisedBy = ([id, , percent]: Gains[number]): Attribute | undefined =>
  RAISED[id] ?? (percent && PLAIN.has(id) ? id : undefined);

/** Finished attributes with something more, for one battle perhaps: percentages are of all there is. */
export function reinforced(values: Values, gains: Gains): Values {
  const all = { ...values };
  for (const gain of gains) {
    const [id, value] = gain;
    const raised = raisedBy(gain);
    if (raised) all[raised] *= 1 + value / WHOLE;
    else all[id] = (all[id] ?? 0) + value;
  }
  return all;
}

/** One number for the strength of a hero, as the screens show it. */
export const powerOf = (values: Values) =>
  values[Attribute.HitPoints] / 10 +
  values[Attribute.Attack] +
  values[Attribute.Defence] +
  values[Attribute.MagicDefence];

/** What so many steps give. */
export function times(gains: Gains = [], steps: number): RatedAttributes {
  return gains.map(([id, value, percent = 0]) => [id, value * steps, percent]);
}

/** Heroes are looked at by the thousand: nothing is made here that is not kept. */
function add(sums: Values, gains: Gains = [], steps = 1): void {
  for (const [id, value] of gains) sums[id] = (sums[id] ?? 0) + value * steps;
}

function addReached(sums: Values, bonuses: StepAttributes = [], steps: number): void {
  for (const [threshold, id, value] of bonuses) if (threshold <= steps) sums[id] = (sums[id] ?? 0) + value;
}

/** Of each attribute the last one counts. */
function lastReached(bonuses: StepAttributes = [], steps: number): Gains {
  const reached = new Map<Attribute, number>();
  for (const [threshold, id, value] of bonuses) if (threshold <= steps) reached.set(id, value);
  return [...reached];
}
