/*
 * Sample data for showing the tip units by themselves. Several entries share one object, whose
 * `filled` hands the texts to the unit one by one, while the others call their own method.
 */
import type { Samples } from '../../dev/kit/sample';
import type { main_tips_unit } from './main_tips_unit';

const TIPS = ['获得 <color=#7dff6a>铜钱</color>×1200', '背包已满'];

/** They go after a while. */
const tips = {
  rows: [1],
  filled(unit: main_tips_unit) {
    for (const tip of TIPS) unit.setString(tip);
  },
};

export const samples: Samples = {
  broadcast_unit: { rows: [1], filled: strip => strip.scroll('恭喜白马听风招募到传说武将吕布！', () => {}) },
  common_whirl_unit: { rows: [1] },
  exp_tips_unit: tips,
  main_reward_unit: tips,
  main_tips_unit: tips,
  main_fly_tips: { opened: view => view.setCoinArr([1, 4]) },
};
