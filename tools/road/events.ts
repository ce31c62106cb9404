import type { Common } from '../../content/made/messages';
import { ACTIVITY, BUTTON } from '../../content/names';
import { RANK } from '../../content/rules/rankings';
import { floorWall, towerStage, wallOf } from '../../content/rules/walls';
import { readRewards } from '../../server/game/goods/gains';
import { KIND } from '../../server/game/offers/nobility/rules';
import { BOX, GOAL } from '../../server/game/war/endless_trial/rules';
import { rewardsIn, rulesOf } from '../../server/world/calendar';
import { table } from '../../server/world/tables';
import { type Errand, isRank, type Reached, times } from './errands';

const [WEEK, MONTH, FESTIVAL] = [7, 30, 73];
/** The endless trial rests at the end of a month. */
const CLIMBING_DAYS = 28;
/** For which somebody is there. */
const SECONDS = 2400;
/** Of the lanterns that all offers of a festival together cost, so many can be earned. */
const LANTERNS = 1 / 3;
/** What the free dice of a week lead to: laps over the board, and throws that end on each of its cells. */
const LAPS = 5;
const THROWS_OF_CELL = 35 / 24;

/** Of the endless trial, for who is as strong as the stage. */
const topFloor = ({ stage }: Reached) => Math.log(wallOf(stage) / floorWall(0)) / Math.log(floorWall(1) / floorWall(0));

/** An event, days from one to the next, and how often each of its rules pays somebody who takes part for nothing. */
type Event = [
  button: number,
  actId: number,
  days: number,
  often: (cond: readonly string[], reached: Reached) => number | boolean,
];

const EVENTS: readonly Event[] = [
  [BUTTON.signIn, ACTIVITY.signIn, MONTH, ([kind]) => kind === '1'],
  // every week brings tokens of one hero
  [BUTTON.signIn, ACTIVITY.signIn, MONTH, ([kind, month]) => kind === '2' && month === '1'],
  // one of four things is in each box, and all of them in the great one
  [BUTTON.supplyBoxes, ACTIVITY.supplyBoxes, 1, ([box]) => (box === '4' ? 1 : 1 / 4)],
  [BUTTON.online, ACTIVITY.online, 1, ([seconds]) => Number(seconds) <= SECONDS],
  [BUTTON.limitedExchange, ACTIVITY.limitedExchange, WEEK, ([kind, , limit]) => kind === '1' && Number(limit)],
  [BUTTON.nobility, ACTIVITY.nobility, 1, ([kind]) => kind === KIND.day],
  [BUTTON.nobility, ACTIVITY.nobility, WEEK, ([kind]) => kind === KIND.week],
  [BUTTON.nobility, ACTIVITY.nobility, MONTH, ([kind]) => kind === KIND.month || kind === KIND.free],
  [
    BUTTON.endlessTrial,
    ACTIVITY.endlessDay,
    MONTH / CLIMBING_DAYS,
    ([kind, ...band]) => kind === RANK && isRank(band.map(Number)),
  ],
  [
    BUTTON.endlessTrial,
    ACTIVITY.endlessTrial,
    MONTH,
    ([kind, floors], reached) =>
      (kind === GOAL && Number(floors) <= topFloor(reached)) ||
      (kind === BOX && Number(floors) <= CLIMBING_DAYS * topFloor(reached)),
  ],
  [BUTTON.tyrants, ACTIVITY.tyrants, MONTH, ([kind]) => kind === '1'],
  // one of three things is chosen for each number of laps
  [BUTTON.boardGame, ACTIVITY.boardGame, MONTH, ([kind, laps]) => kind === '3' && Number(laps) <= LAPS && 1 / 3],
  [BUTTON.boardGame, ACTIVITY.boardGame, MONTH, ([kind]) => kind === '1' && THROWS_OF_CELL],
  [BUTTON.festivalExchange, ACTIVITY.festivalExchange, FESTIVAL, ([, , , limit]) => LANTERNS * (Number(limit) || 0)],
];

export const eventErrands: readonly Errand[] = [
  ...EVENTS.map(([button, actId, days, often]) => ({
    button,
    brings: (reached: Reached) =>
      rulesOf(actId).flatMap(rule => times(rewardsIn(rule), Number(often(rule.cond, reached)) / days)),
  })),
  {
    button: BUTTON.tower,
    brings: ({ stage }) =>
      Object.values(table('zqphreward')).flatMap(({ level = 1, reward }): Common.Reward[] =>
        towerStage(level) <= stage ? times(readRewards(reward!), 1 / MONTH) : [],
      ),
  },
];
