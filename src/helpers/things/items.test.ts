/*
 * Checks using items, opening their views, taking heroes back and the sums behind income bonuses.
 * Game data, network and views are fakes that hand out the rows below and record calls. Most fakes
 * are set up anew before each test, while the tables and slices are shared and must not be changed
 * by a case.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import { openDesignatedUI } from '../ways/navigation';
import * as items from './items';

vi.mock('../ways/navigation', () => ({ openDesignatedUI: vi.fn() }));

const request = vi.fn();
const showUI = vi.fn();
const showAlert = vi.fn();
const showTips = vi.fn();
const NOW = 1_700_000_000;

/**
 * The status at index 5 belongs to office 6, whose bonus counts because it is 2. The month card
 * ends one second after NOW and so is still active; the second card was not bought and adds
 * nothing.
 */
const slices: Record<string, object> = {
  PassLv: { passLv: 1 },
  monthInfo: { monBuy: 1, monEnd: NOW + 1, superBuy: 0 },
  OfficialRank: { awdStatus: [0, 0, 0, 0, 0, { status: 2 }] },
  OfficialMultiple: {
    list: [
      { type: 2, multiple: 3 },
      { type: 9, multiple: 15_000 },
    ],
  },
  CityBuildInfo: {
    list: [
      { id: 2, lv: 1 },
      { id: 10, lv: 1 },
    ],
  },
};

const tables: Record<string, object> = {
  item: {
    11: { type: 'REWARD' },
    12: { type: 'CARD', name: '关羽', quality: 5 },
    13: { type: 'EQUIPMENT' },
    14: { type: 'WEAPON', light: 4 },
    15: { type: 'PROP', name: '令牌' },
  },
  i18n: { 1002411: { value: '${str0}|${str1}' }, 1001001: { value: '${str0}不足' } },
  card: { 12: { reborncost: '[{"type":"item","value":"15:200000"}]' }, 13: {} },
  light: { 8: { light: 1 } },
  royalty: { 1: { type: 1, lv: 1, skillattr: 9 }, 2: { type: 1, lv: 2, skillattr: 10, lvattr: 1000 } },
  mainpass: {
    1: {
      hangreward: [
        { type: 'exp', value: 200_000 },
        { type: 'currency', value: 'coin:7' },
      ],
    },
  },
  monthcard: { 1: { exp: 2000, coin: 4000 }, 2: { exp: 5000 } },
  officialrank: { 6: { attrshow: 500 } },
  maincityarr: { 1: { buildid: 2, buttonid: 1 }, 2: { buildid: 3, buttonid: 1 }, 3: { buildid: 10, buttonid: 1 } },
  maincity: {
    1: { buildid: 2, lv: 1, loopreward: [{ type: 'currency', value: 'support:100' }] },
    2: { buildid: 10, lv: 1, loopreward: [{ type: 'currency', value: 'support:1' }] },
  },
};

beforeEach(() => {
  // The tests compare whole lists of calls or read the first one, so calls left from an earlier
  // test would break them.
  vi.clearAllMocks();
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(console, 'log').mockReturnValue();
  vi.stubGlobal('Proto_MAP', {
    Bag: { MsgUseFightBagItemReq: 'fight', MsgUseRewardBagItemReq: 'reward', MsgUseMapBagItemReq: 'map' },
  });
  vi.stubGlobal('viewLightId', { bag: 8 });
  fakeTables(tables);
  // The fake bag reads types from the same item rows as Config, so both agree on what an item is.
  const itemRows = tables.item as Record<number, { type: string }>;
  const data: Record<string, object> = {
    Bag: {
      getItemType: (id: number) => itemRows[id]?.type,
      getBagItemAtItemId: (id: number) => (id === 14 ? null : { uid: 70.5 }),
      getItemCount: () => 199_999,
    },
    Card: {
      // Only the first of these attributes is kept by getBaseAttr, hence [[2, 30]] for item 13.
      getEquipAllAttr: () => [
        { type: 2, value: 30 },
        { type: 1, value: 5 },
      ],
      // Gives back the kind it was asked for, which shows that a weapon asks with 1.
      getAttrWepon: (_gear: object, kind: number) => [[kind, 1]],
    },
    Role: { getButtonOpenOrClose: () => true },
  };
  fakeKivra({
    DataMgr: { getDataInst: (name: string) => data[name] },
    NewStore: { getData: (name: string) => slices[name] ?? {} },
    Net: { request },
    TimeMgr: { getServTimes: () => NOW },
    ViewMgr: { showUI, showAlert, showTips },
  });
});

// The type chooses the message: REWARD has its own, PROP falls to the map one. The uid 70.5 is
// floored to 70 and the argument sent as a string. Item 14 has no pile, so nothing is sent.
it('uses the first pile in the bag', () => {
  items.useBagItem(11, 5012, 2);
  items.useBagItem(15);
  items.useBagItem(14);
  expect(request.mock.calls).toEqual([
    ['reward', { list: [{ id: 70, count: 2, args: ['5012'] }] }],
    ['map', { list: [{ id: 70, count: 1 }] }],
  ]);
});

// Gear is cut down to the fields of its kind: refine 4 stays, lv 9 is dropped as EQUIPMENT does
// not list it, and missing ones get their unraised value. Item 15 is no gear, so it has no view
// and keeps only its id.
it('shows heroes and gear in their own views', () => {
  items.openItemView(12);
  expect(showUI).toHaveBeenCalledWith('card_detail_pop', null, 0, {
    item: { id: 12, lv: 1, star: 0, rank: 0 },
    hideButton: true,
  });
  items.openItemView(15);
  items.openEquipView({ id: 13, refine: 4, lv: 9 });
  items.openEquipView({ id: 15 });
  const stones = [2, 5, 6, 1].map(type => ({ type, level: 0 }));
  const flags = { reborn: false, inBag: true, hideButton: true };
  expect(vi.mocked(openDesignatedUI).mock.calls).toEqual([
    [14, { id: 15 }],
    [8, { item: { id: 13, streng: 0, refine: 4, pour: 0, lithosList: stones }, ...flags }],
    [undefined, { item: { id: 15 }, ...flags }],
  ]);
});

// Hero 13 has no price, so no question is asked. Hero 12 costs 200000 and the bag holds 199999:
// one piece short must already keep the callback from running.
it('takes back a hero only when the whole price is there', () => {
  const sure = vi.fn();
  items.openReborn({ id: 13 }, 'card', sure);
  expect(showAlert).not.toHaveBeenCalled();
  items.openReborn({ id: 12 }, 'card', sure);
  const [{ describe, sureCallback }] = showAlert.mock.calls[0];
  expect(describe).toBe('20|<color=#c06408>关羽</color>');
  sureCallback();
  expect(showTips).toHaveBeenCalledWith('令牌不足');
  expect(sure).not.toHaveBeenCalled();
});

// Bonuses are added up before multiplying. For kind 2 that is 10 times 200000 at 10000 + 1000 +
// 2000, or 1.3, which makes 2600000. For kind 6 only building 2 yields: 3 is not built and 10 lies
// outside the range, so 10 times 100 at 1.15 gives 1150. Kind 7 has no income and gets the bare
// factor 9.
it.each([
  [() => items.getBaseAttr(13), [[2, 30]]],
  [() => items.getBaseAttr(14), [[1, 1]]],
  [() => items.getBaseAttr(99), undefined],
  [() => items.getRatioAdd(2), 3],
  [() => items.getRatioAdd(9), 1.5],
  [() => items.getRatioAdd(1), 1],
  [() => items.getBaseAdd({ type: 1, lv: 2 }, 2), { id: 2, count: 2_600_000 }],
  [() => items.getBaseAdd({ type: 1, lv: 2 }, 4), { id: 4, count: 105 }],
  [() => items.getBaseAdd({ type: 1, lv: 2 }, 6), { id: 6, count: 1150 }],
  [() => items.getBaseAdd({ type: 1, lv: 1 }, 7), { id: 7, count: 9 }],
  [() => items.itemIsLight('bag', 14), 4],
  [() => items.itemIsLight('mall', 14), false],
])('%s', (ask, answer) => {
  expect(ask()).toEqual(answer);
});
