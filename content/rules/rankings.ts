import { CURRENCY, ITEM } from '../names';
import { monthOf } from './days';
import { type Rule, ruleKind } from './rule';

/** What ranks bring, from the first to the last of them, and beside each what so many points bring on top. */
export const ranked = {
  prize: ruleKind(1, { first: Number, last: Number }),
  extra: ruleKind(2, { points: Number }),
};

/** The tokens of red heroes take turns, from January on. */
const TOKENS = [ITEM.guanYuToken, ITEM.liuBeiToken, ITEM.caoCaoToken, ITEM.zhouYuToken];
const PRIZES = [
  { first: 1, last: 1, tokens: 40, orders: 20, gold: 500 },
  { first: 2, last: 3, tokens: 25, orders: 12, gold: 300 },
  { first: 4, last: 10, tokens: 12, orders: 8, gold: 200 },
  { first: 11, last: 20, orders: 6, jades: 100, gold: 100 },
  { first: 21, last: 50, orders: 3, jades: 50, gold: 50 },
  { first: 51, last: 100, orders: 1, jades: 30, gold: 30 },
  { first: 101, last: 9999, pills: 50, gold: 20 },
];

/** All but those of which there are none. */
export const things = (all: readonly (readonly [id: number, count: number])[]) => all.filter(([, count]) => count);

/** What the ranking of a season pays that begins on a day, as rules of its activity. */
export function rankPrizes(firstDay: number): Rule[] {
  const token = TOKENS[(monthOf(firstDay) - 1) % TOKENS.length];
  return PRIZES.map(({ first, last, tokens = 0, orders = 0, jades = 0, pills = 0, gold }) =>
    ranked.prize(
      { first, last },
      things([
        [token, tokens],
        [ITEM.recruitOrder, orders],
        [ITEM.starJade, jades],
        [ITEM.rankPill, pills],
        [CURRENCY.gold, gold],
      ]),
    ),
  );
}

const MEDALS = 3;
/** The same ranks, but nobody of the first three shares a prize: their places are seen. */
export const apart = (first: number, last: number): { first: number; last: number }[] =>
  last > MEDALS
    ? [{ first, last }]
    : Array.from({ length: last - first + 1 }, (_, place) => ({ first: first + place, last: first + place }));

/** The same where gold that is spent decides: whoever is far enough in front gets so many royal orders on top. */
export const spenderPrizes = (firstDay: number) => [
  ...rankPrizes(firstDay),
  ...[5000, 3000, 2000].map((points, place) => ranked.extra({ points }, [[ITEM.royalOrder, 3 - place]])),
];
