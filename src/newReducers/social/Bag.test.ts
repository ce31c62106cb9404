/*
 * Checks the bag: its lists, and the two counts kept by item id beside them, countMgr for units
 * that are available and countLvMgr for upgraded ones. Nearly every test loads a whole bag first
 * and then sends one more message, since the counts are built from the whole bag and then only
 * moved by later messages. The view manager is replaced by mocks, which show what windows and tips
 * the bag would open.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import '../../global';
import { Bag } from './Bag';
import type { BagSlice } from './bag/bag_counts';

type Name = keyof typeof Bag;

const showBuyMallSuccTips = vi.fn();
const showUI = vi.fn();

// Calls are forgotten before each test, as the later tests compare the full list of calls.
beforeEach(() => {
  vi.clearAllMocks();
  fakeKivra({ ViewMgr: { showBuyMallSuccTips, showUI } });
});

/** A whole bag, then one more message. */
function bagAfter(whole: object, name?: Name, message?: object): BagSlice {
  // The records are cloned because tests use the same ones for several bags and as expected
  // values.
  const bag = Bag.MsgBagDataRsp!({} as never, structuredClone(whole) as never, 'bagInfo') as BagSlice;
  // The result is not used: what the message did has to show in the bag that the first call
  // returned.
  if (name) Bag[name]!(bag as never, message as never, 'bagInfo');
  return bag;
}

/**
 * Base records that are neither worn nor upgraded, so each counts as one available unit; the rows
 * change single fields of them.
 */
const sword = { uid: 1, id: 50, lv: 1, count: 1 };
const horse = { uid: 1, id: 50, lv: 0, rank: 0, refine: 0, star: 0, count: 1 };
const troop = { uid: 1, id: 50, lv: 1, equipIndex: 0, count: 1 };

// A number left out means that the count has no entry for the item at all. A mount on a hero is in
// neither count, even with a star.
it.each<[what: string, list: string, record: object, available?: number, upgraded?: number]>([
  ['one unit without a count', 'equipBag', { uid: 1, id: 50, lv: 1 }, 1],
  ['a stack', 'mapBag', { uid: 1, id: 50, lv: 1, count: 7 }, 7],
  ['a levelled piece', 'equipBag', { ...sword, lv: 2 }, undefined, 1],
  ['a new mount', 'mountBag', horse, 1],
  ['a mount with a star', 'mountBag', { ...horse, star: 1 }, undefined, 1],
  ['a mount on a hero', 'mountBag', { ...horse, star: 1, cardPos: 2 }],
  ['a placed troop', 'corpsBag', { ...troop, equipIndex: 1 }],
])('counts %s of a whole bag', (_what, list, record, available, upgraded) => {
  const { countMgr, countLvMgr } = bagAfter({ [list]: [record] });
  expect([countMgr![50], countLvMgr![50]]).toEqual([available, upgraded]);
});

// The last two numbers are differences, not totals: a sword that is put on takes the available
// ones from 1 to 0, so -1, and levelling it moves one to the upgraded without lowering the
// available.
it.each<[what: string, list: string, before: object, name: Name, after: object, available: number, upgraded: number]>([
  ['putting a piece on', 'equipBag', sword, 'MsgUpdateEquipBagRsp', { ...sword, cardPos: 3 }, -1, 0],
  ['taking it off', 'equipBag', { ...sword, cardPos: 3 }, 'MsgUpdateEquipBagRsp', sword, 1, 0],
  [
    'taking off a levelled one',
    'soulBag',
    { ...sword, lv: 3, cardPos: 3 },
    'MsgUpdateSoulBagRsp',
    { ...sword, lv: 3 },
    1,
    1,
  ],
  ['levelling one', 'equipBag', sword, 'MsgUpdateEquipBagRsp', { ...sword, lv: 2 }, 0, 1],
  [
    'putting on a levelled one',
    'equipBag',
    { ...sword, lv: 2 },
    'MsgUpdateEquipBagRsp',
    { ...sword, lv: 2, cardPos: 1 },
    -1,
    -1,
  ],
  ['a count of 0', 'equipBag', sword, 'MsgUpdateEquipBagRsp', { ...sword, count: 0, cardPos: 3 }, 0, 0],
  ['mounting', 'mountBag', horse, 'MsgUpdateMountBagRsp', { ...horse, cardPos: 3 }, -1, 0],
  [
    'mounting a raised one',
    'mountBag',
    { ...horse, star: 1 },
    'MsgUpdateMountBagRsp',
    { ...horse, star: 1, cardPos: 3 },
    0,
    0,
  ],
  ['resetting a weapon', 'weaponBag', { ...horse, rank: 4 }, 'MsgUpdateWeaponBagRsp', horse, 1, 0],
  ['placing a troop', 'corpsBag', troop, 'MsgUpdateCorpsBagRsp', { ...troop, equipIndex: 2 }, -1, 0],
  [
    'moving a placed troop',
    'corpsBag',
    { ...troop, equipIndex: 1 },
    'MsgUpdateCorpsBagRsp',
    { ...troop, equipIndex: 2 },
    0,
    0,
  ],
  ['training a troop', 'corpsBag', troop, 'MsgUpdateCorpsBagRsp', { ...troop, lv: 2 }, -1, 0],
])('moves the counts when a record is replaced by %s', (_what, list, before, name, after, available, upgraded) => {
  const whole = { [list]: [before] };
  const old = bagAfter(whole);
  const bag = bagAfter(whole, name, { opt: 2, list: [after] });
  // An item without units may have no entry, so a missing one counts as 0 on either side.
  const change = (key: 'countMgr' | 'countLvMgr') => (bag[key]![50] ?? 0) - (old[key]![50] ?? 0);
  expect([change('countMgr'), change('countLvMgr')]).toEqual([available, upgraded]);
  expect(bag[list as 'equipBag']).toEqual([after]);
});

it('adds to stacks, removes them, and counts an added levelled record twice', () => {
  const whole = { mapBag: [{ uid: 1, id: 50, lv: 1, count: 2 }] };
  // Each call starts from a fresh bag with a stack of 2, so the checks do not build on each other.
  const change = (opt: number, item: object) => bagAfter(whole, 'MsgMapBagItemDataUpdate', { list: [{ opt, item }] });
  // The count of the message is added to the stack: 2 and 5 make 7.
  expect(change(2, { uid: 1, id: 50, count: 5 })).toMatchObject({ mapBag: [{ count: 7 }], countMgr: { 50: 7 } });
  expect(change(2, { uid: 2, id: 60, count: 5 })).toMatchObject({ mapBag: [{ count: 2 }], countMgr: { 50: 2 } });
  expect(change(3, { uid: 1, id: 50 })).toMatchObject({ mapBag: [], countMgr: {} });
  // An empty object in toMatchObject is met by any object, so only this exact comparison proves
  // that the entry is gone.
  expect(change(3, { uid: 1, id: 50 }).countMgr).toEqual({});
  const added = change(1, { uid: 2, id: 60, lv: 2 });
  // The record has no count and stands for one unit, which enters both counts because of its level
  // 2.
  expect([added.countMgr![60], added.countLvMgr![60]]).toEqual([1, 1]);
});

it('keeps special items by their types, also the first one of a list, but nothing before the bag is there', () => {
  const item = { uid: 1, id: 50, count: 1, type: 'CARDCHIP' };
  const add = (whole: object) => bagAfter(whole, 'MsgItemDataUpdate', { list: [{ opt: 1, item }] });
  // The list that came with the bag grows from one record to two; the next check begins without a
  // list and expects a new one.
  expect(add({ cardchipInfo: [{ uid: 9, id: 9 }] }).cardchipInfo).toHaveLength(2);
  expect(add({})).toMatchObject({ countMgr: { 50: 1 }, cardchipInfo: [item] });
  // No whole bag was loaded here, so the item must leave no list and no count behind.
  const empty = {};
  expect(Bag.MsgItemDataUpdate!(empty as never, { list: [{ opt: 1, item }] } as never, 'bagInfo')).toEqual({});
});

it('finds heroes by uid, marks those at work elsewhere at the next replacement, and shows new ones once', () => {
  const hero = { uid: 7, id: 300, lv: 1, enter: true, etype: 2 };
  const bag = bagAfter({ cardBag: [{ uid: 8, id: 301, lv: 1 }] });
  // These calls all go to one bag, so their order matters.
  const change = (opt: number, list: object[]) =>
    Bag.MsgUpdateCardBagRsp!(bag as never, { opt, list } as never, 'bagInfo');
  globalThis.NewCard = true;
  change(1, [hero]);
  // The hero can be found at once, but is not marked yet although it came with enter set.
  expect([bag.cardUidData![7], bag.cardIdUp]).toEqual([hero, {}]);
  change(2, [{ uid: 8, id: 301, lv: 2 }]);
  // The replacement is about hero 8, and still it brings the mark for 300.
  expect([bag.cardUidData![8].lv, bag.cardIdUp]).toEqual([2, { 300: true }]);
  change(3, [hero]);
  // Removing the hero clears it from the records by uid, while its mark stays.
  expect([Object.keys(bag.cardUidData!), bag.cardIdUp]).toEqual([['8'], { 300: true }]);
  expect(showUI.mock.calls).toEqual([['common_gettank_sys', null, 0, { list: [300] }]]);
});

it('names what was gained, piece by piece, when records are replaced', () => {
  // This piece sits on a hero, so it must not be named among the gains.
  const worn = { ...sword, uid: 2, cardPos: 1 };
  const other = { ...sword, uid: 3 };
  // Code 1 adds the same sword without any tip.
  bagAfter({}, 'MsgUpdateEquipBagRsp', { opt: 1, list: [sword] });
  expect(showBuyMallSuccTips).not.toHaveBeenCalled();
  bagAfter({}, 'MsgUpdateEquipBagRsp', { opt: 2, list: [sword, worn, other] });
  // Two calls with one piece each, in the order of the message, and none for the worn piece
  // between them.
  expect(showBuyMallSuccTips.mock.calls).toEqual([[{ list: [sword] }], [{ list: [other] }]]);
});
