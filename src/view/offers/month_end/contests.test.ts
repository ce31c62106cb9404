/*
 * Checks who is told the sums of a ranking, and how a button finds its contest.
 */
import { expect, it } from 'vitest';
import { ACTIVITY, BUTTON } from '../../../../content/names';
import { fakeTables } from '../../../../test/fake_tables';
import { contestOf, spentBy } from './contests';

it('only neighbours in the ranking are told how much somebody has spent', () => {
  // Keeps the ranks whose sum is shown. An own rank of 0 means not on the list, so none is left.
  const told = (own: number) => [1, 2, 3, 4, 5, 6, 7].filter(rank => spentBy({ rankValue: [80] }, rank, own) === '80');
  expect([told(5), told(1), told(0)]).toEqual([[4, 5, 6], [1, 2], []]);
});

it('each festival leads to the same contest by a button of its own', () => {
  // Button 1154 has no contest under its own id, so the first activity of its row decides.
  fakeTables({ buttonsort: { 1154: { id: 1154, activityId: [ACTIVITY.festivalSpenders] } } });
  expect([1154, BUTTON.monthSpenders].map(id => contestOf(id)?.rankId)).toEqual([109, 108]);
});
