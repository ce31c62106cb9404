/*
 * Tests the main buttons together with the real data manager and red-point manager, over a small
 * button table. A test fills slices, which the store's getData reads at every call, and then asks
 * the buttons through the MainBtn instance. The clock, the local storage and several globals are
 * set anew before each test.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import '../../global';
import { NewStore } from '../../newStore';
import { addBadges, toldBy } from '../redpoint/keys';
import { redpoint_mgr } from '../redpoint/redpoint_mgr';
import { data_mgr } from './data_mgr';
import { isShown } from './main_btn/rules';

const TABLES: Record<string, object> = {
  buttonsort: {
    1: { id: 1, viewpos: 5, posType: 1 },
    // the members of button 1; one of them exists on other platforms only
    2: { id: 2, posType: 5, openType: 2, key: [10], protoid: [77, 78] },
    3: { id: 3, posType: 5, openType: 2, key: [20], platform: [9] },
    // keeps the list longer than one frame's share
    ...Object.fromEntries(Array.from({ length: 10 }, (_, place) => [place + 20, { id: place + 20 }])),
    1009: { id: 1009, posType: 5, openType: 2, key: [10] },
    1024: { id: 1024 },
    1114: { id: 1114, buttonid: [1024, 1009] },
    1040: { id: 1040, posType: 5, openType: 2, key: [99], activityId: [5] },
    1041: { id: 1041, activityId: [6], quiet: 1 },
  },
};

addBadges({
  1009: toldBy('MainBtn', 'getCollectPoint1', ['MsgBuildInfoRsp']),
  1040: toldBy('MainBtn', 'getActGeneralRedPoint', ['MsgGeneralUpdate']),
});

let slices: Record<string, object>;
const requestByProtoId = vi.fn();
const device = new Map<string, string>();

beforeEach(() => {
  vi.clearAllMocks();
  vi.useFakeTimers({ now: new Date(2024, 0, 5, 12) });
  device.clear();
  slices = { PassLv: { passLv: 0 } };
  // A slice that a test does not set reads as an empty object; everything else but
  // requestByProtoId stays that of the real store.
  const store = Object.assign(new NewStore(), { getData: (key: string) => slices[key] ?? {}, requestByProtoId });
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => device.get(key) ?? null,
    setItem: (key: string, text: string) => device.set(key, text),
  });
  fakeKivra({ NewStore: store, DataMgr: new data_mgr(), TimeMgr: { getServTimes: () => 100 } });
  kivra.RPMgr = new redpoint_mgr();
  kivra.RPMgr.initRedPointMgr();
  // If reqProtoIds kept its marks from an earlier test, the requests for 77 and 78 would not be
  // sent again.
  Object.assign(globalThis, { RoleId: 1, PLANTFORM: 'here', reqProtoIds: {} });
  fakeTables(TABLES);
});

const buttons = () => kivra.DataMgr.getDataInst('MainBtn');

/** What the buttons are told in one round through the table. */
function round(ids: number[]): Record<number, boolean> {
  const states: Record<number, boolean> = {};
  const calls = ids.map(id => [id, buttons().setOpenFunc(id, isOpen => Object.assign(states, { [id]: isOpen }))]);
  // At ten buttons a frame, two calls are enough for the 18 rows of the table.
  for (let i = 0; i < 2; i++) buttons().updateBtnOpen();
  // Only the earliest callback of a button is told, so one left behind would keep later rounds
  // from hearing anything.
  for (const [id, call] of calls) buttons().delOpenFunc(call, id);
  return states;
}

it('opens a group with its first member, and asks once for what is behind it', () => {
  expect(round([1, 2, 3])).toEqual({ 1: false, 2: false, 3: false });
  slices.PassLv = { passLv: 20 };
  expect(round([1, 2, 3])).toEqual({ 1: true, 2: true, 3: true });
  // Button 3 is not listed, as its platform is not this one, though as a member of the group it
  // was told its state above.
  expect(Object.keys(buttons().getPosBtnCfgs(5))).toEqual(['2', '1009', '1040']);
  round([]);
  expect(requestByProtoId.mock.calls).toEqual([[77], [78]]);
});

it('shows on a group what calls behind its open members, and on a screen what calls on its pages', () => {
  slices = { PassLv: { passLv: 10 }, CityBuildInfo: { list: [{ id: 2, itemList: [{}, {}] }] } };
  buttons().initData();
  const { event, own } = kivra.RPMgr.getRedCfgs()[1];
  expect(event).toEqual(['MsgBuildInfoRsp', 'MsgGeneralUpdate', 'LOCAL_TIMING_RED_POINT']);
  expect(own).toEqual([]);
  const calls = () => [buttons().actBtnsRed(1), kivra.RPMgr.ask(1114)];
  // The 2 stands for the two items behind button 1009, whose key 10 is just reached; at stage 9
  // that button is closed and both badges fall silent.
  expect(calls()).toEqual([2, true]);
  slices.PassLv = { passLv: 9 };
  expect(calls()).toEqual([false, false]);
});

it('keeps a badge on an activity until the role has opened it that day', () => {
  buttons().saveActFirstRed(1040, false);
  expect(FirstRedBtnIds).toMatchObject({ 1040: false, 1041: false, 1117: true });

  globalThis.RoleId = 2;
  buttons().resetFirstActRed();
  // The day's record exists already, so role 2 gets no login flags, only that of the activity that
  // is not quiet.
  expect(FirstRedBtnIds).toEqual({ 1040: true });
  globalThis.RoleId = 1;
  buttons().resetFirstActRed();
  expect(FirstRedBtnIds[1040]).toBe(false);

  // Only some twelve hours later, but a new calendar day, which is what brings the badge back.
  vi.setSystemTime(new Date(2024, 0, 6, 0, 1));
  kivra.NewStore.triggerDesignListener('NetReconnected');
  expect(FirstRedBtnIds[1040]).toBe(true);
});

it('keeps the battle speed of each role', () => {
  buttons();
  globalThis.BattleSpeed = 3;
  buttons().saveBattleSpeed();
  globalThis.RoleId = 2;
  buttons().initData();
  // Role 2 has saved no speed yet and gets 1; saving that leaves the 3 of role 1 in place.
  expect(BattleSpeed).toBe(1);
  buttons().saveBattleSpeed();
  globalThis.RoleId = 1;
  buttons().initData();
  expect(BattleSpeed).toBe(3);
});

it('shows how long minors may play only to them, and the page of a festival that has the same number to all', () => {
  vi.stubGlobal('GameLimit', null);
  // Without a GameLimit the play-time button is hidden; a row with the same number and an
  // activityId skips that rule.
  expect([isShown({ id: 1169 }), isShown({ id: 1169, activityId: [10176] })]).toEqual([false, true]);
});
