/*
 * Checks which thresholds open a function for the role, and how long a daily value is kept. Before
 * each test a new data manager goes into a fake `kivra` whose store looks into `slices` at the
 * moment of asking, so a test fills `slices` first and puts its question afterwards.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import '../../global';
import { data_mgr } from './data_mgr';

const BUTTONS = {
  1: { id: 1, openType: 1, key: [10] },
  2: { id: 2, openType: 2, key: [30] },
  3: { id: 3, openType: 3, key: [30, 3] },
  4: { id: 4, openType: 4, key: [1] },
  5: { id: 5, openType: 5, key: [2, 10] },
  6: { id: 6, openType: 6, key: [1] },
  7: { id: 7 },
  8: { id: 8, openType: 5, key: [1] },
  9: { id: 9, openType: 1, key: [1], activityId: [50] },
  1043: { id: 1043, openType: 1, key: [1], activityId: [51] },
};

let slices: Record<string, object>;
let mgr: data_mgr;

beforeEach(() => {
  slices = {};
  mgr = new data_mgr();
  const store = new Map<string, string>();
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => store.get(key) ?? null,
    setItem: (key: string, text: string) => store.set(key, text),
  });
  // A slice left out reads as an empty object, so the classes meet absent fields, as before the
  // role's data have come.
  fakeKivra({ NewStore: { getData: (key: string) => slices[key] ?? {} }, DataMgr: mgr });
  fakeTables({ buttonsort: BUTTONS });
});

// The server's days count from 1: button 5 wants day 2 and level 10, so `openSerDay: 1` gives 1 +
// 1 = 2 and the level decides. Button 8 has one threshold where its rule compares two; comparing
// with `undefined` fails, so it stays closed.
it.each<[what: string, btnId: number, role: object | undefined, passLv: number | undefined, isOpen: boolean]>([
  ['nothing to open', 0, undefined, undefined, true],
  ['no such button', 99, undefined, undefined, true],
  ['no thresholds', 7, undefined, undefined, true],
  ['the level', 1, { lv: 10 }, 0, true],
  ['a lower level', 1, { lv: 9 }, 0, false],
  ['the stage', 2, undefined, 30, true],
  ['no stage yet', 2, { lv: 99 }, undefined, false],
  ['stage and day', 3, { openSerDay: 2 }, 30, true],
  ['the stage a day early', 3, { openSerDay: 1 }, 30, false],
  ['the opening day', 4, { openSerDay: 0 }, 0, true],
  ['a day before the role is there', 4, undefined, 0, false],
  ['day and level', 5, { openSerDay: 1, lv: 10 }, 0, true],
  ['day without the level', 5, { openSerDay: 1, lv: 9 }, 0, false],
  ['a threshold missing', 8, { openSerDay: 9, lv: 99 }, 0, false],
  ['days since the merge', 6, { mergeSerDay: 1 }, 0, true],
  ['a server never merged', 6, { mergeSerDay: 0 }, 0, false],
])('opens functions by their rules: %s', (_what, btnId, roleData, passLv, isOpen) => {
  slices = { roleInfo: { roleData }, PassLv: { passLv } };
  expect(mgr.getDataInst('Role').getButtonOpenOrClose(btnId)).toBe(isOpen);
});

it('asks the activity and the button itself as well, unless told not to', () => {
  slices = { roleInfo: { roleData: { lv: 1 } }, newRechargeInfo: { rechargeInfo: { status: [2, 1] } } };
  const role = mgr.getDataInst('Role');
  const flags: Record<number, boolean> = {};
  mgr.getDataInst('Active').getActOpenBtnBoolList = () => flags;
  // Level 1 meets the threshold of button 9, so the missing flag alone closes it, and skipping the
  // activity opens it.
  expect([role.getButtonOpenOrClose(9), role.getButtonOpenOrClose(9, true)]).toEqual([false, true]);

  flags[9] = flags[1043] = true;
  expect(role.getBtnListOpen([9])).toBe(true);
  // Without a model an extra rule counts as met; from here on 1043 is refused although its flag is
  // set.
  role.setMainBtnData({ meetsExtraRule: (id: number) => id !== 1043 } as never);
  expect([role.getButtonOpenOrClose(9), role.getButtonOpenOrClose('1043')]).toEqual([true, false]);
});

it('keeps daily values by role until the day of the device ends', () => {
  vi.useFakeTimers({ now: new Date(2024, 0, 5, 23, 59) });
  const role = mgr.getDataInst('Role');
  vi.stubGlobal('RoleId', 1);
  role.setDailyValue('seen', true);
  vi.stubGlobal('RoleId', 2);
  role.setDailyValue('seen', 'other');
  expect(role.getDailyValue('seen')).toBe('other');
  vi.stubGlobal('RoleId', 1);
  expect(role.getDailyValue('seen')).toBe(true);
  // Two minutes have passed, but the calendar day has changed, and that ends the value, not its
  // age.
  vi.setSystemTime(new Date(2024, 0, 6, 0, 1));
  expect(role.getDailyValue('seen')).toBeUndefined();
  vi.useRealTimers();
});
