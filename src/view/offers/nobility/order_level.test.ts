import { expect, it } from 'vitest';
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
