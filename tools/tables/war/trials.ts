import { CURRENCY, ITEM } from '../../../content/names';
import { bounty, tidy } from '../../../content/rules/economy';
import { trialStage } from '../../../content/rules/walls';
import { pieces } from '../pieces';
import { amounts, span, type Thing, worth } from '../rows';

const FIRST = 6001;
const LEVELS = 33;
const FLOORS = span(1, 5);

const weapons = pieces('WEAPON').sort((one, other) => one.quality - other.quality || one.id - other.id);
/** Behind the names of weapons that come again. */
const ROUNDS = ['', '·贰', '·叁'];

/** Each level is named after a weapon. */
export const weaponfight = Object.fromEntries(
  span(0, LEVELS - 1).map(level => {
    const { id, name } = weapons[level % weapons.length];
    return [FIRST + level, { name: name + ROUNDS[Math.floor(level / weapons.length)], item: id }];
  }),
);

/** A day's income at stage 0, and the stage from which on it comes. */
const INCOME: [item: number, daily: number, fromStage?: number][] = [
  [ITEM.swordStone, 30],
  [ITEM.whettingSand, 15],
  [ITEM.swordSpirit, 30],
  [ITEM.forgeFire, 10, 200],
];
const TRIES = 3;
const COINS_A_TRY = 50;
const FIRST_VICTORY = 20;

/** Each floor brings a little more than the one below it, and the first more than all of the level before. */
function rewardOf(level: number, floor: number) {
  const stage = trialStage(level - 1 + floor / FLOORS.length);
  const things = INCOME.filter(([, , fromStage = 0]) => fromStage <= stage);
  return amounts(...things.map(([id, daily]): Thing => [id, tidy((daily * bounty(stage)) / TRIES)]), [
    CURRENCY.weaponCoin,
    tidy(COINS_A_TRY * bounty(stage)),
  ]);
}

const FIRST_REWARD = 54_000;
const rewardId = (level: number, floor = 0) => FIRST_REWARD + 10 * level + floor;

export const weaponlvrwd = span(1, LEVELS).flatMap(level =>
  FLOORS.map(floor => ({
    type: FIRST + level - 1,
    lv: floor,
    reward: rewardId(level, floor),
    ...(floor === FLOORS.length && { firstrwd: rewardId(level) }),
  })),
);

export const reward = Object.fromEntries(
  span(1, LEVELS).flatMap(level => [
    [
      rewardId(level),
      { rewardDefs: worth(FIRST_VICTORY * bounty(trialStage(level)), ITEM.swordStone, ITEM.swordSpirit) },
    ],
    ...FLOORS.map(floor => [rewardId(level, floor), { rewardDefs: rewardOf(level, floor) }]),
  ]),
);
