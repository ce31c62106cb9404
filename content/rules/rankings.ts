import { monthOf } from './days';

/** Kinds of rules: what a rank brings, and beside it what as many points bring on top. */
export const [RANK, EXTRA] = ['1', '2'];

const GOLD = 1;
/** The tokens of red heroes take turns, from January on. */
const TOKENS = [20104, 20119, 20120, 20121];
const PRIZES = [
  { first: 1, last: 1, tokens: 40, items: { 1019: 20 }, gold: 500 },
  { first: 2, last: 3, tokens: 25, items: { 1019: 12 }, gold: 300 },
  { first: 4, last: 10, tokens: 12, items: { 1019: 8 }, gold: 200 },
  { first: 11, last: 20, tokens: 0, items: { 1019: 6, 1144: 100 }, gold: 100 },
  { first: 21, last: 50, tokens: 0, items: { 1019: 3, 1144: 50 }, gold: 50 },
  { first: 51, last: 100, tokens: 0, items: { 1019: 1, 1144: 30 }, gold: 30 },
  { first: 101, last: 9999, tokens: 0, items: { 1002: 50 }, gold: 20 },
];

/** What the ranking of a season pays that begins on a day, as rules of its activity. */
export function rankPrizes(firstDay: number) {
  const token = TOKENS[(monthOf(firstDay) - 1) % TOKENS.length];
  return PRIZES.map(({ first, last, tokens, items, gold }) => {
    const things = Object.entries(items).map(([id, count]) => [Number(id), count] as const);
    const reward = [[token, tokens] as const, ...things, [GOLD, gold] as const].filter(([, count]) => count);
    return { cond: [RANK, String(first), String(last)], reward };
  });
}
