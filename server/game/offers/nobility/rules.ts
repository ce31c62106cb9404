import { nobility as rules } from '../../../../content/rules/activities/nobility';
import { TASKS, type Term } from '../../../../content/rules/nobility';
import type { Rule } from '../../../../content/rules/rule';
import { worth } from '../../../../content/rules/values';

type Things = [id: number, count: number][];

const LEVELS = Array.from({ length: 50 }, (_, place) => place + 1);
/** Experience from one level to the next, and of the last one. */
export const STEP = 100;
export const MOST = STEP * LEVELS.length;

/** Rows of `recharge`: what unlocks the second rewards, and the packs of levels. */
export const UNLOCK = 1441;
export const PACKS = [1442, 1443, 1444];
/** So many of each pack in a month. */
export const PACK_LIMIT = 2;

const [ORDER, ELITE_ORDER, LEGION_PACKET, INSIGHT_COIN, KONGMING] = [1019, 1117, 1202, 1324, 20_103];
const [GEAR_CHOICE, WEAPON_CHOICE, MOUNT_CHOICE, HERO_CHOICE] = [2016, 2017, 2018, 2019];
const HEROES = [1002, 1001, 1144];
const GEAR = [1005, 1007, 1008, 1009];
const WEAPONS = [1010, 1011, 1014, 1015];
const SOULS = [1043, 1027, 1162, 1161];

/** Two of a family, others with each turn. */
const some = (gold: number, family: readonly number[]) => (turn: number) =>
  worth(gold, ...[2 * turn, 2 * turn + 1].map(place => family[place % family.length]));
const one = (id: number, count: number) => (): Things => [[id, count]];

/** What levels bring by turns, and some of them besides. */
interface Track {
  turns: readonly ((turn: number) => Things)[];
  besides: Record<number, Things>;
}

const FREE: Track = {
  turns: [some(35, HEROES), some(35, GEAR), some(35, WEAPONS), some(35, SOULS), one(INSIGHT_COIN, 2)],
  besides: {
    ...Object.fromEntries([10, 20, 30, 40].map(level => [level, [[ORDER, 1]]])),
    25: [[LEGION_PACKET, 1]],
    50: [
      [KONGMING, 2],
      [LEGION_PACKET, 1],
    ],
  },
};
const PAID: Track = {
  turns: [
    one(ORDER, 1),
    some(90, GEAR.toReversed()),
    one(ELITE_ORDER, 1),
    some(90, SOULS.toReversed()),
    one(INSIGHT_COIN, 3),
  ],
  besides: {
    10: [[GEAR_CHOICE, 1]],
    20: [[WEAPON_CHOICE, 1]],
    30: [[MOUNT_CHOICE, 1]],
    40: [[HERO_CHOICE, 1]],
    50: [[KONGMING, 5]],
  },
};

function rewardOf({ turns, besides }: Track, level: number): Things {
  const place = level - 1;
  return [...(besides[level] ?? []), ...turns[place % turns.length](Math.floor(place / turns.length))];
}

/** What is told of the second rewards: all but materials, the best first. */
function prizes(): Things {
  const sums = new Map<number, number>();
  for (const level of LEVELS.toReversed()) {
    for (const [id, count] of rewardOf(PAID, level)) sums.set(id, (sums.get(id) ?? 0) + count);
  }
  return [...sums].filter(([id]) => ![...GEAR, ...SOULS].includes(id));
}

export const RULES: readonly Rule[] = [
  rules.most({ exp: MOST }),
  rules.unlock({ recharge: UNLOCK }, prizes()),
  ...LEVELS.map(level => rules.free({ level, exp: STEP * level }, rewardOf(FREE, level))),
  ...LEVELS.map(level => rules.paid({ level, exp: STEP * level }, rewardOf(PAID, level))),
  ...PACKS.map((recharge, place) => rules.packs[place]({ recharge, limit: PACK_LIMIT })),
  ...TASKS.map(({ term, goal, reward }, place) => rules[term]({ row: place + 1, goal }, reward)),
];

/** Experience that a task brings. */
export const EXPERIENCE: Record<Term, number> = { day: 20, week: 100, month: 200 };
