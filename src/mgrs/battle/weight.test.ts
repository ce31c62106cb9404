import { expect, it } from 'vitest';
import { weigh } from './weight';

it('weighs a blow by what it takes of all hit points, by its luck and by its end', () => {
  const sizes = [weigh(10, 900, 1000), weigh(100, 800, 1000), weigh(300, 500, 1000), weigh(10, 0, 1000)].map(
    ({ recoil }) => recoil,
  );
  expect(sizes).toEqual([...new Set(sizes)].sort((a, b) => a - b));
  expect(weigh(10, 900, 1000, true)).toBe(weigh(300, 500, 1000));
});
