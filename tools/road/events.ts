import type { Common } from '../../content/made/messages';
import { ACTIVITY, BUTTON } from '../../content/names';
import { boardGame } from '../../content/rules/activities/board_game';
import { endlessTrial } from '../../content/rules/activities/endless_trial';
import { festival } from '../../content/rules/activities/festivals';
import { limitedExchange } from '../../content/rules/activities/limited_exchange';
import { nobility } from '../../content/rules/activities/nobility';
import { online } from '../../content/rules/activities/online';
import { signIn } from '../../content/rules/activities/sign_in';
import { supplyBoxes } from '../../content/rules/activities/supply_boxes';
import { tyrants } from '../../content/rules/activities/tyrants';
import { ranked } from '../../content/rules/rankings';
import type { RuleReader } from '../../content/rules/rule';
import { floorWall, towerStage, wallOf } from '../../content/rules/walls';
import { readRewards } from '../../server/game/goods/gains';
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

/** An event, and days from one to the next. */
type Event = readonly [button: number, actId: number, days: number];

/** How often each of its rules of a kind pays somebody who takes part for nothing. */
const event = <Rule extends object>(
  [button, actId, days]: Event,
  kind: RuleReader<Rule>,
  often: (rule: Rule, reached: Reached) => number | boolean = () => 1,
): Errand => ({
  button,
  brings: reached => rulesOf(actId, kind).flatMap(rule => times(rewardsIn(rule), Number(often(rule, reached)) / days)),
});

const NOBILITY = [BUTTON.nobility, ACTIVITY.nobility] as const;
const ENDLESS = [BUTTON.endlessTrial, ACTIVITY.endlessTrial, MONTH] as const;
const GAME = [BUTTON.boardGame, ACTIVITY.boardGame, MONTH] as const;

const EVENTS: readonly Errand[] = [
  event([BUTTON.signIn, ACTIVITY.signIn, MONTH], signIn.everyday),
  // every week brings tokens of one hero
  event([BUTTON.signIn, ACTIVITY.signIn, MONTH], signIn.ofMonth, ({ month }) => month === 1),
  // one of four things is in each box, and all of them in the great one
  event([BUTTON.supplyBoxes, ACTIVITY.supplyBoxes, 1], supplyBoxes.box, ({ box }) => (box === 4 ? 1 : 1 / 4)),
  event([BUTTON.online, ACTIVITY.online, 1], online.reward, ({ seconds }) => seconds <= SECONDS),
  event([BUTTON.limitedExchange, ACTIVITY.limitedExchange, WEEK], limitedExchange.offer, ({ limit }) => limit),
  event([...NOBILITY, 1], nobility.day),
  event([...NOBILITY, WEEK], nobility.week),
  event([...NOBILITY, MONTH], nobility.month),
  event([...NOBILITY, MONTH], nobility.free),
  event([BUTTON.endlessTrial, ACTIVITY.endlessDay, MONTH / CLIMBING_DAYS], ranked.prize, ({ first, last }) =>
    isRank([first, last]),
  ),
  event(ENDLESS, endlessTrial.goal, ({ goal }, reached) => goal <= topFloor(reached)),
  event(ENDLESS, endlessTrial.box, ({ floors }, reached) => floors <= CLIMBING_DAYS * topFloor(reached)),
  event([BUTTON.tyrants, ACTIVITY.tyrants, MONTH], tyrants.box),
  // one of three things is chosen for each number of laps
  event(GAME, boardGame.laps, ({ goal }) => goal <= LAPS && 1 / 3),
  event(GAME, boardGame.cell, () => THROWS_OF_CELL),
  event(
    [BUTTON.festivalExchange, ACTIVITY.festivalExchange, FESTIVAL],
    festival.exchange,
    ({ limit }) => LANTERNS * limit,
  ),
];

export const eventErrands: readonly Errand[] = [
  ...EVENTS,
  {
    button: BUTTON.tower,
    brings: ({ stage }) =>
      Object.values(table('zqphreward')).flatMap(({ level = 1, reward }): Common.Reward[] =>
        towerStage(level) <= stage ? times(readRewards(reward!), 1 / MONTH) : [],
      ),
  },
];
