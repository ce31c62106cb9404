import { ruleKind } from '../rule';

/** 王室重宝. */
export const royalTreasure = {
  great: ruleKind(2, { id: Number }),
  /** So many draws in a row bring a treasure. */
  full: ruleKind(4, { draws: Number }),
  /** Prizes by their row of `i18n`, with the chance of all of them in 1/10000. */
  group: ruleKind(5, { name: Number, chance: Number }),
};
