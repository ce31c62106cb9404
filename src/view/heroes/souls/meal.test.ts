/*
 * Checks the sums behind feeding on a small made-up table: which meal `mealForLevel` puts
 * together, and which level `levelAfter` finds for a number of essences.
 */
import { expect, test } from 'vitest';
import { fakeTables } from '../../../../test/fake_tables';
import { levelAfter, mealForLevel } from './meal';

const SOUL = 1;
const CAP = 4;
// levels of 300 each, the fourth is the highest; who is fed gives 100 more with each level
const levels = [1, 2, 3, 4].map(level => ({
  id: level,
  quality: 5,
  level,
  exp: 100 * level,
  lowexp: 300 * (level - 1),
  highexp: level < 4 ? 300 * level : -1,
}));
fakeTables({
  soul: { [SOUL]: { quality: 5 } },
  soullv: Object.fromEntries(levels.map(row => [row.id, row])),
  item: { 1043: { effectvalue: [100] } },
});

/**
 * It lacks 250 of its 300, so 3 essences of 100 are needed. The spare souls below are worth 200,
 * 100 and 300: with no essences the first two are taken, with one essence the first is enough.
 */
const soul = { id: SOUL, lv: 1, exp: 50 };
const spare = [2, 1, 3].map((lv, place) => ({ uid: place + 1, id: SOUL, lv }));

test.each([
  ['more essences than needed', 9, 3, []],
  ['just as many', 3, 3, []],
  ['too few: souls in their order', 0, 0, [1, 2]],
  ['none after enough', 1, 1, [1]],
])('the next level by %s', (_what, held, essences, uids) => {
  const meal = mealForLevel(soul, spare, held);
  expect([meal.essences, meal.souls.map(({ uid }) => uid)]).toEqual([essences, uids]);
});

// 2 essences make 250, still within the first level; 6 make 650, in the third; 99 run past the
// table and stop at `CAP`.
test.each([
  [2, undefined],
  [3, 2],
  [6, 3],
  [99, 4],
])('%i essences lead to level %s', (essences, level) => {
  expect(levelAfter(soul, { souls: [], essences }, CAP)).toBe(level);
});
