/*
 * Checks which ships are shown in each phase, which of them may be challenged, and how ranks are
 * written on sails. Each row of the table gives phase, own rank, the ranks shown and those open to
 * a challenge.
 */
import { expect, it } from 'vitest';
import type { Common } from '../../../../content/made/messages';
import { fleetOf, mayChallenge } from './fleet';
import { rankDigits } from './hegemony_unit';

const [MATCHES, CHALLENGES, REST] = [1, 2, 3];
/**
 * Empty entries are enough, as fleetOf takes each rank from the place in the list.
 */
const all = Array.from({ length: 30 }, () => ({}) as Common.RankEntry);
/**
 * Both ends are included: span(5, 9) gives 5 to 9.
 */
const span = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, index) => first + index);

it.each([
  ['the first five by day', MATCHES, 10, span(1, 5), []],
  ['those just before the player', CHALLENGES, 10, span(5, 9), span(5, 9)],
  ['the last who sees them', CHALLENGES, 19, span(14, 18), span(14, 18)],
  ['more behind who stands high', CHALLENGES, 3, span(1, 5), [1, 2]],
  ['nobody before the first', CHALLENGES, 1, span(1, 5), []],
  ['all twenty for the twentieth', CHALLENGES, 20, span(1, 20), span(1, 19)],
  ['the same without a challenge behind him', CHALLENGES, 21, span(1, 20), []],
  ['and for who has not fought', CHALLENGES, 0, span(1, 20), []],
  ['empty ships at night', REST, 3, Array(5).fill(undefined), []],
])('shows %s', (_, phase, own, shown, challenged) => {
  const ranks = fleetOf(phase, all, own).map(entry => entry?.rank);
  // For own rank 10 the window starts at index 10 - 1 - 5 = 4, which is rank 5; for rank 3 it
  // would be negative and is held at 0.
  expect(ranks).toEqual(shown);
  expect(ranks.filter(rank => mayChallenge(phase, own, rank))).toEqual(challenged);
});

it('counts on sails as people do', () => {
  // 0 stands for the ten: 12 is ten and two, '02', and 21 is two, ten and one, '201'.
  expect([1, 9, 10, 12, 20, 21].map(rankDigits)).toEqual(['1', '9', '0', '02', '20', '201']);
});
