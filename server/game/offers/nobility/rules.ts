import { ITEM } from '../../../../content/names';
import { nobility as rules } from '../../../../content/rules/activities/nobility';
import { MATERIALS } from '../../../../content/rules/materials';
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
  turns: [
    some(35, MATERIALS.heroes),
    some(35, MATERIALS.gear),
    some(35, MATERIALS.mounts),
    some(35, MATERIALS.souls),
    one(ITEM.insightCoin, 2),
  ],
  besides: {
    ...Object.fromEntries([10, 20, 30, 40].map(level => [level, [[ITEM.recruitOrder, 1]]])),
    25: [[ITEM.legionPacket, 1]],
    50: [
      [ITEM.zhugeLiangToken, 2],
      [ITEM.legionPacket, 1],
    ],
  },
};
const PAID: Track = {
  turns: [
    one(ITEM.recruitOrder, 1),
    some(90, MATERIALS.gear.toReversed()),
    one(ITEM.eliteOrder, 1),
    some(90, MATERIALS.souls.toReversed()),
    one(ITEM.insightCoin, 3),
  ],
  besides: {
    10: [[ITEM.orangeGearChoice, 1]],
    20: [[ITEM.weaponChoice, 1]],
    30: [[ITEM.mountChoice, 1]],
    40: [[ITEM.heroTokenChest, 1]],
    50: [[ITEM.zhugeLiangToken, 5]],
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
  return [...sums].filter(([id]) => ![...MATERIALS.gear, ...MATERIALS.souls].includes(id));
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
