/*
 * Sells one or ten draws for gold from the 15th to the 21st of a month, out of prize sets that the
 * player puts together. GRADES is the source for both the listed rules and the draws; the stored
 * choice holds one set number for each grade and selects which prizes go into `draw`. Choosing and
 * drawing are separate requests, and both answer with the same state, so the client sees its sets
 * and its luck after either.
 */
import type { Activity as Messages } from '../../../../content/made/messages';
import { ACTIVITY, BUTTON, CURRENCY, GEAR, ITEM } from '../../../../content/names';
import { wishes as rules } from '../../../../content/rules/activities/wishes';
import { season } from '../../../world/calendar';
import { part } from '../../../world/roles';
import { answer } from '../../answers';
import { totals, trade } from '../../goods/trade';
import { whileRuns } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { existing } from '../../refusal';
import { luck } from './luck';

const { Activity } = proto;

const PRICES: Record<number, number> = { 1: 100, 10: 1000 };
/** So many draws in a row always bring a prize of the first grade. */
const SURE = 50;

type Things = readonly (readonly [id: number, count: number])[];

/** The player chooses one of four sets for each grade: heroes, gear, weapons and mounts, souls and trigrams. */
const GRADES: { chance: number; sets: readonly Things[] }[] = [
  {
    chance: 1,
    sets: [[[ITEM.zhouYuToken, 24]], [[GEAR.qilinSword, 1]], [[GEAR.skyHalberd, 1]], [[GEAR.dragonSoul, 1]]],
  },
  {
    chance: 4,
    sets: [
      [
        [ITEM.eliteOrder, 3],
        [ITEM.recruitOrder, 4],
      ],
      [
        [ITEM.orangeGearChoice, 1],
        [ITEM.darkIron, 40],
      ],
      [
        [ITEM.weaponChoice, 1],
        [ITEM.mountChoice, 1],
      ],
      [
        [GEAR.tigerSoul, 1],
        [ITEM.diviningSticks, 40],
      ],
    ],
  },
  {
    chance: 15,
    sets: [
      [
        [ITEM.eliteOrder, 1],
        [ITEM.starJade, 50],
        [ITEM.breakthroughPill, 30],
      ],
      [
        [ITEM.darkIron, 15],
        [ITEM.quenchingOil, 50],
        [ITEM.refiningStone, 150],
      ],
      [
        [ITEM.forgeFire, 50],
        [ITEM.horseSpirit, 50],
        [ITEM.whettingSand, 75],
      ],
      [
        [ITEM.diviningSticks, 15],
        [ITEM.soulSand, 30],
        [ITEM.diviningStone, 30],
      ],
    ],
  },
  {
    chance: 80,
    sets: [
      [
        [ITEM.rankPill, 45],
        [ITEM.martialNotes, 45],
        [ITEM.starJade, 15],
        [ITEM.breakthroughPill, 9],
      ],
      [
        [ITEM.refiningStone, 45],
        [ITEM.quenchingOil, 15],
        [ITEM.jadeSand, 45],
        [ITEM.goldThread, 45],
      ],
      [
        [ITEM.swordStone, 45],
        [ITEM.swordSpirit, 45],
        [ITEM.halter, 45],
        [ITEM.clover, 45],
      ],
      [
        [ITEM.soulEssence, 45],
        [ITEM.soulSand, 9],
        [ITEM.diviningStone, 9],
        [ITEM.diviningSticks, 5],
      ],
    ],
  },
];

/** Chances are told in 1/10000. */
const PERCENT = 100;

season({
  actId: ACTIVITY.wishes,
  every: 'month',
  from: 15,
  to: 21,
  rules: [
    rules.one({ gold: PRICES[1] }),
    rules.ten({ gold: PRICES[10] }),
    rules.full({ draws: SURE }),
    ...GRADES.flatMap(({ chance, sets }, grade) =>
      sets.flatMap((prizes, set) =>
        prizes.map(prize => {
          // The grade's chance is split evenly among the prizes of one set, since only the chosen
          // set is in play: 15 percent over three prizes gives 100 * 15 / 3 = 500, that is 5
          // percent each.
          const each = Math.round((PERCENT * chance) / prizes.length);
          return rules.prize({ grade: grade + 1, set: set + 1, chance: each }, [prize]);
        }),
      ),
    ),
  ],
});

const { draw, missed } = luck('Wishes');

/** Which set is chosen for each grade, from 1. */
const chosenSets = part('wishes', () => GRADES.map(() => 1));

/**
 * The stored array goes by grade from 0, while the client counts qualities from 1: [1, 3, 1, 1]
 * means that set 3 is chosen for quality 2.
 */
const stateOf = (player: Player): Messages.MsgOptionalInfoRsp => ({
  rwdOptional: chosenSets(player.role).map((type, grade) => ({ quality: grade + 1, type })),
  lucknum: missed(player),
});
const tell = (player: Player) => player.send(Activity.MsgOptionalInfoRsp, stateOf(player));
answer(Activity.MsgOptionalInfoReq, tell);

answer(
  Activity.MsgGetOptionalRwdReq,
  whileRuns(ACTIVITY.wishes, BUTTON.wishes, (player, { list = [] }) => {
    for (const { quality = 0, type = 0 } of list) {
      // Both numbers count from 1, so a missing one becomes index -1 and finds nothing. The lookup
      // has to come before the assignment, because a draw later uses the stored number as an index
      // without checking it again.
      existing(GRADES[quality - 1]?.sets[type - 1]);
      chosenSets(player.role)[quality - 1] = type;
    }
    tell(player);
  }),
);

answer(
  Activity.MsgDrawOptionalRwdReq,
  whileRuns(ACTIVITY.wishes, BUTTON.wishes, (player, { times = 0 }) => {
    // Only 1 and 10 have a price, which also limits how many draws the loop below can make for a
    // single request.
    const price = existing(PRICES[times]);
    const sets = chosenSets(player.role);
    // Put together for each request, because the prizes depend on the player's sets. Only grade 0,
    // the first, gets `sure`; the test on `grade` relies on 0 being falsy.
    const grades = GRADES.map(({ chance, sets: all }, grade) => ({
      chance,
      prizes: all[sets[grade] - 1],
      sure: grade ? undefined : SURE,
    }));
    const rewardList = Array.from({ length: times }, () => {
      const [id, count] = draw(player, grades);
      return { id, count };
    });
    // The price covers the whole batch, so ten draws are paid with one sum of 1000.
    trade(player, { take: [{ id: CURRENCY.gold, count: price }], give: totals(rewardList) });
    // The state is read after the draws, so `lucknum` already counts them. `rewardList` keeps one
    // entry for each draw, in the order drawn.
    player.send(Activity.MsgUpdataOptionalRsp, { ...stateOf(player), rewardList });
  }),
);
