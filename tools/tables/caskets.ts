import { ACTIVITY, BUTTON, CURRENCY } from '../../content/names';
import { MATERIALS } from '../../content/rules/materials';
import { CASKETS } from '../../content/rules/shops';
import type { Rewards } from '../../content/tables/forms';
import { worth } from './rows';

const PRICES = [50, 100, 200, 400, 800];
/** What is inside is worth more than the price, and was still dearer before. */
const [CONTENTS, BEFORE] = [1.5, 1.5];

/** They take turns, each once the last of its things is of use. */
const SETS: [ids: number[], button?: number][] = [
  [MATERIALS.heroes],
  [MATERIALS.gear, BUTTON.silkBags],
  [MATERIALS.mounts, BUTTON.weapons],
  [MATERIALS.souls, BUTTON.trigrams],
  [MATERIALS.troops, BUTTON.machines],
];

const numberOf = (type: number, set: number) => 100_000 * type + set + 1;

/** Rows of `mall`. */
export const casketOffers = CASKETS.flatMap((type, size) =>
  SETS.map(([, button], set) => ({
    id: numberOf(type, set),
    type,
    itemModelId: numberOf(type, set),
    costtype: CURRENCY.gold,
    cost: PRICES[size],
    originalcost: PRICES[size] * BEFORE,
    countlimit: 1,
    button,
    activity: [ACTIVITY.bargains],
    index: set + 1,
  })),
);

/** And what is inside. */
export const casketRewards: Record<number, { rewardDefs: Rewards }> = Object.fromEntries(
  CASKETS.flatMap((type, size) =>
    SETS.map(([ids], set) => [numberOf(type, set), { rewardDefs: worth(PRICES[size] * CONTENTS, ...ids) }]),
  ),
);
