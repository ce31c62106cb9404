/*
 * Checks whether costs can be paid, how prices add up, when spending needs a yes and when a
 * minor's payment is refused. Before each test the fake game gets its tables anew and one object
 * that answers both as bag and as role, so the things owned are known. Tips and alerts end in two
 * shared mocks, whose calls the tests read back.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import { Label, Node, toColor } from '../../engine';
import * as prices from './prices';

const showTips = vi.fn();
const showAlert = vi.fn();
const owned: Record<number, number> = { 1: 149, 2001: 3 };

beforeEach(() => {
  // The mocks last for the whole module, so calls from an earlier case would otherwise count in
  // the next.
  vi.clearAllMocks();
  fakeKivra({
    DataMgr: {
      getDataInst: () => ({
        getItemCount: (id: number) => owned[id] ?? 0,
        getRoleData: () => ({ gold: 149, honor: 0 }),
      }),
    },
    ViewMgr: { showTips, showAlert },
  });
  const tables: Record<string, object> = {
    i18n: { 1001001: { value: '${str0}不足' }, 9: { value: '花费${str0}？' } },
    item: { 1: { name: '元宝' }, 5: { name: '荣誉' }, 2001: { name: '令牌', quality: 4 }, 2002: { quality: 5 } },
    color: { 1: { color: '#00ff00' }, 5: { color: '#ff0000' } },
    configvalue: { 10229: { content: '1' } },
    recharge: { 6: { currency: '1:30|2:5' } },
  };
  fakeTables(tables);
});

// A count in the cost wins over the amount: 50 × 2 = 100 fits into 149 although the amount is 3,
// while 50 × 3 = 150 does not. Id 5 tells what is short even without showpop, and 22 passes
// because the role has no field for it.
it.each<[cost: prices.Cost, amount: number | undefined, enough: boolean, tip?: string]>([
  [{ id: 1, price: 50, count: 2 }, 3, true],
  [{ id: 1, price: 50, count: 3 }, 1, false],
  [{ icon: 'yb', price: 50, showpop: true }, 3, false, '元宝不足'],
  [{ id: 5 }, undefined, false, '荣誉不足'],
  [{ id: 22, count: 9 }, undefined, true],
  [{ id: 2001 }, 3, true],
  [{ id: 2001, showpop: true }, 4, false, '令牌不足'],
])('whether %j times %s can be paid: %s', (cost, amount, enough, tip) => {
  expect(prices.itemEnough(cost, amount)).toBe(enough);
  expect(showTips.mock.calls).toEqual(tip ? [[tip]] : []);
});

it.each([
  [3, '3/3', '#00ff00'],
  [4, '4/3', '#ff0000'],
])('writes %i needed of 3 owned as %s', (count, text, colour) => {
  const label = new Node().addComponent(Label);
  prices.setItemCount(label, { id: 2001, count });
  expect([label.string, label.node.color]).toEqual([text, toColor(colour)]);
});

it('adds up prices', () => {
  const sum = [{ id: 1, count: 5 }];
  // 200000 is long enough to be written as a short text, so the sum 5 + 200000 comes out right
  // only if the price is read unformatted.
  prices.countCostItem(sum, '[{"type":"currency","value":"gold:200000"},{"type":"item","value":"2001:1"}]');
  expect(sum).toEqual([
    { id: 1, count: 200_005 },
    { id: 2001, count: 1 },
  ]);
  expect([prices.getPriceAtPayId(6), prices.getPriceAtPayId(7)]).toEqual(['30', '']);
});

it('asks before rare things are spent', () => {
  const goOn = vi.fn();
  prices.showIsBoolHighItem([{ id: 2001, count: 1 }], goOn, 9);
  expect(goOn).toHaveBeenCalledOnce();
  prices.showIsBoolHighItem(
    [
      { id: 2001, count: 1 },
      { id: 2002, count: 8 },
    ],
    goOn,
    9,
  );
  // Still the one call from before: quality 5 reaches the bar that 4 missed, so goOn is merely
  // handed to the alert.
  expect(goOn).toHaveBeenCalledOnce();
  expect(showAlert).toHaveBeenCalledWith(expect.objectContaining({ describe: '花费8？', sureCallback: goOn }));
});

// With 100 already paid, 51 stays within the month but breaks the 50 at once. 101 breaks both
// limits, and the month is named because it is tested first.
it.each([
  [0, 1, '未知:禁止'],
  [1, 1, '八岁以下:禁止'],
  [2, 51, '八岁:每次50'],
  [2, 50, undefined],
  [3, 101, '十六岁:每月200'],
])('age %i pays %i: %s', (Age, amount, refusal) => {
  const tips = { 2: '${str0}:${str1}', 3: '禁止', 4: '每次${str0}', 5: '每月${str0}' };
  vi.stubGlobal('RealNameTips', { ...tips, 16: '未知', 17: '八岁以下', 18: '八岁', 19: '十六岁' });
  vi.stubGlobal('GameLimit', { Age, OncePay: 50, MonthPay: 200, AllPay: 100 });
  expect(prices.getRealNameBuy(amount)).toBe(refusal);
});
