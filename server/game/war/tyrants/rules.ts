import { ACTIVITY, CURRENCY } from '../../../../content/names';
import { tyrants as rules } from '../../../../content/rules/activities/tyrants';
import { Attribute, WHOLE } from '../../../../content/rules/attributes';
import { MATERIALS } from '../../../../content/rules/materials';
import { worth } from '../../../../content/rules/values';
import { season } from '../../../world/calendar';

/** For so many days each of the three stays, by its `qxzlboss` row. */
export const DAYS = [2, 2, 3];

/** Of a day, and what more of them and each cheer cost. */
export const TRIES = 3;
export const TRY_PRICES = [20, 30, 40, 50, 60];
export const CHEER_PRICES = [20, 40, 60, 80, 100];
/** Of attack, for each cheer. */
export const CHEER_GAIN = WHOLE / 10;
/** Hit points in percent at which a box opens for everybody who has fought, and what is in it. */
export const BOXES: [percent: number, ids: number[]][] = [
  [80, MATERIALS.heroes],
  [60, MATERIALS.gear],
  [40, MATERIALS.mounts],
  [20, MATERIALS.souls],
  [0, MATERIALS.troops],
];
const BOX_VALUE = 40;

const priced = (kind: typeof rules.price, prices: readonly number[]) =>
  prices.map((price, place) => kind({ time: place + 1 }, [[CURRENCY.gold, price]]));

season({
  actId: ACTIVITY.tyrants,
  every: 'month',
  from: 15,
  to: 21,
  rules: [
    ...DAYS.flatMap((_days, index) =>
      BOXES.map(([percent, ids]) => rules.box({ percent, id: index + 1 }, worth(BOX_VALUE, ...ids))),
    ),
    rules.limit({ tries: TRY_PRICES.length }),
    ...priced(rules.price, TRY_PRICES),
    ...priced(rules.cheer, CHEER_PRICES),
    ...CHEER_PRICES.map((_price, place) =>
      rules.gain({ times: place + 1, attribute: Attribute.AttackUp, share: CHEER_GAIN * (place + 1) }),
    ),
  ],
});
