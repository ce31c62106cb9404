/*
 * Checks the helpers of `./data` against a small fixed world of tables, state and clock. Before
 * each test the fakes are set up anew, so the case tables hold functions that call a helper only
 * once the test runs. Pure helpers get their rows as arguments; those that read state go through
 * the fake `getData` or the fake tables. The last test swaps the tables midway and relies on a
 * flag kept inside the module, so its steps must stay in order.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../test/fake_kivra';
import { fakeTables } from '../../test/fake_tables';
import { useTables } from '../tables/config';
import * as data from './data';

const NOW = 1_700_000_000;
const showTips = vi.fn();
const initLoginConfig = vi.fn();

/**
 * Whole-number keys are walked rising and before text keys, whatever the written order: 5, 12,
 * lead.
 */
const heroes = {
  12: { type: 1, lv: 2, name: '关羽', cost: [1, 5] },
  5: { type: 2, lv: 2, name: '张飞', cost: [2, 5] },
  lead: { type: 2, lv: 1, name: '刘备', cost: [1, 5] },
};
const list = Object.values(heroes);
const [zhang, guan, liu] = list;

/**
 * The fifth pair of `robotid` is [5, 50], and its second number leads to row 50 of `robot`. The
 * ranges of `equiprank` leave a gap from 11 to 20.
 */
const tables: Record<string, object> = {
  i18n: { 1001170: { value: '建筑升级中' } },
  err: { 37013: { content: '提示' }, 37014: {} },
  robotpool: { 3: { robotid: [1, 2, 3, 4, 5].map(position => [position, position * 10]) } },
  robot: { 50: { name: '吕布' } },
  faces: { 12: { position: [3, 4] } },
  equiprank: { 1: { range: [1, 10] }, 2: { range: [21, 30] } },
};

/**
 * A slice that is not listed, such as `friendInfo`, comes back as an empty record, which is how
 * `getFriendData` gets to false.
 */
const slices: Record<string, object> = {
  CityBuildInfo: {
    list: [
      { id: 1, lv: 3 },
      { id: 2, lvExpire: NOW + 60 },
    ],
  },
  dzBossInfo: { bossInfo: [{ id: 9, type: 4 }] },
  settingInfo: { list: [{ id: 1, value: 1 }, { id: 2 }] },
};

beforeEach(() => {
  vi.clearAllMocks();
  fakeKivra({
    NewStore: { getData: (key: string) => slices[key] ?? {} },
    ResMgr: { initLoginConfig },
    TimeMgr: { getServTimes: () => NOW },
    ViewMgr: { showTips },
  });
  fakeTables(tables);
});

// With fields type and lv but only [2] given, lv takes the 2 as well, so the match is zhang and
// not liu. A function given to `indexOf` may answer 0: anything above -1 counts there, while
// `dataOf` skips empty answers.
it.each([
  [() => data.dataOf(heroes, 'type', '2')?.name, '张飞'],
  [() => data.dataOf(heroes, ['type', 'lv'], [2]), zhang],
  [() => data.dataOf(heroes, ['type', 'lv'], [2, 1]), liu],
  [() => data.dataOf(heroes, 'type', 3), undefined],
  [() => data.dataOf(heroes, (key, { lv }) => lv === 2 && key), '5'],
  [() => data.dataOf(null, 'type', 3), undefined],
  [() => data.datasOf(heroes, 'lv', 2), { 5: zhang, 12: guan }],
  [() => data.datasOf(list, (_key, { lv }) => lv === 2)?.map(({ name }) => name), ['张飞', '关羽']],
  [() => data.datasOf(list, 'lv', 3), []],
  [() => data.datasOf([] as typeof list, 'lv', 2), undefined],
  [() => data.indexOf(list, 'name', '刘备'), '2'],
  [() => data.keyOf(heroes, 'cost', [1, 5]), '12'],
  [() => data.indexOf(heroes, 'lv', 7), -1],
  [() => data.indexOf(undefined, 'lv', 7), -1],
  [() => data.indexOf(list, (key, { lv }) => (lv === 2 ? Number(key) : -1)), 0],
  [() => data.getConfigData('50', 'robot')?.name, '吕布'],
  [() => data.getConfigData({ name: '貂蝉' }, 'card'), { name: '貂蝉' }],
  [() => data.getConfigData(undefined, 'robot'), undefined],
])('finds by fields: %s gives %j', (call, result) => {
  expect(call()).toEqual(result);
});

// [1, 1] and [1, 2] have the same length, and each 1 is found in the second list; only the check
// in the other direction notices the 2.
it.each([
  [
    () => [null, [], new Date(), {}, 1, '', true, Math.max].map(data.typeOf).join(),
    'null,array,date,object,number,string,boolean,function',
  ],
  [() => [undefined, {}, { a: 0 }].map(data.isEmptyObj), [true, true, false]],
  [() => data.getObjFirstValue({ b: 2, 1: 3 }, true), { key: '1', value: 3 }],
  [() => data.getObjFirstValue({}), undefined],
  [() => data.objToArr({ b: 2, 1: 3 }), [3, 2]],
  [() => data.objToArr([1] as never), []],
  [() => data.arrClearRepeat([2, 1, 2]), [2, 1]],
  [() => data.elementAndLengthEqual([1, 2], [2, 1]), true],
  [() => data.elementAndLengthEqual([1, 1], [1, 2]), false],
  [() => data.getCurrentDressId([{ id: 1, dressed: 1 }, { id: 2, dressed: 1 }, { id: 3 }]), 2],
])('%s gives %j', (call, result) => {
  expect(call()).toEqual(result);
});

it('changes collections in place', () => {
  const values = [1, '1', 2, 1];
  // The text '1' also removes both numbers 1, as the comparison is loose.
  data.removeByValue(values, '1');
  expect(values).toEqual([2]);
  const records = { 1: { on: false }, 2: { on: false } };
  data.batchChangeValue(records, 'on', true);
  expect(records).toEqual({ 1: { on: true }, 2: { on: true } });
});

it('copies so that nothing is shared', () => {
  const date = new Date();
  const source = { a: { list: [{ n: 1 }] }, date };
  const copy = data.deepCopyObj(source);
  expect(copy).toEqual(source);
  // A date counts as neither list nor record, so it is handed over as the same object.
  expect(copy.date).toBe(date);
  copy.a.list[0].n = 2;
  expect(source.a.list[0].n).toBe(1);

  const target = { a: { kept: true }, date: null };
  const { a } = target;
  // Both sides have a record at `a`, so it is merged in place and `kept` survives; the null at
  // `date` is simply replaced.
  data.copyObj(source, target);
  expect(target).toEqual({ a: { kept: true, list: [{ n: 1 }] }, date });
  expect(target.a).toBe(a);

  expect(data.deepCopy(source)).toBe(source);
  expect(data.deepCopy(source.a.list)[0]).not.toBe(source.a.list[0]);
  expect(data.deepCopy(0)).toBeUndefined();
});

// 15 meets row 2 first, whose low end 21 is too high, so it gets null. 31 lies past every range
// and falls to the last row.
it.each([
  [0, null],
  [5, 1],
  [15, null],
  [30, 2],
  [31, 2],
])('finds the row whose range holds %i', (value, row) => {
  const ranges = tables.equiprank as Record<number, object>;
  expect(data.getSectionCfg('equiprank' as never, 'range' as never, value)).toEqual(row && ranges[row]);
});

it.each([
  [() => data.getBuildDataById(1), { id: 1, lv: 3 }],
  [() => data.getBuildDataById(7), false],
  [() => data.getBossInfo(3), { name: '吕布' }],
  [() => data.getBossInfo(4), undefined],
  [() => data.getNowBossId(4), 9],
  [() => data.getFriendData(1), false],
  [() => [1, 2, 3].map(data.getSettingValue), [true, false, false]],
  [() => data.isFaceId('#12'), [3, 4]],
  [() => data.isFaceId('12'), undefined],
])('reads the state: %s gives %j', (call, result) => {
  expect(call()).toEqual(result);
});

it('tells how long a building still takes', () => {
  expect(data.isBuildUpLv()).toBe(60);
  expect(showTips).toHaveBeenCalledWith('建筑升级中');
});

it('loads the error texts once when they are missing', () => {
  expect(data.getErrTxt(37013)).toBe('提示');
  expect(data.getErrTxt(37014)).toBe('');
  useTables({ text: () => null });
  // The first call starts loading and sets the flag; the second sees the flag and returns without
  // another request.
  expect([data.getErrTxt(37013), data.getErrTxt(37013)]).toEqual([undefined, undefined]);
  expect(initLoginConfig).toHaveBeenCalledOnce();
  useTables({ text: () => JSON.stringify(tables.err) });
  // somebody else who waits for them may be told first
  expect(data.getErrTxt(37013)).toBe('提示');
  // Runs the callback handed to `initLoginConfig`, which clears the module's flag; clearing the
  // mocks would not do that.
  initLoginConfig.mock.calls[0][0]();
});
