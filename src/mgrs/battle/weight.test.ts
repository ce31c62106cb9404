import { expect, it } from 'vitest';
import { weigh } from './weight';

it('weighs a blow by what it takes of all hit points, by its luck and by its end', () => {
  const blows = [weigh(10, 900, 1000), weigh(100, 800, 1000), weigh(300, 500, 1000), weigh(10, 0, 1000)];
  const recoils = blows.map(({ recoil }) => recoil);
  expect(recoils).toEqual([...new Set(recoils)].sort((a, b) => a - b));
  expect(weigh(10, 900, 1000, true)).toBe(weigh(300, 500, 1000));
});
