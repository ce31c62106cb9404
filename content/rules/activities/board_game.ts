import { ruleKind } from '../rule';

/** 棋局漫步. */
export const boardGame = {
  cell: ruleKind(1, { cell: Number }),
  /** What the player chooses from after so many laps. */
  laps: ruleKind(3, { goal: Number }),
  most: ruleKind(5, { laps: Number }),
  /** Dice that each button throws. */
  dice: ruleKind(6, { id: Number, count: Number }),
};
