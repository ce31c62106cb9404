import { expect, it } from 'vitest';
import { gap, list, type Rule, ruleKind, several } from './rule';

it.each([
  ['a kind', ruleKind(5, { draws: Number }), { draws: 10 }, ['5', '10']],
  ['none', ruleKind(undefined, { day: Number, name: String }), { day: 2, name: '茶' }, ['2', '茶']],
  ['a gap', ruleKind('', { none: gap, price: Number }), { price: 6 }, ['', '', '6']],
  ['a list', ruleKind(1, { floor: Number, ids: list }), { floor: 3, ids: [7, 8] }, ['1', '3', '7', '8']],
  [
    'several things',
    ruleKind(1, { floor: Number, things: several({ id: Number, none: gap, count: Number }) }),
    {
      floor: 3,
      things: [
        { id: 7, count: 1 },
        { id: 8, count: 2 },
      ],
    },
    ['1', '3', '7', '', '1', '8', '', '2'],
  ],
])('a rule with %s travels and comes back', (_what, kind, values, cond) => {
  const make = kind as (values: object) => Rule;
  expect(make(values).cond).toEqual(cond);
  expect(kind.read({ cond })).toEqual(values);
});

it('rules are found by their kind, with their places', () => {
  const [price, milestone] = [ruleKind(1, { gold: Number }), ruleKind(5, { draws: Number })];
  const rules = [price({ gold: 60 }), milestone({ draws: 10 }, [[1, 5]])];
  expect(milestone.in(rules)).toEqual([{ key: 2, draws: 10, reward: [[1, 5]] }]);
});
