import { CURRENCY, ITEM } from '../../../content/names';
import { bounty, tidy } from '../../../content/rules/economy';
import { worth } from '../../../content/rules/values';
import { passStage } from '../../../content/rules/walls';
import type { Band, Rewards } from '../../../content/tables/forms';
import { amounts, span, type Thing } from '../rows';

/** By the ids that tables name. */
const rewards: Record<number, { rewardDefs: Rewards }> = {};

function named(id: number, ...things: Thing[]): number {
  rewards[id] = { rewardDefs: amounts(...things) };
  return id;
}

// ---- the ladder by points

const STARS = 5;
const TIERS = [
  { name: '新卒', gold: 10, coins: 15, win: 15 },
  { name: '锐士', gold: 12, coins: 30, win: 20 },
  { name: '骁骑', gold: 15, coins: 45, win: 25 },
  { name: '虎贲', gold: 18, coins: 70, win: 30 },
  { name: '龙骧', gold: 22, coins: 100, win: 35 },
  { name: '无双', gold: 26, coins: 130, win: 40 },
  { name: '王者', gold: 30, coins: 160, win: 45 },
];
const KINGS = [
  { gold: 60, coins: 250, tickets: 3 },
  { gold: 50, coins: 220, tickets: 2 },
  { gold: 40, coins: 190, tickets: 1 },
];
const LAST_TIER = TIERS.length - 1;

/** Coins that so many minutes of the march bring to who usually stands in a tier. */
const march = (tier: number, minutes: number): Thing => [CURRENCY.coin, tidy(minutes * 25 * (50 * tier + 25) ** 1.2)];

export const dan = TIERS.map(({ name, win }, tier) => ({
  name,
  star: tier === LAST_TIER ? 50 : STARS,
  starpoint: 100,
  winRewId: named(20_101 + tier, [CURRENCY.ladderCoin, win], march(tier, 10)),
}));

export const danrankrew = TIERS.map(({ name, gold, coins }, tier) => ({
  name,
  rewId: named(20_111 + tier, [CURRENCY.gold, gold], [CURRENCY.ladderCoin, coins], march(tier, 60)),
  kingrwd: tier === LAST_TIER ? KINGS.map(kingReward) : undefined,
}));

function kingReward({ gold, coins, tickets }: (typeof KINGS)[number], place: number): number {
  return named(20_121 + place, [CURRENCY.gold, gold], [CURRENCY.ladderCoin, coins], [ITEM.recruitOrder, tickets]);
}

// ---- the arena by places

const BANDS: [band: Band, honour: number, gold: number][] = [
  [[1, 1], 900, 50],
  [[2, 2], 800, 45],
  [[3, 3], 700, 40],
  [[4, 10], 600, 35],
  [[11, 20], 500, 30],
  [[21, 50], 450, 25],
  [[51, 100], 360, 20],
  [[101, 200], 240, 15],
  [[201, -1], 150, 10],
];
const WINS: [band: Band, honour: number][] = [
  [[1, 10], 180],
  [[11, 60], 135],
  [[61, 100], 108],
  [[101, 200], 72],
  [[201, -1], 45],
];

export const arearank = BANDS.map(([rank, honour, gold], place) => ({
  rank,
  reward: named(20_201 + place, [CURRENCY.gold, gold], [CURRENCY.honour, honour]),
}));

export const rankpres = WINS.map(([ranklimit, honour], place) => ({
  ranklimit,
  winreward: named(20_221 + place, [CURRENCY.honour, honour]),
}));

// ---- passes, and the posts of those who guard them

const LAST_STAGE = 400;
const PASSES = span(1, (LAST_STAGE - passStage(0)) / 2);
const [POST, MILESTONE] = [5, 10];
/** Gold that the first victory at a place is worth, and a day on guard, before the bounty. */
const [FIRST_VICTORY, GUARD] = [20, 15];
/** What a pass brings, in turn. */
const DROPS = [
  [ITEM.martialNotes],
  [ITEM.rankPill],
  [ITEM.refiningStone],
  [ITEM.jadeSand],
  [CURRENCY.gold, ITEM.quenchingOil],
];

export const risepass = PASSES.map(id => {
  const drop = worth(FIRST_VICTORY * bounty(passStage(id)), ...DROPS[(id - 1) % DROPS.length]);
  const ticket: Thing[] = id % MILESTONE ? [] : [[ITEM.recruitOrder, 1]];
  return { id, showdrop: amounts(...drop, ...ticket) };
});

export const ownrise = PASSES.filter(id => id % POST === 0).map(level => ({
  level,
  reward: named(20_300 + level, ...worth(GUARD * bounty(passStage(level)), CURRENCY.gold, ITEM.rankPill)),
}));

export const reward = rewards;
