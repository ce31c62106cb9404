import { expect, it } from 'vitest';
import { endOf } from './actGeneral_unit';
import { orderLevel } from './order_level';

const rules = [
  ['5', '450'],
  ['7', '1', '100'],
  ['7', '2', '250'],
  ['7', '3', '450'],
].map((cond, place) => ({ cond, key: place + 1 }));

it.each([
  [0, 0, '0/100'],
  [100, 1, '0/150'],
  [120, 1, '20/150'],
  [449, 2, '199/200'],
  [450, 3, 'MAX'],
  [900, 3, 'MAX'],
])('%i of experience make level %i', (experience, level, progress) => {
  const found = orderLevel(experience, rules as never);
  expect(found.level).toBe(level);
  expect(found.isMost ? 'MAX' : `${found.done}/${found.needed}`).toBe(progress);
});

it('is nothing before the rules have come', () => {
  expect(orderLevel(300)).toMatchObject({ level: 0, isMost: false });
});

it.each<[free: number | undefined, paid: number, isBuy: number, end: string]>([
  [0, 0, 1, 'waiting'],
  [1, 0, 0, 'ready'],
  [2, 1, 0, 'locked'],
  [2, 1, 1, 'ready'],
  [2, 2, 1, 'got'],
  [undefined, 0, 1, 'waiting'],
  [undefined, 1, 0, 'locked'],
  [undefined, 1, 1, 'ready'],
])('a level whose rewards are in the states %s and %i, with %i for paid, is %s', (free, paid, isBuy, end) => {
  const reward = (status: number) => ({ lv: 1, key: 1, status });
  expect(endOf({ rwdData: free === undefined ? free : reward(free), buyData: reward(paid), isBuy })).toBe(end);
});
