/*
 * Checks that the badge of the boxes button is lit only when there is a key and a floor is left,
 * with the bag and the store faked.
 */
import { expect, it } from 'vitest';
import { BUTTON, ITEM } from '../../../../content/names';
import { festivalBoxes } from '../../../../content/rules/activities/festivals';
import { fakeKivra } from '../../../../test/fake_kivra';
import { badges } from './badges';

const KEY = ITEM.recruitOrder;
/**
 * Any status but -1 leaves a floor open, so 2 is just one such value.
 */
const [DONE, CHOSEN] = [-1, 2];

it.each([
  ['a key opens a box', 1, [DONE, CHOSEN], true],
  ['there is no key', 0, [DONE, CHOSEN], false],
  ['all floors are done', 1, [DONE, DONE], false],
])('%s', (_what, keys, floors, isLit) => {
  // The price passes through the same rule function that boxPrice uses.
  const data = [festivalBoxes.price({ id: KEY, count: 1 })];
  const boxStatus = floors.map((status, place) => ({ pos: place + 1, status }));
  fakeKivra({
    DataMgr: { getDataInst: () => ({ getActCacheCfgsById: () => ({ data }), getItemCount: () => keys }) },
    NewStore: { getData: () => ({ boxStatus }) },
  });
  const badge = badges[BUTTON.festivalBoxes];
  expect('value' in badge && badge.value(BUTTON.festivalBoxes)).toBe(isLit);
});
