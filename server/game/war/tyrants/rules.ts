import { ACTIVITY } from '../../../../content/names';
import { Attribute, WHOLE } from '../../../../content/rules/attributes';
import { worth } from '../../../../content/rules/values';
import { type Rule, season } from '../../../world/calendar';
import { GOLD } from '../../goods/purse';

/** For so many days each of the three stays, by its `qxzlboss` row. */
export const DAYS = [2, 2, 3];

/** Kinds of rules. */
export const [BOX, LIMIT, PRICE, CHEER, GAIN] = ['1', '2', '3', '4', '5'];
/** Of a day, and what more of them and each cheer cost. */
export const TRIES = 3;
export const TRY_PRICES = [20, 30, 40, 50, 60];
export const CHEER_PRICES = [20, 40, 60, 80, 100];
/** Of attack, for each cheer. */
export const CHEER_GAIN = WHOLE / 10;
/** Hit points in percent at which a box opens for everybody who has fought, and what is in it. */
export const BOXES: [percent: number, ids: number[]][] = [
  [80, [1002, 1001, 1144]],
  [60, [1005, 1007, 1008, 1009]],
  [40, [1010, 1011, 1014, 1015]],
  [20, [1043, 1027, 1162, 1161]],
  [0, [1113, 1081, 1071, 1092]],
];
const BOX_VALUE = 40;

const priced = (kind: string, prices: readonly number[]) =>
  prices.map((price, place): Rule => ({ cond: [kind, String(place + 1)], reward: [[GOLD, price]] }));

season({
  actId: ACTIVITY.tyrants,
  ...{ every: 'month', from: 15, to: 21 },
  rules: [
    ...DAYS.flatMap((_days, index) =>
      BOXES.map(([percent, ids]) => ({
        cond: [BOX, String(percent), String(index + 1)],
        reward: worth(BOX_VALUE, ...ids),
      })),
    ),
    { cond: [LIMIT, '', String(TRY_PRICES.length)] },
    ...priced(PRICE, TRY_PRICES),
    ...priced(CHEER, CHEER_PRICES),
    ...CHEER_PRICES.map((_price, place) => ({
      cond: [GAIN, place + 1, Attribute.AttackUp, CHEER_GAIN * (place + 1)].map(String),
    })),
  ],
});
