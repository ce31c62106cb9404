/*
 * Drives a badge manager by hand: events go in through a fake store, frames through `update`, and
 * mocks in a fake data class count which badges were asked. Each test starts with a new manager
 * and new mocks. The table of badges belongs to the module instead, so what `addBadges` puts there
 * stays for the tests that follow.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import { addBadges, toldBy } from './keys';
import { redpoint_mgr } from './redpoint_mgr';

const FRAME = 0.016;
const BUILDING = 'MsgBuildInfoRsp';
const FIELDS = [1, 2, 3, 4, 5, 6, 7, 8] as const;

// Must run before a manager is made, since each copies the table on construction. Keys 1009 to
// 1016 have mocks behind them; the class of 1026 is unknown to the fake, so that badge is dropped
// from the queue without using a turn.
addBadges({
  ...Object.fromEntries(FIELDS.map(field => [1008 + field, toldBy('MainBtn', `getCollectPoint${field}`, [BUILDING])])),
  1026: toldBy('Active', 'getExercisesRedPoint', ['MsgCountUpdate']),
});

const data: Record<string, (key: number, message?: unknown) => unknown> = {};
let mgr: redpoint_mgr;

beforeEach(() => {
  for (const field of FIELDS) data[`getCollectPoint${field}`] = vi.fn(() => 0);
  fakeKivra({
    DataMgr: { getDataInst: (name: string) => (name === 'MainBtn' ? data : undefined) },
  });
  mgr = new redpoint_mgr();
  mgr.onLoad();
});

const raise = (message: unknown = {}, name = BUILDING) => kivra.NewStore.dispatchEvent(name, message);
const asked = () => Object.values(data).reduce((sum, predicate) => sum + vi.mocked(predicate).mock.calls.length, 0);
/** How many badges each frame looks at. */
const frames = (times: number[]) =>
  times.map(dt => {
    const before = asked();
    mgr.update(dt);
    return asked() - before;
  });

it('looks at a few badges a frame, each once however often it was called for', () => {
  raise('old');
  raise('new');
  expect(frames([FRAME])).toEqual([0]);
  mgr.startCheck();
  // Eight badges at three a frame give 3, 3 and 2. The frame of 0.06 is longer than 0.05 and the
  // wait is still far below a second, so it asks nothing.
  expect(frames([FRAME, 0.06, FRAME, FRAME, FRAME])).toEqual([3, 0, 3, 2, 0]);
  expect(data.getCollectPoint1).toHaveBeenCalledExactlyOnceWith(1009, 'new');
});

it('serves slow devices too, once a second', () => {
  mgr.startCheck();
  raise();
  // The wait grows to 0.4, 0.8 and 1.2: the third frame passes one second, and its limit of 30
  // covers all eight.
  expect(frames([0.4, 0.4, 0.4, 0.4])).toEqual([0, 0, 8, 0]);
});

it('tells listeners what is known, and asks only for badges that are not lit', () => {
  const heard = vi.fn();
  vi.mocked(data.getCollectPoint1).mockReturnValue(3);
  const node = { isValid: true, active: false };
  const number = { isValid: true, string: '', node: { active: false } };
  const id = mgr.addRPListener(1009, heard, node as never, number as never);
  expect(id).toBe(1);
  expect([node.active, number.node.active, number.string]).toEqual([true, true, '3']);
  // The stored 3 is truthy, so nothing is asked, yet it is told to all listeners of the key again:
  // hence the second call of `heard`.
  mgr.addRPListener(1009);
  expect(data.getCollectPoint1).toHaveBeenCalledOnce();
  expect(heard.mock.calls).toEqual([
    [1009, 3],
    [1009, 3],
  ]);

  // Undefined is stored but told to nobody, and the 1 comes after the removal, so the count stays
  // at 2.
  mgr.updateRPData(1009, undefined);
  mgr.removeRPListener(1009, id);
  mgr.updateRPData(1009, 1);
  expect(heard).toHaveBeenCalledTimes(2);
  expect(mgr.addRPListener(4)).toBeUndefined();
});

it('skips badges whose feature is missing, and begins anew for the next role', () => {
  const heard = vi.fn();
  mgr.addRPListener(1016);
  // Adding the listener has already asked `getCollectPoint8`; left in place, that call alone would
  // satisfy the check below.
  vi.clearAllMocks();
  mgr.startCheck();
  raise({}, 'MsgCountUpdate');
  raise();
  expect(frames([FRAME])).toEqual([3]);
  // what is on screen comes first
  expect(data.getCollectPoint8).toHaveBeenCalled();
  expect(frames([FRAME, FRAME, FRAME])).toEqual([3, 2, 0]);

  const group = { dcls: 'MainBtn', func: 'getCollectPoint8', event: ['LOCAL_TIMING_RED_POINT'] as const };
  mgr.setRedCfg(1009, group);
  // Signing out keeps the changed entry of 1009 but empties the lists by event. Without
  // `initRedPointMgr` the event would queue nothing, and without `startCheck` it would only wait.
  mgr.removeAllPointListener();
  mgr.initRedPointMgr();
  mgr.startCheck();
  expect(mgr.addRPListener(1009, heard)).toBe(1);
  vi.clearAllMocks();
  raise({}, 'LOCAL_TIMING_RED_POINT');
  mgr.update(FRAME);
  expect(heard).toHaveBeenCalledExactlyOnceWith(1009, 0);
});

it('asks a feature for the badges that it adds, and takes none twice', () => {
  const value = vi.fn(() => 2);
  addBadges({ 990: { value, events: ['MsgCountUpdate'] } });
  expect(() => addBadges({ 990: { value, events: [] } })).toThrow('990');
  // The manager from `beforeEach` copied the table before 990 was in it.
  mgr = new redpoint_mgr();
  mgr.onLoad();
  mgr.startCheck();
  raise('news', 'MsgCountUpdate');
  mgr.update(FRAME);
  expect([value.mock.calls, mgr.getRPData(990)]).toEqual([[[990, 'news']], 2]);
});

// Both keys begin with 1009, and only the first four digits choose the function.
it.each([1009, 10_091])('keeps badge %i dark until its function opens', key => {
  const role = { getButtonOpenOrClose: vi.fn(() => false) };
  fakeTables({ buttonsort: { 1009: { id: 1009 } } });
  fakeKivra({ DataMgr: { getDataInst: () => role } });
  mgr = new redpoint_mgr();
  mgr.onLoad();
  mgr.startCheck();
  // With no events of its own, this badge can be queued again only by a message that may open
  // functions, and only after it was asked while closed.
  mgr.setRedCfg(key, { dcls: '', func: '', event: [], value: () => true });
  mgr.addRPListener(key);
  expect(mgr.getRPData(key)).toBe(false);
  role.getButtonOpenOrClose.mockReturnValue(true);
  raise({}, 'MsgMainPassLvUpdate');
  mgr.update(FRAME);
  expect(mgr.getRPData(key)).toBe(true);
});
