/*
 * Gathers the rewards tied to exactly the given stage from four tables into one flat list. Stages
 * are compared for equality, not reached or passed, so a total over the road needs a call for each
 * stage. The same id may occur more than once, and a stage without rewards gives an empty list.
 */
import type { Common } from '../../content/made/messages';
import { overlordStage, passStage } from '../../content/rules/walls';
import { readRewards, rewardsOf } from '../../server/game/goods/gains';
import { table } from '../../server/world/tables';

/** What comes once: the milestones of the campaign, new functions, and whoever can be beaten from a stage on. */
export function firstVictories(stage: number): Common.Reward[] {
  const milestones = Object.values(table('mainpassrwd')).filter(({ condition }) => condition === stage);
  const passes = Object.values(table('risepass')).filter(({ id = 0 }) => passStage(id) === stage);
  const overlords = Object.values(table('cruiseboss')).filter(({ id = 0 }) => overlordStage(id) === stage);
  const functions = Object.entries(table('buttonrwd')).filter(([id]) => {
    const { openType, key = [] } = table('buttonsort')[id] ?? {};
    // Functions that open by level have `openType` 1 and are left out; one without a row has an
    // empty key, which matches no stage.
    return openType !== 1 && key[0] === stage;
  });
  return [
    ...[...milestones, ...overlords].flatMap(({ reward }) => readRewards(reward!)),
    ...passes.flatMap(({ showdrop }) => readRewards(showdrop!)),
    ...functions.flatMap(([, { reward }]) => rewardsOf(reward!)),
  ];
}
