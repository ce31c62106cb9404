import { expect, test } from 'vitest';
import { Attribute, attributesOf, type Gains, UNTRAINED } from './attributes';

const { HitPoints, HitPointsUp, Attack, Crit } = Attribute;
const CARD = {
  baseattr: [
    [HitPoints, 1000],
    [Attack, 100],
  ],
  lvupattr: [[HitPoints, 50]],
  starattr: [[Attack, 500, 1]],
  lvextra: [10, 20, 30].map(lv => [lv, HitPoints, 1000, 1]),
  studyextra: [5, 10].map(step => [step, Attack, step * 100, 1]),
} as Parameters<typeof attributesOf>[0];

test.each([
  ['new', UNTRAINED, 1000, 100],
  ['levels add up, and so do their bonuses', { ...UNTRAINED, lv: 25 }, (1000 + 24 * 50) * 1.2, 100],
  ['stars and the last bonus of study raise by percent', { ...UNTRAINED, star: 5, study: 12 }, 1000, 100 * 1.35],
])('attributes of a hero: %s', (_, growth, hitPoints, attack) => {
  const values = attributesOf(CARD, growth);
  expect([values[HitPoints], values[Attack]]).toEqual([expect.closeTo(hitPoints), expect.closeTo(attack)]);
});

test('what a hero is given grows with all percentages together', () => {
  const gains: Gains = [
    [HitPoints, 500],
    [HitPoints, 1000, 1],
    [HitPointsUp, 1000],
    [Crit, 300, 1],
  ];
  const values = attributesOf(CARD, { ...UNTRAINED, lv: 10 }, gains);
  expect(values).toEqual({ [HitPoints]: expect.closeTo((1000 + 9 * 50 + 500) * 1.3), [Attack]: 100, [Crit]: 300 });
});
