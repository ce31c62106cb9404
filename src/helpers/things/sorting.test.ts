/*
 * Checks the comparators, the list helpers, the random draws and the bit conversions. Sorted lists
 * are boiled down to a string of their ids, so an order can be compared at a glance. The gear
 * comparators also need an item table and a fake card object for their scores.
 */
import { expect, it } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { useTables } from '../../tables/config';
import * as sorting from './sorting';

interface Hero {
  id: number;
  lv?: number;
  on?: boolean;
}

const ids = (list: { id: number }[]) => list.map(({ id }) => id).join('');

it.each([
  ['rising', sorting.minToMaxSort<Hero>('lv', 'on'), '1423'],
  ['falling', sorting.maxToMinSort<Hero>('lv', 'on'), '3241'],
  ['a pair', sorting.sortCallFunc<Hero>(['id', false]), '1234'],
  [
    'pairs',
    sorting.sortCallFunc<Hero>([
      ['lv', true],
      ['id', false],
    ]),
    '2341',
  ],
])('sorts by fields: %s', (_name, compare, order) => {
  // The level 2.5 is floored to 2 and ties with id 3, so the second field decides. What has no
  // level weighs 0.
  const list: Hero[] = [{ id: 3, lv: 2, on: true }, { id: 1 }, { id: 2, lv: 2.5 }, { id: 4, lv: 1 }];
  expect(ids(list.sort(compare))).toBe(order);
});

it('puts what can be claimed before the rest', () => {
  // No status comes first, then 1, then 0 with the smaller needNum ahead, and 2 last.
  const list = [
    { id: 5, status: 2, needNum: 1 },
    { id: 4, status: 0, needNum: 9 },
    { id: 3, status: 0, needNum: 5 },
    { id: 2, status: 1, needNum: 7 },
    { id: 1 },
  ];
  sorting.sortDatasStatus(list);
  expect(ids(list)).toBe('12345');
});

it('sorts gear by quality, then by what it was raised by', () => {
  useTables({
    text: () => JSON.stringify({ 1: { quality: 5 }, 2: { quality: 3 }, 3: { quality: 3 }, 4: { quality: 3 } }),
  });
  const score = ({ id }: { id: number }) => (id === 3 ? 100 : 0);
  fakeKivra({ DataMgr: { getDataInst: () => ({ getErnamentScore: score, getSkilBagData: score }) } });
  // Equal weights fall back to the higher id, so 4 precedes 3 for equipment, and 4 precedes 2 in
  // the other two orders.
  const gear = [{ id: 2, refine: 1, lv: 1 }, { id: 3 }, { id: 4, lv: 1 }, { id: 1 }];
  expect(ids(gear.sort(sorting.sortEquipFunc))).toBe('1243');
  expect(ids(gear.sort(sorting.sortErnamentFunc))).toBe('1342');
  expect(ids(gear.sort(sorting.sortSlikBagFunc))).toBe('1342');
  // Neither id has an item row, so the two count as equal instead of being ordered by id.
  expect(sorting.sortEquipFunc({ id: 8 }, { id: 9 })).toBe(0);
});

it('handles the first of a list until told to stop', () => {
  const list = [1, 2, 3];
  sorting.cyclicArrayExecuteFunc(list, first => first === 2);
  expect(list).toEqual([2, 3]);
  expect(sorting.swapArray(list, 0, 1)).toEqual([3, 2]);
});

it('draws at random, nothing twice and nothing out of bounds', () => {
  // With 200 draws from three values, the chance that one never turns up is negligible.
  const seen = new Set(Array.from({ length: 200 }, () => sorting.getMathFloorArenaNum(1, 4)));
  expect([...seen].sort()).toEqual([1, 2, 3]);
  expect(sorting.getRanList(5).sort()).toEqual([0, 1, 2, 3, 4]);
  // The shuffled list starts out holding 0, so even zero numbers give one entry. randomArrAtArr
  // turns empty lists away before it gets that far.
  expect(sorting.getRanList(0)).toEqual([0]);

  const list = ['a', 'b', 'c'];
  expect(new Set(sorting.randomArrAtArr(list, 2)).size).toBe(2);
  expect(sorting.randomArrAtArr(list, 3)).toBe(list);
  expect(sorting.randomArrAtArr(list, 0)).toBeUndefined();
});

it('takes numbers apart into bits and back', () => {
  expect(sorting.splitBit(6)).toEqual([0, 1, 1]);
  expect(sorting.converToBit([0, 1, 1])).toBe(6);
});
