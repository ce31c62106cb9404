import type { Common } from '../../../content/made/messages';
import { WHOLE } from '../../../content/rules/attributes';
import { table } from '../../world/tables';

/** Types of buffs, as the `buff` table numbers them. */
export enum BuffType {
  Poison = 1,
  Burning,
  Bleeding,
  Shield = 5,
  Stun,
  Silence = 8,
  Cheer = 11,
  EnergyLoss = 16,
  /** Less attack, less of both defences. */
  Gloom = 21,
  Exposed,
  Dispel = 30,
  /** Takes whole blows, a number of them. */
  Guard = 34,
}

/** They hurt at each turn. */
export const WOUNDS = [BuffType.Poison, BuffType.Burning, BuffType.Bleeding];
/** They work at once and leave nothing. */
const INSTANT = [BuffType.EnergyLoss, BuffType.Dispel];

/** `immunenegbuff` rows: the types that one is glad to lose, and those that keep somebody from acting freely. */
const [HARMFUL, CONTROLLING] = [1, 3];

const wound = (attack: number) => attack / 4;

/** How strong a buff is, by the attack of who gives it and the rate of the skill. */
const strengths: Partial<Record<BuffType, (attack: number, rate: number) => number>> = {
  [BuffType.Poison]: wound,
  [BuffType.Burning]: wound,
  [BuffType.Bleeding]: wound,
  [BuffType.Shield]: (attack, rate) => attack * rate,
  [BuffType.Cheer]: (_attack, rate) => rate * WHOLE,
  [BuffType.EnergyLoss]: () => 50,
  [BuffType.Gloom]: () => WHOLE / 5,
  [BuffType.Exposed]: () => WHOLE / 2,
  [BuffType.Dispel]: () => HARMFUL,
  [BuffType.Guard]: () => 2,
};

/** An end that tells the client to count uses instead. */
const COUNTED = 999;
/** Turns of the bearer. */
const turnsOf = (type: BuffType) => ([BuffType.Stun, BuffType.Silence].includes(type) ? 1 : 2);

/** A buff on its bearer. */
export interface Buff {
  /** buff row. */
  id: number;
  type: BuffType;
  /** What is left of it: hit points, uses, or a rate. */
  value: number;
  /** The second of the battle in which it ends. */
  until: number;
}

/** `round`: how many turns there are in it. */
export function makeBuff(id: number, attack: number, rate: number, second: number, round: number): Buff {
  const type = table('buff')[id].type as BuffType;
  const value = Math.round(strengths[type]?.(attack, rate) ?? 0);
  return { id, type, value, until: type === BuffType.Guard ? COUNTED : second + turnsOf(type) * round - 1 };
}

export const isLasting = ({ type }: Buff): boolean => !INSTANT.includes(type);

export const isControl = ({ type }: Buff): boolean => table('immunenegbuff')[CONTROLLING].list.includes(type);

/** The types that a dispelling buff takes away. */
export const dispelled = ({ value }: Buff): readonly number[] => table('immunenegbuff')[value].list;

/** Entries about a target are buffs, or marks that tell how a blow went. */
const [MARK, BUFF] = [1, 2];
export const DODGED = entry({ attrType: MARK, id: 4 });
export const CRITICAL = entry({ attrType: MARK, id: 7 });
export const BLOCKED = entry({ attrType: MARK, id: 16 });

export function buffEntry({ id, value, until }: Buff): Common.BuffMark {
  return entry({ attrType: BUFF, id, value, cd: until });
}

/** Without `curHp` the client leaves the hit points to the blow. */
function entry(mark: Partial<Common.BuffMark>): Common.BuffMark {
  return mark as Common.BuffMark;
}
