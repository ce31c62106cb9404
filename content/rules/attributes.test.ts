import { expect, test } from 'vitest';
import { Attribute, attributesOf } from './attributes';

const { HitPoints, Attack } = Attribute;
const NEW = { lv: 1, rank: 0, star: 0, study: 0, awaken: 0 };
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
  ['new', NEW, 1000, 100],
  ['levels add up, and so do their bonuses', { ...NEW, lv: 25 }, (1000 + 24 * 50) * 1.2, 100],
  ['stars and the last bonus of study raise by percent', { ...NEW, star: 5, study: 12 }, 1000, 100 * 1.35],
])('attributes of a hero: %s', (_, growth, hitPoints, attack) => {
  const values = attributesOf(CARD, growth);
  expect([values[HitPoints], values[Attack]]).toEqual([expect.closeTo(hitPoints), expect.closeTo(attack)]);
});
