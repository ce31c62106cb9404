import { expect, test } from 'vitest';
import { ITEM } from '../../content/names';
import { bounty } from '../../content/rules/economy';
import { roadAt } from '../../content/rules/road';
import { tracks } from '../../content/rules/tracks';
import { loadFeatures } from '../../server/game/features';
import { ERRANDS } from './errands';
import { eventErrands } from './events';
import { useOf } from './materials';

await loadFeatures();

/** A free player for whom everything is open that is raised by steps, but who has no gold hero yet. */
const reached = { ...roadAt(60), day: 60, hall: 10 };
const income = [...ERRANDS, ...eventErrands].flatMap(({ brings }) => brings(reached));

test('what a day brings fits the prices of what it raises', () => {
  // advisers are refined for luck, as often as somebody likes
  const { counsellor: _, ...bySteps } = tracks;
  const strange = Object.entries(bySteps).filter(([, track]) => {
    const pieces = income
      .filter(({ id }) => useOf(id)?.track === track)
      .map(({ id, count }) => count * useOf(id)!.pieces);
    const days = pieces.reduce((sum, each) => sum + each, 0) / bounty(reached.stage) / track.daily;
    return days < 0.6 || days > 1.8;
  });
  expect(strange.map(([name]) => name)).toEqual([]);
});

test('what awakens gold heroes comes when there is one', () => {
  expect(income.filter(({ id }) => id === ITEM.awakeningStone)).toEqual([]);
});
