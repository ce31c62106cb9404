/*
 * Draws prizes from four grades during a monthly season and pays them out against the cost of a
 * row in the table `draw`. The grades decide the draws, and a finer grouping of the same prizes is
 * announced in the season's rules. A treasure comes at the latest after a fixed number of draws,
 * and the state sent to the player shows the misses so far.
 */
import { ACTIVITY, BUTTON, ITEM } from '../../../../content/names';
import { royalTreasure as rules } from '../../../../content/rules/activities/royal_treasure';
import { MATERIALS } from '../../../../content/rules/materials';
import { season, seasonOf } from '../../../world/calendar';
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import { readRewards } from '../../goods/gains';
import { owned, trade } from '../../goods/trade';
import { whileRuns } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { Refusal } from '../../refusal';
import { settled, TREASURES } from '../royal_treasures';
import { type Grade, luck } from './luck';
import { each } from './rings';

const { Activity } = proto;
const { royalTreasure: actId } = ACTIVITY;

/** How many prizes each row of `draw` brings. */
const TIMES: Record<number, number> = { 15: 1, 16: 10 };
/** So many draws in a row always bring a treasure. */
const { limitid: SURE } = table('draw')[16];

/**
 * One prize is a list of things, so two things can be won together by a single draw.
 */
type Things = readonly (readonly [id: number, count: number])[];

/** From treasures to what everybody needs. A prize may be several things. */
const GRADES: Grade<Things>[] = [
  { chance: 2, prizes: TREASURES.map(id => [[id, 1]]), sure: SURE },
  { chance: 8, prizes: [ITEM.orangeGearChoice, ITEM.weaponChoice, ITEM.mountChoice].map(id => [[id, 1]]) },
  {
    chance: 30,
    prizes: [
      [[ITEM.recruitOrder, 2]],
      [
        [ITEM.eliteOrder, 1],
        [ITEM.starJade, 17],
      ],
    ],
  },
  {
    chance: 60,
    prizes: each(
      90,
      ...MATERIALS.heroes,
      ITEM.refiningStone,
      ITEM.quenchingOil,
      ITEM.swordStone,
      ITEM.halter,
      ITEM.soulEssence,
      ITEM.soulSand,
      ITEM.diviningSticks,
    ).map(thing => [thing]),
  },
];

/** Rows of `i18n`: how the groups are called that players see. The greatest treasure is a group of its own. */
const FIRST_NAME = 2200141;
const [treasures, ...others] = GRADES;
/**
 * Only for display, as draws use GRADES. The 2 percent of the treasures are split by their number:
 * with four of them, the greatest would show 0.5 and the others 1.5 together.
 */
const groups: Omit<Grade<Things>, 'sure'>[] = [
  { chance: treasures.chance / TREASURES.length, prizes: treasures.prizes.slice(0, 1) },
  { chance: treasures.chance * (1 - 1 / TREASURES.length), prizes: treasures.prizes.slice(1) },
  ...others,
];

// Chances are announced in hundredths of a percent, so 8 becomes 800. The five groups take the
// names from 2200141 to 2200145 by position, so their order must fit those rows.
season({
  actId,
  every: 'month',
  from: 13,
  to: 14,
  rules: [
    rules.great({ id: TREASURES[0] }),
    rules.full({ draws: SURE! }),
    ...groups.map(({ chance, prizes }, place) =>
      rules.group({ name: FIRST_NAME + place, chance: Math.round(100 * chance) }, prizes.flat()),
    ),
  ],
});

const { draw, missed } = luck('Royal');

/** Whoever has an order is called while it can be used. */
const stateOf = (player: Player) => ({
  rwdStatus: seasonOf(player.realm, actId) && owned(player, ITEM.royalOrder) ? 1 : 0,
  lucknum: missed(player),
});
// Also answered outside the season, and then `rwdStatus` is 0 whatever the player owns.
answer(Activity.MsgKingShipInfoReq, player => player.send(Activity.MsgKSDrawInfoRsp, stateOf(player)));

answer(
  Activity.MsgKingShipReq,
  whileRuns(actId, BUTTON.ministry, (player, { id = 0 }) => {
    // An unknown or absent id has no entry here and is refused before the table is read.
    if (!TIMES[id]) throw new Refusal();
    // Flattened, so ten draws can bring more than ten entries: the elite order and the star jade
    // are one prize but two things.
    const prizes = Array.from({ length: TIMES[id] }, () => draw(player, GRADES)).flat();
    const rewardList = settled(
      player,
      prizes.map(([thing, count]) => ({ id: thing, count })),
    );
    // Gives the list that `settled` returned, which is also the one the player is shown.
    trade(player, { take: readRewards(table('draw')[id].consume!), give: rewardList });
    // The state is read after the trade, so it reflects the orders that are left.
    player.send(Activity.MsgKSDrawInfoRsp, { ...stateOf(player), rewardList });
  }),
);
