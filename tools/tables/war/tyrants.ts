import { CURRENCY, ITEM } from '../../../content/names';
import { apart, ranked, rankPrizes } from '../../../content/rules/rankings';
import { HOUR } from '../../../content/rules/time';
import { amounts, type Thing } from '../rows';

/** `reward` rows of this file: for a fight, for taking part, then by rank. */
const FIRST_REWARD = 57_400;
const [FIGHT, PART, RANKS] = [FIRST_REWARD, FIRST_REWARD + 1, FIRST_REWARD + 2];

const HOURS = [
  [18 * HOUR, 19 * HOUR],
  [21 * HOUR, 22 * HOUR],
];
/** Hit points for each measure that players have by then. */
const TYRANTS = [
  { name: '华雄', hp: 12_500_000 },
  { name: '吕布', hp: 12_500_000 },
  { name: '董卓', hp: 20_000_000 },
];

export const qxzlboss = TYRANTS.map(({ name, hp }, index) => ({
  hp,
  name,
  nameicon: `name-${index + 1}`,
  bjt: `field-${index + 1}`,
  time: HOURS,
  reward: FIGHT,
}));

/** Three of them come in a month: each pays a third of what a ranking does. */
const prizes = ranked.prize.in(rankPrizes(0)).map(({ first, last, reward = [] }) => ({
  first,
  last,
  things: reward.map(([id, count]): Thing => [id, Math.round(count / TYRANTS.length)]).filter(([, count]) => count),
}));

export const qxzlbossrankrwd = [
  ...prizes.flatMap(({ first, last }, place) =>
    apart(first, last).map(rank => ({ rank: [rank.first, rank.last], reward: RANKS + place })),
  ),
  { reward: PART },
];

export const reward = {
  [FIGHT]: { rewardDefs: amounts([ITEM.awakeningStone, 2]) },
  [PART]: { rewardDefs: amounts([CURRENCY.gold, 20]) },
  ...Object.fromEntries(prizes.map(({ things }, place) => [RANKS + place, { rewardDefs: amounts(...things) }])),
};
