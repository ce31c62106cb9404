import { CURRENCY, ITEM } from '../../../content/names';
import { bounty } from '../../../content/rules/economy';
import { MATERIALS } from '../../../content/rules/materials';
import { SEAT, TOP_FLOOR } from '../../../content/rules/tower';
import { worth } from '../../../content/rules/values';
import { towerStage } from '../../../content/rules/walls';
import { amounts, span } from '../rows';

const JOBS = span(1, 4);
const FLOORS = span(1, TOP_FLOOR);

/** Gold that a floor is worth at stage 0, and the coins among it. */
const VALUE = 20;
const coinsOf = (floor: number) => 8 + 2 * floor;

const rewardOf = (floor: number) =>
  amounts(
    [CURRENCY.treasureCoin, coinsOf(floor)],
    ...worth(VALUE * bounty(towerStage(floor)) - coinsOf(floor), ...MATERIALS.troops),
  );

export const zqphreward = JOBS.flatMap(job => [
  ...FLOORS.map(level => ({ job, level, reward: rewardOf(level) })),
  { job, level: SEAT, reward: amounts([ITEM.royalOrder, 1], [CURRENCY.treasureCoin, 60]) },
]);
