import type { Common } from '../../../content/made/messages';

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

/** Those of an army who live on, as an earlier battle left them. Who was not in it is fresh. */
export function survivors(army: readonly Fighter[], earlier: readonly Condition[]): Fighter[] {
  const after = army.map(fighter => ({ ...fighter, ...earlier.find(({ pos }) => pos === fighter.pos) }));
  return after.filter(({ hp = 1 }) => hp > 0);
}
