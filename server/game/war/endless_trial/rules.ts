import { ACTIVITY, CURRENCY, ITEM } from '../../../../content/names';
import { endlessDay, endlessTrial } from '../../../../content/rules/activities/endless_trial';
import { dateOf } from '../../../../content/rules/days';
import { ranked, rankPrizes, things } from '../../../../content/rules/rankings';
import { season } from '../../../world/calendar';

export const TOP_FLOOR = 150;
/** From this floor on, with more of all hit points than this, and once so many floors were fought for since the last. */
export const SWEEPS = { from: 20, percent: 50, after: 10 };
/** Each takes the heroes so much higher. */
export const SWEPT = 10;

const LAST_DATE = 28;

/** Of each day. */
const DAILY = [
  { first: 1, last: 1, parts: 60, cores: 3, coins: 30 },
  { first: 2, last: 3, parts: 50, cores: 2, coins: 25 },
  { first: 4, last: 10, parts: 45, cores: 2, coins: 22 },
  { first: 11, last: 50, parts: 40, cores: 2, coins: 20 },
  { first: 51, last: 100, parts: 30, cores: 1, coins: 15 },
  { first: 101, last: 200, parts: 20, cores: 1, coins: 10 },
  { first: 201, last: 999, parts: 12, cores: 0, coins: 5 },
];

/** By all floors of a month. */
const BOXES = [50, 100, 200, 350, 500, 700, 900, 1200, 1500, 2000];
/** The highest floor of a month pays at each of these. */
const STEP = 10;
const GOALS = Array.from({ length: TOP_FLOOR / STEP }, (_, index) => STEP * (index + 1));

season({
  actId: ACTIVITY.endlessDay,
  every: 'day',
  isDay: day => dateOf(day) <= LAST_DATE,
  rules: [
    ...DAILY.map(({ first, last, parts, cores, coins }) =>
      ranked.prize(
        { first, last },
        things([
          [ITEM.woodenGear, parts],
          [ITEM.machinePlan, cores],
          [CURRENCY.treasureCoin, coins],
        ]),
      ),
    ),
    endlessDay.sweep(SWEEPS),
  ],
});

season({
  actId: ACTIVITY.endlessTrial,
  every: 'month',
  to: LAST_DATE,
  rules: firstDay => [
    ...rankPrizes(firstDay),
    ...GOALS.map(goal =>
      endlessTrial.goal({ goal }, [
        [CURRENCY.treasureCoin, 10],
        [ITEM.woodenGear, 10],
      ]),
    ),
    ...BOXES.map(floors =>
      endlessTrial.box({ floors }, [
        [ITEM.bronzeGear, 4],
        [CURRENCY.treasureCoin, 5],
      ]),
    ),
    endlessTrial.top({ floor: TOP_FLOOR }),
  ],
});
