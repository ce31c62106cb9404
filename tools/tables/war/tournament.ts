import { CURRENCY, ITEM } from '../../../content/names';
import { placesText } from '../../../content/rules/terms';
import type { Band } from '../../../content/tables/forms';
import { amounts, rewardsFrom, type Thing } from '../rows';

const GROUPS = ['天组', '地组', '人组'];

const rewards = rewardsFrom(55_000);

// ---- what each stage brings by place

const place = (rank: Band, coins: number, ...tickets: Thing[]) => ({
  group: 1,
  rank,
  name: placesText(...rank),
  reward: rewards.add([CURRENCY.ladderCoin, coins], ...tickets),
});

export const firstrwd = [
  place([1, 1], 240, [ITEM.recruitOrder, 1]),
  place([2, 8], 220),
  place([9, 48], 200),
  place([49, 100], 180),
  place([101, 200], 150),
  place([201, -1], 120),
];

export const secrwd = [
  place([1, 3], 150, [ITEM.guessTicket, 2]),
  place([4, 16], 100, [ITEM.guessTicket, 1]),
  place([17, 48], 60),
];

/** Coins by group, and draw tickets. */
const FINAL: [name: string, rank: Band, coins: number[], tickets: number[]][] = [
  ['冠军', [1, 1], [300, 240, 180], [3, 2, 1]],
  ['亚军', [2, 2], [240, 190, 140], [2, 1, 1]],
  ['四强', [3, 4], [180, 140, 110], []],
  ['八强', [5, 8], [120, 100, 70], []],
  ['十六强', [9, 16], [80, 60, 50], []],
];

export const finalrwd = GROUPS.flatMap((_, group) =>
  FINAL.map(([name, rank, coins, tickets]) => {
    const drawTickets: Thing[] = tickets[group] ? [[ITEM.recruitOrder, tickets[group]]] : [];
    return { group: group + 1, rank, name, reward: rewards.add([CURRENCY.ladderCoin, coins[group]], ...drawTickets) };
  }),
);

// ---- guesses

/** A match takes two or three battles. */
const BATTLES: Band[] = [
  [2, 2],
  [3, 3],
];
const [LENGTH, WINNER] = [1, 2];

export const partyguess = [
  ...GROUPS.map((group, place) => ({
    id: place + 1,
    guesstype: LENGTH,
    group: place + 1,
    question: `${group}决赛共战几场？`,
    opion: BATTLES,
    consumes: amounts([ITEM.guessTicket, place + 1]),
    winrwd: rewards.add([CURRENCY.ladderCoin, 35 * (place + 1)]),
  })),
  ...GROUPS.map((group, place) => ({
    id: GROUPS.length + place + 1,
    guesstype: WINNER,
    group: place + 1,
    question: `谁是${group}魁首？`,
    consumes: amounts([ITEM.guessTicket, 2]),
    winrwd: rewards.add([CURRENCY.ladderCoin, 150]),
  })),
];

export const reward = rewards.rows;
