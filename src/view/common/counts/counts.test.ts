import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import { openKit } from '../../../core/pictures/kit';
import { scene, type TouchEvent } from '../../../engine';
import { useTables } from '../../../tables/config';
import countPop from './common_count_pop.prefab';
import numberUnit from './common_numsel_unit.prefab';
import { number_keys_unit } from './number_keys_unit';
import type { NumberPop } from './number_pop';
import { shop_buy_pop } from './shop_buy_pop';
import buyPop from './shop_buy_pop.prefab';

const [GOLD, COUNTER] = [1, 5];
/** Each text is its own number. */
const TEXTS = [1001001, 1001103, 1001104, 1001105, 1001246, 1001247, 1001452, 1002190, 1002236, 1002237];
const TABLES: Record<string, object> = {
  'i18n.json': Object.fromEntries(TEXTS.map(id => [id, { value: String(id) }])),
  'item.json': { [GOLD]: { quality: 1 }, 7: { quality: 1 } },
  'color.json': { 1: { color: '#ffffff' } },
  'globalcount.json': { [COUNTER]: { costCount: 5, countshow: 1 } },
};

const counter = { type: COUNTER, buy: 2, today: 0 };
let owned = 0;
let told: string[] = [];
const request = vi.fn();
const closeUI = vi.fn(() => true);

beforeAll(() => {
  vi.stubGlobal('RES_SERVER', '');
  openKit();
});

beforeEach(() => {
  told = [];
  counter.buy = 2;
  vi.clearAllMocks();
  useTables({ text: name => JSON.stringify(TABLES[name] ?? {}) });
  fakeKivra({
    DataMgr: { getDataInst: () => ({ getItemCount: () => owned, getAttrChangeData: () => [] }) },
    Net: { request },
    NewStore: { getData: () => ({ data: { [COUNTER]: counter } }) },
    ViewMgr: { closeUI, showTips: (text: string) => told.push(text) },
  });
  vi.stubGlobal('Proto_MAP', { Count: { MsgCountBuyReq: 'buy' } });
});

/** What the number becomes with each step: a press, or something typed. */
function play(dialog: NumberPop & { clickSure(): void }, steps: string): string[] {
  const presses: Record<string, () => void> = {
    '+': () => dialog.clickAddOne(),
    '-': () => dialog.clickLessOne(),
    max: () => dialog.clickMax(),
    min: () => dialog.clickMin(),
    sure: () => dialog.clickSure(),
  };
  return steps.split(' ').map(step => {
    if (presses[step]) presses[step]();
    else dialog.edNumber.type(step);
    return dialog.edNumber.string;
  });
}

it.each([
  ['stops where the money ends', 35, 10, 5, '+ + + + max -', '1 2 3 3 3 2', [1001104]],
  ['and where the goods end', 999, 10, 2, '+ + + max min', '1 2 2 2 0', []],
  [
    'takes what is typed up to its end, and says no in the end',
    35,
    10,
    5,
    '1500 sure x sure',
    '999 999 x x',
    [1001104, 1002237],
  ],
  ['sold out', 35, 10, 0, '+ max', '0 0', [1002190, 1002190]],
  ['too poor for one', 9, 10, 5, '+ max sure', '0 0 0', [1001104, 1001104, 1001103]],
  ['more than there is', 999, 10, 5, '6 sure', '6 6', [1002236]],
  ['free', 0, 0, 5, 'max', '5', []],
  ['no other numbers', 999, 10, 5, '-5 sure 1.5 sure ４', '-5 -5 1.5 1.5 4', [1002237, 1002237]],
])('buying goods: %s', (_, money, baseCostNum, limitMax, steps, numbers, tips) => {
  owned = money;
  const node = buyPop.instantiate();
  const dialog = node.getComponent(shop_buy_pop)!;
  const sureClick = vi.fn();
  dialog.initData({ buyData: { id: 7, costId: GOLD, baseCostNum, limitMax, min: 0, sureClick } });
  scene.addChild(node);
  expect([play(dialog, steps).join(' '), told]).toEqual([numbers, tips.map(String)]);
  expect(sureClick).not.toHaveBeenCalled();
  play(dialog, '1 sure');
  expect(sureClick).toHaveBeenCalledTimes(limitMax && money >= baseCostNum ? 1 : 0);
});

it('buys more tries, stays open for another purchase, and knows when there are none left', () => {
  owned = 120;
  const dialog = onStage(countPop, { id: COUNTER, costArr: [5, 5, 50, 60], buyNum: 2 });
  expect(play(dialog, '+ + + sure').join(' ')).toBe('2 3 3 3');
  expect(request.mock.calls).toEqual([['buy', { groupId: COUNTER, count: 3 }]]);
  expect(closeUI).not.toHaveBeenCalled();
  const heard = (data: object) => kivra.NewStore.dispatchEvent('MsgCountUpdate', { data });
  heard({ type: 99 });
  counter.buy = 4;
  heard({ type: COUNTER });
  play(dialog, 'sure');
  counter.buy = 5;
  heard({ type: COUNTER });
  play(dialog, 'sure');
  expect(told).toEqual(['1001452', '1001246', '1001452', '1002236']);
  dialog.setData({ id: COUNTER, type: 5, maxNum: 3, cost: 50, oneBuy: true });
  expect(play(dialog, '3 sure').at(-1)).toBe('3');
  expect(told.at(-1)).toBe('1001001');
  dialog.clickAllBuy();
  expect(request).toHaveBeenLastCalledWith('buy', { groupId: COUNTER, count: 3 });
  heard({ type: COUNTER });
  expect(closeUI).toHaveBeenCalledOnce();
});

it('changes a number by steps and with keys, as far as it may', () => {
  const unit = onStage(numberUnit);
  const event = {} as TouchEvent;
  unit.setConfig({ none: 'not now', parent: scene });
  unit.setData({ num: 12, max: 200 });
  unit.clickAdd(event, 10);
  expect([unit.value, told.splice(0)]).toEqual([12, ['not now']]);
  unit.setData({ num: 12, max: 200, sel: true });
  unit.clickNum();
  const [keys] = scene.getComponentsInChildren(number_keys_unit);
  const press = (key: string) => {
    keys.didClickKey(event, key);
    return unit.value;
  };
  expect([press('3'), press('C'), press('9'), press('9'), told.length]).toEqual([123, 12, 129, 200, 1]);
  unit.clidkMin(event, 300);
  expect([unit.value, told.length]).toEqual([0, 2]);
  press('OK');
  expect(keys.node.isValid).toBe(false);
});
