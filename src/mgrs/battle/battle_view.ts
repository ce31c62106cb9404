import type { Point } from '../../engine';
import type { BattleAction } from './report';

/** The land with all who fight on it, as one picture. */
export interface BattleField {
  tremble(way: number): void;
  /** For a while the land lies in the dark, and the fighters stand in the light. */
  darken(seconds: number): void;
  /** Comes nearer to a place, and draws back again after a rest. */
  approach(place: Point, scale: number, seconds: number, rest: number): void;
}

/** What the round player asks of the view in which a server's battle is shown. */
export interface BattleView {
  readonly field: BattleField;
  /** Brings in the enemies of a wave, and hands them over with `_setRoundData`. */
  addWaveData(wave: number): void;
  /** Counted from 0. */
  setRoundCount(round: number): void;
  /** A round begins, somebody attacks in it, or (without a round) a buff works. */
  addLogData(round?: number, action?: BattleAction, buffText?: string): void;
  /** Hit points of the boss. */
  _refreshBlood(hp: number, maxHp: number): void;
  /** The last round has been seen, and `ShowLose` tells how it went: rewards that came before may be shown. */
  fightEnded(): void;
}
