/*
 * Checks the counters of daily tries: what is left, what more would cost and when the player is
 * told. Counter 5 exists in the store and 6 only in the tables, so that both paths are taken.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import * as counts from './counts';

const showTips = vi.fn();
/**
 * Four purchases lie beyond the two steps of the price "1|2", so the last step, consume row 2 with
 * 20 gold, stays in force.
 */
const fight = { type: 5, today: 1, todayall: 3, buy: 4 };

beforeEach(() => {
  showTips.mockClear();
  vi.spyOn(console, 'log').mockReturnValue();
  // showBuyCount hands back its arguments, which lets a case compare what was passed.
  fakeKivra({
    NewStore: { getData: () => ({ data: { 5: fight } }) },
    ViewMgr: { showTips, showBuyCount: (data: object, onlyWhenUsedUp: boolean) => [data, onlyWhenUsedUp] },
  });
  const consume = (count: number) => ({ consumeDefs: [{ type: 'currency', value: `gold:${count}` }] });
  const tables: Record<string, object> = {
    i18n: { 1002402: { value: '${str0}不足' } },
    globalcount: { 5: { name: '日常', show: '挑战次数', costCount: 9, configvalue: 10301 }, 6: { configvalue: 10302 } },
    configvalue: { 10301: { content: '1|2' }, 10302: { content: '1' } },
    consume: { 1: consume(10), 2: consume(20) },
  };
  fakeTables(tables);
});

// A given count goes before the amount: 1 left is not enough for 2.
it.each([
  [() => counts.boolCountTimeEnough({ id: 5 }, 1), true],
  [() => counts.boolCountTimeEnough({ id: 5, count: 2 }, 1), false],
  [() => counts.boolCountTimeEnough({ id: 6 }), false],
  [() => counts.getNetCount(5), '1/3'],
  [() => counts.getWeekCount(6), '0/0'],
  [() => counts.getMoneyCount(5), '2'],
  [() => counts.getMoneyCount(6), 10],
  [() => counts.getCountCfgData(5), { canBuy: 9, costInfo: { id: 1, count: 20, hideName: false }, countInfo: fight }],
  [() => counts.boolEnoughCount(5, true), [{ id: 5, cost: '2' }, true]],
])('%s', (ask, answer) => {
  expect(ask()).toEqual(answer);
  expect(showTips).not.toHaveBeenCalled();
});

it('tells what is used up', () => {
  expect(counts.boolCountTimeEnough({ id: 5 }, 2, true)).toBe(false);
  expect(showTips).toHaveBeenCalledWith('挑战次数不足');
});
