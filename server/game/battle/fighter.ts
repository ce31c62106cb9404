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
  /** Hit points to begin with, when it has lost some before. */
  hp?: number;
}
