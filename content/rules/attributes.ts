import type { RatedAttributes, StepAttributes } from '../tables/forms';
import type { CardRow } from '../tables/heroes/heroes.rows';

/** 1/10000 is the unit of all percentages. */
export const WHOLE = 10_000;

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
  CritDamage = 18,
}

/** How far a hero has been raised. */
export interface Growth {
  lv: number;
  rank: number;
  star: number;
  study: number;
  awaken: number;
}

type Values = Record<number, number>;

/** The attributes of a hero: what grows step by step, raised by the percentages it has reached. */
export function attributesOf(card: CardRow, { lv, rank, star, study, awaken }: Growth): Values {
  const grown = [
    perStep(card.lvupattr, lv - 1),
    perStep(card.advanceattr, rank),
    perStep(card.studyattr, study),
    perStep(card.awakenattr, awaken),
  ];
  const percentages = [
    perStep(card.starattr, star),
    sumOfReached(card.lvextra, lv),
    sumOfReached(card.advanceextra, rank),
    sumOfReached(card.starextra, star),
    lastReached(card.studyextra, study),
    lastReached(card.awakenextra, awaken),
  ];
  const total = (parts: Values[], id: number) => parts.reduce((sum, part) => sum + (part[id] ?? 0), 0);
  const base = card.baseattr ?? [];
  return Object.fromEntries(
    base.map(([id, value]) => [id, (value + total(grown, id)) * (1 + total(percentages, id) / WHOLE)]),
  );
}

function perStep(attributes: RatedAttributes | CardRow['lvupattr'] = [], steps: number): Values {
  return Object.fromEntries(attributes.map(([id, value]) => [id, value * steps]));
}

function sumOfReached(bonuses: StepAttributes = [], steps: number): Values {
  const sums: Values = {};
  for (const [threshold, id, value] of bonuses) if (threshold <= steps) sums[id] = (sums[id] ?? 0) + value;
  return sums;
}

function lastReached(bonuses: StepAttributes = [], steps: number): Values {
  const reached = bonuses.filter(([threshold]) => threshold <= steps);
  return Object.fromEntries(reached.map(([, id, value]) => [id, value]));
}
