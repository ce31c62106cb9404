import { ITEM } from '../../../content/names';
import { ARREST_HP, GIANT_BAR, GIANTS_FROM } from '../../../content/rules/bosses';
import { bounty, tidy } from '../../../content/rules/economy';
import { roadAt, roadTo } from '../../../content/rules/road';
import { placesText } from '../../../content/rules/terms';
import { HOUR } from '../../../content/rules/time';
import { countFor } from '../../../content/rules/values';
import type { Rewards } from '../../../content/tables/forms';
import { heroesOf, tokenOf } from '../goods';
import { amounts, span, type Thing } from '../rows';

const LEVELS = 20;
const HIGHEST = 200;
const RED = 6;
/** Who hits the strongest outlaws hardest finds the plan of a sword that nobody sells. */
const WITH_SECRET = 4;
/** A token of the first red hero: a piece of it every other day. */
const TOKEN = tokenOf(heroesOf(RED)[0]);

const ARRESTS = [
  { name: '黑山贼王', quality: 3, pic: 'bandit' },
  { name: '太行妖道', quality: 3, pic: 'sorcerer' },
  { name: '白额虎王', quality: 4, pic: 'tiger' },
  { name: '三首巨蟒', quality: 4, pic: 'snake' },
  { name: '鬼面魔将', quality: 4, pic: 'general' },
  { name: '青州贼王', quality: 5, pic: 'bandit' },
  { name: '琅琊妖道', quality: 5, pic: 'sorcerer' },
  { name: '赤睛虎王', quality: 5, pic: 'tiger' },
  { name: '九幽巨蟒', quality: 6, pic: 'snake' },
  { name: '修罗魔将', quality: 6, pic: 'general' },
];
/** `robotpool` rows by what they look like. */
const FIGURES: Record<string, number> = {
  bandit: 20_101,
  sorcerer: 20_102,
  tiger: 20_103,
  general: 20_104,
  snake: 20_105,
};

/** `reward` rows of this file. */
const FIRST_REWARD = 51_000;
/** Of each boss: for an attack, then by rank. */
const REWARDS = 10;
const rewardId = (boss: number, place = 0) => FIRST_REWARD + REWARDS * boss + place;
const FIRST_GIANT = 50;

/** Ranks that are paid alike, and what they get in gold at stage 0. */
const ARREST_RANKS = [
  { rank: [1, 1], value: 40 },
  { rank: [2, 3], value: 25 },
  { rank: [4, 10], value: 15 },
  { rank: [11, 999], value: 8 },
] as const;

/** On this day a free player has the first hero who can awaken. */
const FIRST_GOLD_HERO = 120;

/** For an attack: outlaws bring what awakens heroes to who has such a one, all others jade of the same worth. */
const stones = (stage: number) => amounts([ITEM.awakeningStone, tidy(bounty(stage) / 2)]);
const jades = (stage: number) => amounts([ITEM.starJade, tidy((bounty(stage) * 5) / 3)]);

const bosses = ARRESTS.map(({ name, quality, pic }, index) => {
  const [id, from] = [index + 1, Math.max(1, LEVELS * index)];
  const to = index + 1 < ARRESTS.length ? LEVELS * (index + 1) - 1 : HIGHEST;
  const { measures, stage } = roadTo((from + to) / 2);
  const attack = (to < roadAt(FIRST_GOLD_HERO).level ? jades : stones)(stage);
  const secret: Thing[] = id > ARRESTS.length - WITH_SECRET ? [[ITEM.qilinSwordPlan, 1]] : [];
  const ranks = ARREST_RANKS.map(({ value }, place) =>
    amounts([ITEM.darkIron, countFor(value * bounty(stage), ITEM.darkIron)], ...(place ? [] : secret)),
  );
  const row = {
    id,
    name,
    quality,
    lvlimit: [from, to],
    hp: tidy(ARREST_HP * measures),
    reward: rewardId(id),
    rwdname: [...things(attack), ...things(ranks[0])],
    pic,
    robotid: FIGURES[pic],
  };
  return { row, rewards: [attack, ...ranks] };
});

function things(rewards: Rewards) {
  return (rewards as { value: string }[]).map(({ value }) => {
    const [id, count] = value.split(':').map(Number);
    return { id, count };
  });
}

export const worldboss = bosses.map(({ row }) => row);

export const bossrankrwd = bosses.flatMap(({ row }) =>
  ARREST_RANKS.map(({ rank }, place) => ({
    bossid: row.id,
    rank,
    name: placesText(rank[0], rank[1]),
    reward: rewardId(row.id, place + 1),
  })),
);

/** Nobody comes to a giant earlier. */
const FIRST_DAY = 3;
const HOURS = [
  [12 * HOUR, 14 * HOUR],
  [19 * HOUR, 21 * HOUR],
];

export const dzboss = GIANTS_FROM.map((day, giant) => ({
  time: HOURS,
  name: '南蛮巨象',
  reward: rewardId(FIRST_GIANT + giant),
  oncehp: tidy(GIANT_BAR * roadAt(Math.max(FIRST_DAY, day)).measures),
  num: 50,
}));

const GIANT_RANKS: { rank: [number, number]; things: Thing[] }[] = [
  {
    rank: [1, 1],
    things: [
      [TOKEN, 3],
      [ITEM.starJade, 33],
    ],
  },
  {
    rank: [2, 3],
    things: [
      [TOKEN, 2],
      [ITEM.starJade, 27],
    ],
  },
  {
    rank: [4, 10],
    things: [
      [TOKEN, 1],
      [ITEM.starJade, 20],
    ],
  },
  {
    rank: [11, 50],
    things: [
      [TOKEN, 1],
      [ITEM.starJade, 13],
    ],
  },
  { rank: [51, 999], things: [[ITEM.starJade, 10]] },
];
const GIANT_RANK = FIRST_GIANT + GIANTS_FROM.length;

export const dzbossrankrwd = GIANT_RANKS.map(({ rank }, place) => ({ rank, reward: rewardId(GIANT_RANK, place) }));

/** Each makes the player's blows a tenth stronger. */
export const inspire = span(1, 10).map(level => ({ costgold: 10 * level, addnum: 10 * level }));

export const reward = Object.fromEntries([
  ...bosses.flatMap(({ row, rewards }) =>
    rewards.map((rewardDefs, place) => [rewardId(row.id, place), { rewardDefs }]),
  ),
  ...dzboss.map(({ reward }, giant) => {
    const { stage } = roadAt(Math.max(FIRST_DAY, GIANTS_FROM[giant]));
    return [reward, { rewardDefs: jades(stage) }];
  }),
  ...GIANT_RANKS.map(({ things }, place) => [rewardId(GIANT_RANK, place), { rewardDefs: amounts(...things) }]),
]);
