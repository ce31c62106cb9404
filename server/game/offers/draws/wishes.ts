import type { Activity as Messages } from '../../../../content/made/messages';
import { ACTIVITY, BUTTON } from '../../../../content/names';
import { wishes as rules } from '../../../../content/rules/activities/wishes';
import { season } from '../../../world/calendar';
import { part } from '../../../world/roles';
import { answer } from '../../answers';
import { GOLD } from '../../goods/purse';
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
  { chance: 1, sets: [[[20121, 24]], [[31601, 1]], [[34602, 1]], [[36601, 1]]] },
  {
    chance: 4,
    sets: [
      [
        [1117, 3],
        [1019, 4],
      ],
      [
        [2016, 1],
        [1006, 40],
      ],
      [
        [2017, 1],
        [2018, 1],
      ],
      [
        [36501, 1],
        [1162, 40],
      ],
    ],
  },
  {
    chance: 15,
    sets: [
      [
        [1117, 1],
        [1144, 50],
        [1003, 30],
      ],
      [
        [1006, 15],
        [1007, 50],
        [1005, 150],
      ],
      [
        [1013, 50],
        [1017, 50],
        [1011, 75],
      ],
      [
        [1162, 15],
        [1027, 30],
        [1161, 30],
      ],
    ],
  },
  {
    chance: 80,
    sets: [
      [
        [1002, 45],
        [1001, 45],
        [1144, 15],
        [1003, 9],
      ],
      [
        [1005, 45],
        [1007, 15],
        [1008, 45],
        [1009, 45],
      ],
      [
        [1010, 45],
        [1012, 45],
        [1014, 45],
        [1016, 45],
      ],
      [
        [1043, 45],
        [1027, 9],
        [1161, 9],
        [1162, 5],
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
      existing(GRADES[quality - 1]?.sets[type - 1]);
      chosenSets(player.role)[quality - 1] = type;
    }
    tell(player);
  }),
);

answer(
  Activity.MsgDrawOptionalRwdReq,
  whileRuns(ACTIVITY.wishes, BUTTON.wishes, (player, { times = 0 }) => {
    const price = existing(PRICES[times]);
    const sets = chosenSets(player.role);
    const grades = GRADES.map(({ chance, sets: all }, grade) => ({
      chance,
      prizes: all[sets[grade] - 1],
      sure: grade ? undefined : SURE,
    }));
    const rewardList = Array.from({ length: times }, () => {
      const [id, count] = draw(player, grades);
      return { id, count };
    });
    trade(player, { take: [{ id: GOLD, count: price }], give: totals(rewardList) });
    player.send(Activity.MsgUpdataOptionalRsp, { ...stateOf(player), rewardList });
  }),
);
