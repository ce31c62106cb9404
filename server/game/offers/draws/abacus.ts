/*
 * Runs a monthly draw for gold from a ring of prizes that each player has laid out at random.
 * Throws pick slots by grade, and each also adds luck, which a tally counts towards milestone
 * rewards and which the shop reads too. The slots are kept for the season: they change when the
 * great prize is won or the player pays for a new set. Replies are built from stateOf, so they
 * show the slots and luck as they are after the change.
 */
import type { Common } from '../../../../content/made/messages';
import { ACTIVITY, BUTTON, CURRENCY, ITEM } from '../../../../content/names';
import { abacus as rules } from '../../../../content/rules/activities/abacus';
import { MATERIALS } from '../../../../content/rules/materials';
import { worth } from '../../../../content/rules/values';
import { partOfSeason, season } from '../../../world/calendar';
import { shuffled } from '../../../world/random';
import { answer } from '../../answers';
import { eachMorning } from '../../arrival';
import { trade } from '../../goods/trade';
import { whileOpen, whileRuns } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { existing } from '../../refusal';
import { opensWith } from '../../social/mall';
import { GOOD, GREAT, graded, luck, PLAIN } from './luck';
import { each, type Slot } from './rings';
import { tally } from './tally';

const { Activity } = proto;

/**
 * Gold by the number of throws; ten cost the same as ten single ones.
 */
const PRICES: Record<number, number> = { 1: 60, 10: 600 };
const REFRESH_PRICE = 20;
const LUCK_OF_ONE = 10;
/** Type of its shop in `mall`. */
const SHOP = 27;
/**
 * Slots without the great prize, which lies on top as the thirteenth.
 */
const RODS = 12;

/** On top of the ring lies one of these. */
const GREAT_PRIZES = [
  [ITEM.liuBeiToken, 20],
  [ITEM.caoCaoToken, 20],
  [ITEM.royalOrder, 6],
] as const;
const GOOD_PRIZES = [
  [ITEM.eliteOrder, 1],
  [ITEM.scholarCard, 1],
  [ITEM.darkIron, 15],
  [ITEM.diviningSticks, 15],
] as const;
const PLAIN_PRIZES = each(
  35,
  ...MATERIALS.heroes,
  ...MATERIALS.gear,
  ...MATERIALS.mounts,
  ITEM.soulEssence,
  ITEM.soulSand,
  ITEM.diviningStone,
);

// Milestones are numbered by their order here, and the reward request claims them by that number.
season({
  actId: ACTIVITY.abacus,
  every: 'month',
  to: 7,
  rules: [
    rules.one({ gold: PRICES[1] }),
    rules.ten({ gold: PRICES[10] }),
    rules.refresh({ gold: REFRESH_PRICE }),
    rules.luck({ each: LUCK_OF_ONE }),
    rules.full({ luck: 1000 }),
    rules.milestone({ goal: 100 }, worth(60, ITEM.rankPill)),
    rules.milestone({ goal: 300 }, [[ITEM.eliteOrder, 1]]),
    rules.milestone({ goal: 600 }, [[ITEM.recruitOrder, 3]]),
    rules.milestone({ goal: 1000 }, [[ITEM.recruitOrder, 6]]),
    ...GREAT_PRIZES.map(prize => rules.great({}, [prize])),
  ],
});

const { draw } = luck('Abacus');
const gained = tally({ actId: ACTIVITY.abacus, rule: rules.milestone, letter: '神机算盘' });
// The shop goes by the luck gained in this activity.
opensWith(SHOP, gained.count);

/** The prizes on the rods; the great one is the last, until it is won. */
const abacus = partOfSeason('abacus', ACTIVITY.abacus, () => ({ slots: [] as Slot[] }));

function slotsOf(player: Player): Slot[] {
  const own = abacus(player);
  // Empty means that nothing has been laid out yet. Winning the great prize leaves the 12 rods, so
  // it does not bring a new set by itself.
  if (!own.slots.length) own.slots = newSlots(player);
  return own.slots;
}

/**
 * All 4 good prizes are in every set, and 12 - 4 = 8 plain ones are picked at random to fill the
 * rods.
 */
function newSlots({ realm }: Player): Slot[] {
  const [plain, great] = [PLAIN_PRIZES, GREAT_PRIZES].map(prizes => shuffled(prizes, realm.random));
  const rods = [
    ...GOOD_PRIZES.map(prize => ({ prize, grade: GOOD })),
    ...plain.slice(0, RODS - GOOD_PRIZES.length).map(prize => ({ prize, grade: PLAIN })),
  ];
  // Only the rods are shuffled; the great prize must stay last, because winning it removes the
  // last slot.
  return [...shuffled(rods, realm.random), { prize: great[0], grade: GREAT }];
}

const thingIn = ({ prize: [id, count] }: Slot): Common.Reward => ({ id, count });

const stateOf = (player: Player) => ({
  rwdList: slotsOf(player).map(thingIn),
  rwdStatus: gained.states(player).map(({ status }) => ({ status })),
  lucknum: gained.count(player),
});
const tell = (player: Player) => player.send(Activity.MsgRuyiInfoRsp, stateOf(player));
answer(Activity.MsgRuyiInfoReq, tell);
eachMorning(tell);

answer(
  Activity.MsgLuckRuyiReq,
  whileRuns(ACTIVITY.abacus, BUTTON.abacus, (player, { times = 0 }) => {
    // Only 1 and 10 have a price; any other number is refused here, which also bounds the loop
    // below.
    const price = existing(PRICES[times]);
    const slots = slotsOf(player);
    const reward: Common.Reward[] = [];
    const list: number[] = [];
    for (let turn = 0; turn < times; turn++) {
      const drawn = draw(
        player,
        graded(slots, ({ grade }) => grade),
      );
      reward.push(thingIn(drawn));
      // Positions count from 1 and are looked up by identity, so this has to happen before the
      // great prize is removed.
      list.push(slots.indexOf(drawn) + 1);
      // Shortens the stored list itself: the remaining throws of the same ten draw from the rods
      // alone, whose positions do not change.
      if (drawn.grade === GREAT) slots.pop();
    }
    trade(player, { take: [{ id: CURRENCY.gold, count: price }], give: reward });
    // A throw is worth 10 luck, so ten throws bring 100 and reach the first milestone.
    gained.add(player, times * LUCK_OF_ONE);
    player.send(Activity.MsgUpdateRuyiRsp, { ...stateOf(player), reward, list });
  }),
);

answer(
  Activity.MsgRefreshRwdReq,
  whileRuns(ACTIVITY.abacus, BUTTON.abacus, player => {
    trade(player, { take: [{ id: CURRENCY.gold, count: REFRESH_PRICE }] });
    // Comes after the payment, so that a refused one leaves the old prizes in place. Luck is not
    // touched.
    abacus(player).slots = newSlots(player);
    player.send(Activity.MsgRefreshRwdRsp, { rwdList: stateOf(player).rwdList });
  }),
);

answer(
  Activity.MsgLuckRuyiRwdReq,
  whileOpen(BUTTON.abacus, (player, { pos = 0 }) => {
    // Claiming asks only for the open function, whereas drawing and refreshing are also tied to
    // the activity.
    gained.claim(player, pos);
    player.send(Activity.MsgLuckRuyiRwdRsp, { rwdStatus: stateOf(player).rwdStatus });
  }),
);
