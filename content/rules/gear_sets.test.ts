import { expect, test } from 'vitest';
import { Attribute } from './attributes';
import type { ReadTable } from './gear';
import { equipmentSetGains, refineChain, soulSetGains, trigramSetGains } from './gear_sets';

const { HitPoints, Attack, Dodge } = Attribute;

const TABLES: Record<string, object> = {
  equipment: {
    1: {
      quality: 5,
      suit: 7,
      suitattr: [
        [2, HitPoints, 100, 1],
        [4, Attack, 100, 1],
      ],
      refinechainattr: [[10, Dodge, 50, 1]],
    },
    2: {
      quality: 4,
      refinechainattr: [
        [10, Dodge, 10, 1],
        [20, Dodge, 20, 1],
      ],
    },
  },
  soulsuit: {
    1: { count: 2, level: 5, attr: [[HitPoints, 100, 1]] },
    2: { count: 2, level: 10, attr: [[Attack, 9, 1]] },
  },
  trigram: {
    1: {
      itemtype: 3,
      star: 0,
      rank: 3,
      suitattr: [
        [2, Dodge, 80, 1],
        [4, Dodge, 80, 1],
      ],
    },
    2: { itemtype: 3, star: 5, rank: 3, suitattr: [[2, Dodge, 999, 1]] },
  },
};
const read = (name => TABLES[name]) as ReadTable;

test.each([
  ['three of a set reach its first bonus', equipmentSetGains, [{ id: 1 }, { id: 1 }, { id: 1 }], [[HitPoints, 100, 1]]],
  [
    'the least refined of four says which tier it is, the poorest what it gives',
    equipmentSetGains,
    [
      { id: 1, refine: 30 },
      { id: 2, refine: 29 },
      { id: 2, refine: 20 },
      { id: 2, refine: 20 },
    ],
    [[Dodge, 20, 1]],
  ],
  [
    'two souls are ready, one is more',
    soulSetGains,
    [
      { id: 1, lv: 5 },
      { id: 2, lv: 10 },
    ],
    [[HitPoints, 100, 1]],
  ],
  ['the trigram with fewest stars speaks', trigramSetGains, [{ id: 2 }, { id: 1 }], [[Dodge, 80, 1]]],
] as const)('%s', (_what, gainsOf, worn, gains) => {
  expect(gainsOf(read, worn)).toEqual(gains);
});

test.each([
  ['the tier and the one after it', [30, 29, 20, 12], { refine: 12, now: { tier: 10 }, next: { tier: 20 } }],
  ['nothing after the last tier', [30, 30, 30, 30], { refine: 30, now: { tier: 20 }, next: { gains: [] } }],
  ['only what four pieces have reached', [30, 30, 30], { refine: 0, now: { tier: 0, gains: [] }, next: { tier: 10 } }],
  ['nothing without gear', [], { refine: 0, now: { gains: [] }, next: { gains: [] } }],
])('the chain of refining tells %s', (_what, refines, chain) => {
  const worn = refines.map(refine => ({ id: 2, refine }));
  const quality = worn.length === 4 ? 4 : undefined;
  expect(refineChain(read, worn)).toMatchObject({ ...chain, quality });
});
