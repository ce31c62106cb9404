/*
 * Checks the bag's counts, lists and uses against fixed store slices and tables. `getData` is
 * replaced, but the store's events stay real, so the last test can send a server reply through
 * them. Outgoing requests and tips end in mocks, and the tests read from these what was asked or
 * shown. The slices are shared by all tests and not rebuilt between them.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import '../../global';
import type { Slices } from '../../../content/made/messages';
import { NewStore } from '../../newStore';
import { data_mgr } from './data_mgr';

const TABLES: Record<string, object> = {
  item: {
    1040: {},
    2: { effecttype: 'SWPAPER', effectcondition: 3 },
    3: { effecttype: 'STUSEPAPER', effectcondition: 3 },
    4: { effecttype: 'STUDTBOOK', effectvalue: [1, 5] },
    5: { effecttype: 'STUDTBOOK', effectvalue: [1, 6] },
    6: { effecttype: 'REDBAG', effectvalue: [2] },
    7: { effecttype: 'REDBAG', effectvalue: [1] },
    8: { useenergy: 1 },
    30: { effecttype: 'CHIP', effectvalue: [30] },
    31: { effecttype: 'CHIP', effectvalue: [30] },
  },
  configvalue: { 10020: { content: '20' }, 11088: { content: '5' } },
  i18n: {
    ...Object.fromEntries([1001172, 1001076, 1001242, 1001491, 1002662].map(id => [id, { value: String(id) }])),
    1001001: { value: '${str0}不足' },
    1001606: { value: '能量' },
  },
  equipment: { 501: { type: 1 }, 502: { type: 2 } },
  soul: { 601: { type: 1 }, 602: { type: 1 }, 603: { type: 2 } },
};

/**
 * One pile for each item row. The half in the `uid` shows that a request sends it rounded down:
 * 30.5 goes out as 30.
 */
const held = Object.keys(TABLES.item).map(id => ({ uid: Number(id) + 0.5, id: Number(id), count: 1 }));

/**
 * The values sit at the edges of the rules: 29 and 30 pieces where 30 are needed, and book levels
 * 19 and 20 where 20 is full. Gold is a string, which the count must turn into a number.
 */
const slices = {
  roleInfo: { roleData: { gold: '70', energy: 4, aid: 0 } },
  StoveAllData: { swLv: 3 },
  groupData: { list: [{ pos: 1, level: 2 }] },
  CityBookData: {
    list: [
      { type: 1, bookId: 5, lv: 20 },
      { type: 1, bookId: 6, lv: 19 },
    ],
  },
  soulData: { list: [{ cardPos: 2, equipPos: [{ uid: 5, id: 601 }] }] },
  bagInfo: {
    countMgr: { 90: 5, 30: 29, 31: 30 },
    countLvMgr: { 90: 2 },
    cardBag: [
      { uid: 1, id: 1, cardPos: 1, enter: true },
      { uid: 2, id: 2, enter: true },
      { uid: 3, id: 3, cardPos: 3 },
    ],
    mapBag: [{ uid: 9, id: 9 }, ...held],
    equipBag: [
      { uid: 21, id: 501 },
      { uid: 22, id: 502 },
      { uid: 23, id: 501, cardPos: 1, equipIndex: 1 },
    ],
    soulBag: [
      { uid: 31, id: 602 },
      { uid: 32, id: 603 },
      { uid: 33, id: 603, cardPos: 1 },
      { uid: 34, id: 699 },
    ],
    corpsBag: [
      { uid: 41, id: 41, cardPos: 1 },
      { uid: 42, id: 42, equipIndex: 1 },
    ],
    bookBag: [{ uid: 10, id: 9 }],
  },
} as unknown as Partial<Slices>;

const request = vi.fn();
const view = { showTips: vi.fn(), showBuyMallSuccTips: vi.fn(), scheduleOnce: vi.fn() };
const bag = () => kivra.DataMgr.getDataInst('Bag');

beforeEach(() => {
  vi.clearAllMocks();
  // Keeps the message about soul 699, which has no row, out of the test output.
  vi.spyOn(console, 'log').mockReturnValue();
  fakeTables(TABLES);
  vi.stubGlobal('Proto_MAP', { Bag: { MsgUseMapBagItemReq: 'use', MsgComposeReq: 'compose' } });
  const store = new NewStore();
  // A slice that is not listed comes back as an empty object, so code that destructures it still
  // works.
  store.getData = ((key: keyof Slices) => slices[key] ?? {}) as never;
  fakeKivra({
    NewStore: store,
    DataMgr: new data_mgr(),
    ViewMgr: view,
    Net: { request },
  });
});

const uids = (list: readonly { uid: number }[]) => list.map(({ uid }) => uid);

// Count 90 less its raised pieces is 5 - 2 = 3. Heroes 1 and 3 have a `cardPos`, which leaves 2;
// with `unplaced` only `enter` counts, which leaves 3. The hero at position 2 wears soul 601 of
// type 1, so 602 of that type drops out, while 603 is of type 2 and 699 of no type. Troop 41 is
// free despite its `cardPos`, because troops go by `equipIndex`.
it.each<[ask: () => unknown, answer: unknown]>([
  [() => [1, 4, 90, 99].map(id => bag().getItemCount(id)), [70, 0, 5, 0]],
  [() => bag().getItemCountExeLv(90), 3],
  [() => [0, 1, 2].map(place => bag().getBagItemAtItemId(9, place)?.uid), [9, 10, undefined]],
  [() => uids(bag().getItemList(1)), [2]],
  [() => uids(bag().getItemList(1, null, null, true)), [3]],
  [() => uids(bag().getItemList(2, 1)), [21]],
  [() => uids(bag().getItemList(2, null, [{ id: 501 }])), [22]],
  [() => uids(bag().getItemList(7)), [31, 32, 34]],
  [() => uids(bag().getItemList(7, null, 2)), [32, 34]],
  [() => uids(bag().getItemList(11)), [41]],
  [() => bag().getItemList(12), []],
])('%s', (ask, answer) => {
  expect(ask()).toEqual(answer);
});

// The change is made to a copy, so the next call, which copies the stored record again, does not
// see it.
it('gives copies of what nobody wears', () => {
  bag().getItemList(11)[0].lv = 9;
  expect(bag().getItemList(11)[0].lv).toBeUndefined();
});

it.each<[what: string, itemId: number, refusal?: string]>([
  ['a stove paper at its level', 2],
  ['a school paper above the hero', 3, '1001172'],
  ['a book that is full', 4, '1001076'],
  ['a book that is not', 5],
  ["the legion's red packet without a legion", 6, '1001242'],
  ['a red packet for everybody', 7],
])('use of %s', (_what, itemId, refusal) => {
  // The argument is given as a number and sent as a string, in `args`.
  bag().useBagItemById(itemId, null, 2, 5012);
  expect(view.showTips.mock.calls).toEqual(refusal ? [[refusal]] : []);
  const entry = { id: itemId, count: 2, args: ['5012'] };
  expect(request.mock.calls).toEqual(refusal ? [] : [['use', { list: [entry] }]]);
});

// Too little energy is told to the player, but an item that is in no bag ends the use silently.
it('asks for nothing without energy, nor for what the player has not', () => {
  bag().useBagItemById(8);
  expect(view.showTips).toHaveBeenCalledWith('能量不足');
  bag().useBagItem(999);
  expect(request).not.toHaveBeenCalled();
});

it('has the heroes of a pack shown', () => {
  bag().useBagItemById(1040);
  expect(NewCard).toBe(true);
  // No `args` here: an empty argument is left out of the entry.
  expect(request).toHaveBeenCalledWith('use', { list: [{ id: 1040, count: 1 }] });
});

// 29 of 30 pieces are refused, exactly 30 are enough.
it('composes only from enough pieces', () => {
  bag().useBagComposeById(30);
  expect(view.showTips).toHaveBeenCalledWith('1001491');
  bag().useBagComposeById(31);
  expect(request.mock.calls).toEqual([['compose', { itemId: 31 }]]);
});

// The listener is added in `created`, not in `initData`, so loading the bag again adds no second
// one. `clear` stands between the loads to show that the object from before it does not answer as
// well.
it('tells once what a use brought, also after the bag was loaded again and after another login', () => {
  const reply = (message: object) => kivra.NewStore.dispatchEvent('MsgUseMapBagItemRsp', message);
  bag().initData();
  kivra.DataMgr.clear();
  bag().initData();
  bag().initData();
  const list = [{ id: 1, count: 1 }, { id: 2 }, { id: 3 }];
  reply({ list });
  expect(view.showBuyMallSuccTips.mock.calls).toEqual([[{ list }]]);
  // A single argument other than -1 shows nothing.
  reply({ args: [5], list });
  reply({ args: [-1], list });
  expect(view.showTips.mock.calls).toEqual([['1002662']]);
  // For three entries one tip comes at once and the other two are scheduled 0.1 seconds apart. The
  // scheduler is a mock and runs nothing, hence the single tip above.
  expect(view.scheduleOnce.mock.calls.map(([, seconds]) => seconds)).toEqual([0.1, 0.2]);
  expect(view.showBuyMallSuccTips).toHaveBeenCalledOnce();
});
