import { expect, test } from 'vitest';
import { rankPrice, starPrice, stepPrice, strengthenPrice, studyPrice, tracks } from './tracks';

test.each<[keyof typeof tracks, number, number, number]>([
  ['equiprefine', 3, 73, 167],
  ['equipirri', 2, 36, 83],
  ['specialtylv', 3, 73, 167],
  ['weaponadvance', 12, 192, 6140],
  ['weaponraise', 1, 58, 133],
  ['trigram', 1, 5, 77],
  ['front', 55, 2610, 6000],
  ['corps', 5, 290, 667],
])('%s costs %i to begin with, then %i, in the end %i', (name, first, middle, last) => {
  const track = tracks[name];
  const steps = [1, Math.ceil(track.cap / 2), track.cap];
  expect(steps.map(step => stepPrice(track, step))).toEqual([first, middle, last]);
});

test.each([
  ['a rank', rankPrice, { 1: 8, 8: 84, 15: 889 }],
  ['a star', starPrice, { 1: 10, 5: 130, 10: 3230 }],
  ['study', studyPrice, { 1: 4, 25: 190, 50: 437 }],
  ['strengthening', strengthenPrice, { 1: 60, 100: 1_010_000, 200: 16_000_000 }],
])('%s has a rule of its own', (_, price, prices) => {
  expect(Object.fromEntries(Object.keys(prices).map(step => [step, price(Number(step))]))).toEqual(prices);
});
