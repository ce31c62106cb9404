/*
 * Checks how experience becomes an order level with its progress, and how the states of a free and
 * a paid reward decide the end of a row. The rules are read through a fake `DataMgr` from the
 * shared `data`, which is filled anew before each test.
 */
import { beforeEach, expect, it } from 'vitest';
import { nobility } from '../../../../content/rules/activities/nobility';
import { fakeKivra } from '../../../../test/fake_kivra';
import { type ActivityConfig, readConfigs } from '../../../mgrs/data/active/activity_configs';
import { endOf } from './actGeneral_unit';
import { orderLevel } from './order_level';

let data: ActivityConfig[] | undefined;

beforeEach(() => {
  data = readConfigs([
    nobility.most({ exp: 450 }),
    ...[100, 250, 450].map((exp, place) => nobility.free({ level: place + 1, exp })),
  ]);
  // `data` is looked up at each call, so a test that clears it later is seen by the fake as well.
  fakeKivra({ DataMgr: { getDataInst: () => ({ getActCacheCfgsById: () => ({ data }) }) } });
});

// With the steps 100, 250 and 450, an experience of 120 is past the first: level 1, with 120 - 100
// = 20 done of 250 - 100 = 150.
it.each([
  [0, 0, '0/100'],
  [100, 1, '0/150'],
  [120, 1, '20/150'],
  [449, 2, '199/200'],
  [450, 3, 'MAX'],
  [900, 3, 'MAX'],
])('%i of experience make level %i', (experience, level, progress) => {
  const found = orderLevel(experience);
  expect(found.level).toBe(level);
  expect(found.isMost ? 'MAX' : `${found.done}/${found.needed}`).toBe(progress);
});

it('is nothing before the rules have come', () => {
  // Without rules `most` falls back to 0, yet no level matches it, so 300 must not pass for the
  // most.
  data = undefined;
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
