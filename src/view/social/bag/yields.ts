import { yieldOf } from '../../../../content/rules/refunds';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { countCostItem } from '../../../helpers/things/prices';
import type { RewardDefinition } from '../../../helpers/things/rewards';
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
  const things = countCostItem([], rewards);
  return things
    .map(({ id, count }) => `${Config('item')?.[id]?.name ?? ''}X${formatNumToBig(count * times, 1)}`)
    .join(gap);
}
