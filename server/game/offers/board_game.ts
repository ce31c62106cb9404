/*
 * Runs a monthly dice walk around a board, where each die wins the cell it lands on and full laps
 * earn prizes of the player's choice. The calendar holds the cells, goals and dice as rules, the
 * role keeps its cell and choices, and a tally counts laps and pays for them. Handlers read the
 * role's walk through walkOf, which moves it to a new season first. Changes are answered with the
 * whole state, built by stateOf.
 */
import type { Common } from '../../../content/made/messages';
import { ACTIVITY, BUTTON, CURRENCY, ITEM } from '../../../content/names';
import { boardGame as rules } from '../../../content/rules/activities/board_game';
import { MATERIALS } from '../../../content/rules/materials';
import { worth } from '../../../content/rules/values';
import { rewardsIn, rulesOf, season, seasonOf } from '../../world/calendar';
import { part } from '../../world/roles';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import { totals, trade } from '../goods/trade';
import { isFunctionOpen, whileRuns } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { existing } from '../refusal';
import { tally } from './draws/tally';

const { Activity } = proto;
const { boardGame: actId } = ACTIVITY;

const FREE_DICE = 5;
const CELLS = 24;
const FACES = 6;

/** How many dice each button throws, one after the other. */
const THROWS = [1, 3, 10];
const PLAIN = [ITEM.rankPill, ITEM.refiningStone, ITEM.swordStone, ITEM.halter];
/**
 * Cells that differ from the plain ones, by their number from 1.
 */
const SPECIAL: Record<number, [id: number, count: number]> = {
  6: [CURRENCY.gold, 12],
  12: [CURRENCY.gold, 12],
  18: [CURRENCY.gold, 12],
  24: [ITEM.starJade, 10],
};
/** What the player chooses from, by the laps that it takes. */
const PRIZES = { 1: 30, 3: 50, 5: 80, 8: 100, 12: 150, 20: 250 };
const MOST_LAPS = 20;
const OPTIONS = [MATERIALS.heroes, MATERIALS.gear, MATERIALS.mounts];

// Plain cells repeat four things by place: cells 1 and 5 both give 7 rank pills, while cell 6 has
// gold instead. Each goal offers one thing from each list in OPTIONS, in that order, and the next
// goal moves on to the next material. The order of options matters, since the player's choice is
// stored as a number.
season({
  actId,
  every: 'month',
  from: 15,
  to: 21,
  rules: [
    ...Array.from({ length: CELLS }, (_, place) =>
      rules.cell({ cell: place + 1 }, [SPECIAL[place + 1] ?? [PLAIN[place % PLAIN.length], 7]]),
    ),
    ...Object.entries(PRIZES).map(([goal, value], place) =>
      rules.laps(
        { goal: Number(goal) },
        OPTIONS.flatMap(ids => worth(value, ids[place % ids.length])),
      ),
    ),
    rules.most({ laps: MOST_LAPS }),
    ...THROWS.map(count => rules.dice({ id: ITEM.die, count })),
  ],
});

const walks = part('boardGame', () => ({
  season: '',
  cell: 1,
  /** The day of the latest free dice. */
  day: 0,
  /** The chosen prize of each number of laps, from 1. */
  options: Object.keys(PRIZES).map(() => 1),
}));

const laps = tally({
  actId,
  rule: rules.laps,
  contentsOf({ role }, { goal, reward }) {
    // Object.keys lists whole numbers in ascending order, so a goal of 3 laps is at index 1, the
    // same place as in `options`.
    const option = walks(role).options[Object.keys(PRIZES).indexOf(String(goal))];
    return [rewardsIn({ reward })[option - 1]];
  },
  letter: '棋局漫步',
});

const cellRewards = (cell: number) => rewardsIn(rulesOf(actId, rules.cell)[cell - 1]);

/** Everybody begins a season on the first cell. */
function walkOf(player: Player) {
  const own = walks(player.role);
  const season = seasonOf(player.realm, actId);
  // Outside a season the old walk stays as it is. The choices of prizes carry over into the next
  // season.
  if (season && own.season !== season) Object.assign(own, { season, cell: 1 });
  return own;
}

function stateOf(player: Player, stepsNum = 0, rewardList: Common.Reward[] = []) {
  const { cell: pos, options } = walkOf(player);
  // `key` is the chosen prize, not the number of the goal.
  const totalCircle = laps.states(player).map((state, place) => ({ ...state, key: options[place] }));
  return { pos, stepsNum, circle: laps.count(player), totalCircle, rewardList };
}

function tell(player: Player): void {
  // The free dice come before the state, so that opening the board is enough to get them.
  giveDice(player);
  player.send(Activity.MsgFujiaWordInfoRsp, stateOf(player));
}
answer(Activity.MsgFujiaWordInfoReq, tell);
eachMorning(tell);

/** Some are free each day. */
function giveDice(player: Player): void {
  const own = walkOf(player);
  const today = player.realm.clock.day();
  if (own.day === today || !seasonOf(player.realm, actId) || !isFunctionOpen(player, BUTTON.boardGame)) return;
  // The day is noted only once all conditions hold. If the function opens later in the day, the
  // dice can still come.
  own.day = today;
  trade(player, { give: [{ id: ITEM.die, count: FREE_DICE }] });
}

answer(
  Activity.MsgDiceDiceRwdReq,
  whileRuns(actId, BUTTON.boardGame, (player, { num = 0 }) => {
    const dice = existing(THROWS[num - 1]);
    const own = walkOf(player);
    let steps = 0;
    const won = Array.from({ length: dice }, () => {
      // Steps add up over the dice, so every die goes on from where the one before it stopped.
      steps += 1 + Math.floor(FACES * player.realm.random());
      return cellRewards(1 + ((own.cell - 1 + steps) % CELLS));
    });
    const rewardList = totals(won.flat());
    // Too few dice make this refuse, so it stands before the walk is changed.
    trade(player, { take: [{ id: ITEM.die, count: dice }], give: rewardList });
    // Counted from 0: from cell 22, a throw of 5 reaches 26, which is cell 3 and one lap. Ten dice
    // make at most 60 steps, so from cell 24 they reach 83, three laps.
    const reached = own.cell - 1 + steps;
    own.cell = 1 + (reached % CELLS);
    if (reached >= CELLS) laps.add(player, Math.floor(reached / CELLS));
    player.send(Activity.MsgUpdataFujiaRsp, stateOf(player, steps, rewardList));
  }),
);

answer(
  Activity.MsgGetInitFujiaWordReq,
  whileRuns(actId, BUTTON.boardGame, (player, { key = 0, pos = 0 }) => {
    const rule = existing(rulesOf(actId, rules.laps)[key - 1]);
    // Looked up only to refuse a number that has no prize; the choice itself is stored below.
    existing(rewardsIn(rule)[pos - 1]);
    walkOf(player).options[key - 1] = pos;
    tell(player);
  }),
);

answer(
  Activity.MsgGetFujiaWordRwdReq,
  whileRuns(actId, BUTTON.boardGame, (player, { key = 0 }) => {
    const rewardList = laps.take(player, key);
    trade(player, { give: rewardList });
    // Zero steps tell this apart from a throw, which is answered with the same message.
    player.send(Activity.MsgUpdataFujiaRsp, stateOf(player, 0, rewardList));
  }),
);
