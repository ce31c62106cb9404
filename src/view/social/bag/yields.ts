import { yieldOf } from '../../../../content/rules/refunds';
import { countCostItem } from '../../../helpers/things/prices';
import { multiplied, type RewardDefinition, thingText } from '../../../helpers/things/rewards';
import { Config } from '../../../tables/config';
import type { BagEntry } from '../things/base_bag_unit';

/** What is left of things that go, in words. */
export const yieldsOf = (things: readonly BagEntry[], gap?: string): string =>
  inWords(
    things.flatMap(thing => yieldOf(Config, thing)),
    1,
    gap,
  );

/** Rewards or a price so many times over: one entry a thing. */
export function inWords(rewards: RewardDefinition, times = 1, gap = '  '): string {
  return multiplied(countCostItem([], rewards), times).map(thingText).join(gap);
}
