import { expect, test } from 'vitest';
import { rankPrice, starPrice, stepPrice, strengthenPrice, studyPrice, tracks } from './tracks';

test.each<[keyof typeof tracks, number, number, number]>([
  ['equiprefine', 66, 436, 882],
  ['equipirri', 22, 145, 294],
  ['specialtylv', 44, 292, 751],
  ['weaponadvance', 12, 192, 6140],
  ['weaponraise', 13, 218, 528],
  ['trigram', 1, 5, 77],
  ['front', 860, 11500, 28200],
  ['corps', 77, 1310, 3170],
])('%s costs %i to begin with, then %i, in the end %i', (name, first, middle, last) => {
  const track = tracks[name];
  const steps = [1, Math.ceil(track.cap / 2), track.cap];
  expect(steps.map(step => stepPrice(track, step))).toEqual([first, middle, last]);
});

test.each([
  ['a rank', rankPrice, { 1: 8, 8: 84, 15: 889 }],
  ['a star', starPrice, { 1: 10, 5: 130, 10: 3230 }],
  ['study', studyPrice, { 1: 4, 25: 190, 50: 437 }],
  ['strengthening', strengthenPrice, { 1: 7000, 5: 13200000, 10: 261000000 }],
])('%s has a rule of its own', (_, price, prices) => {
  expect(Object.fromEntries(Object.keys(prices).map(step => [step, price(Number(step))]))).toEqual(prices);
});
