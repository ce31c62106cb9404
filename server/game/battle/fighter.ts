import type { Common } from '../../../content/made/messages';
import { Attribute } from '../../../content/rules/attributes';

/** Who goes into a battle. */
export interface Fighter {
  /** 1 to 3 stand in front, 4 to 6 behind them. */
  pos: number;
  look: Omit<Common.Look, 'pos'>;
  /** By `Attribute`; what is missing is as usual. */
  attributes: Record<number, number>;
  /** skilllevel rows. */
  skills: readonly [ultimate: number, normal: number];
  /** Hit points and energy to begin with, when it comes out of another battle. */
  hp?: number;
  energy?: number;
  /** The war machine that comes with its side. */
  machine?: number;
}

/** How a fighter comes out of a battle. */
export interface Condition {
  pos: number;
  hp: number;
  energy: number;
}

/** What a fighter has left from earlier battles: so many hit points, or that part of all that it has. */
export interface Wound {
  pos: number;
  hp: number;
  of?: number;
  energy?: number;
}

/** Those of an army who live on, as earlier battles left them. Who was not in any is fresh. */
export function survivors(army: readonly Fighter[], wounds: readonly Wound[]): Fighter[] {
  const after = army.map((fighter): Fighter => {
    const wound = wounds.find(({ pos }) => pos === fighter.pos);
    if (!wound) return fighter;
    const { hp, of, energy } = wound;
    return { ...fighter, energy, hp: of ? Math.ceil((fighter.attributes[Attribute.HitPoints] * hp) / of) : hp };
  });
  return after.filter(({ hp = 1 }) => hp > 0);
}
