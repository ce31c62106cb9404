/*
 * Checks the order and names of the matches and the pace at which they are shown. `groupOf` lists
 * players by how well they came out.
 */
import { expect, test } from 'vitest';
import { matchesOf, shownMatches } from './matches';

/** Who came out so is known by the seed; every battle by that of the loser. */
const groupOf = (...seeds: number[]) =>
  seeds.map((pos, place) => ({ roleId: pos, name: `${pos}`, lv: 1, pos, hisData: [place ? pos : seeds[1]] }));

test('every match leads the winner on', () => {
  // Sixteen players make 8 + 4 + 2 + 1 = 15 matches.
  const full = matchesOf(groupOf(1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16));
  expect(full).toHaveLength(15);
  expect(full[0]).toEqual({ name: '8_1', way: '16_1', records: [16] });
  expect(full.find(({ records }) => records[0] === 5)).toEqual({ name: '4_2', way: '8_3', records: [5] });
  expect(full.at(-1)).toEqual({ name: '1_1', way: '2_1', records: [2] });
});

test('whoever has no opponent goes on without a battle', () => {
  // Seeds 1, 2 and 3 each have a first match to themselves. Index 4 is therefore the second entry
  // of the next round, and it is 4_3 because nobody stood in 4_2.
  const [first, , , , last] = matchesOf(groupOf(2, 1, 3));
  expect(first).toEqual({ name: '8_1', way: '16_1', records: [] });
  expect(last).toMatchObject({ name: '4_3', records: [] });
});

test.each([
  [65, 0, 0],
  [66, 0, 1],
  [98, 0, 1],
  [99, 0, 2],
  [99, 16, 0],
  [66 + 33 * 16, 16, 1],
])('%i seconds after the beginning, with %i players in groups before, %i matches are shown', (...each) => {
  // For 99 seconds and nobody before: 99 / 33 - 1 = 2. Sixteen players before take 528 seconds
  // off, which leaves less than nothing and gives 0.
  const [seconds, before, shown] = each;
  expect(shownMatches(seconds, before)).toBe(shown);
});
