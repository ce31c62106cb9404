/*
 * Runs the activity questions against a real `data_mgr` while the clock, store, network and tables
 * around it are faked. The tests set `list`, `reply` and `now`, and the fakes read these only when
 * they are called, so a test can still change them after `beforeEach`. A question thus goes
 * through `active()` to the real object and comes back to the fakes for its data. The last test
 * needs none of this and calls the reducer directly.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import '../../global';
import type { Activity as Messages } from '../../../content/made/messages';
import { Activity } from '../../newReducers/offers/Activity';
import { useTables } from '../../tables/config';
import { data_mgr } from './data_mgr';

const NOW = 1_700_000_000;

/**
 * Serves both as the button configurations and as the table text. Buttons 1 and 2 share activity
 * 10 and differ only in `fit`; button 3 has two activities, to show that one of them is enough.
 */
const BUTTONS = {
  1: { id: 1, activityId: [10] },
  2: { id: 2, activityId: [10], fit: 1 },
  3: { id: 3, activityId: [11, 12] },
  4: { id: 4, activityId: [13] },
};

/**
 * Open and shown from ten seconds before `NOW` to ten after it. `more` is spread last, so even an
 * explicit `undefined` replaces a default.
 */
const row = (actId: number, more: Partial<Messages.ActRow> = {}): Messages.ActRow => ({
  uid: `u${actId}`,
  actId,
  openTimeS: NOW - 10,
  openTimeE: NOW + 10,
  showTimeS: NOW - 10,
  showTimeE: NOW + 10,
  timeType: 1,
  ...more,
});

let list: Messages.ActRow[];
let reply: object;
let now = NOW;
/**
 * Answers before it returns, so a test can look at the configurations right after `updateAct()`
 * without waiting.
 */
const request = vi.fn((_address: string, done: (reply: object) => void) => done(reply));
const requestList = vi.fn();
const triggerDesignListener = vi.fn();

beforeEach(() => {
  vi.clearAllMocks();
  now = NOW;
  const mgr = new data_mgr();
  fakeKivra({
    DataMgr: {
      getDataInst: (name: 'Active' | 'MainBtn') =>
        name === 'MainBtn' ? { getActBtnCfgs: () => BUTTONS } : mgr.getDataInst(name),
    },
    Http: { addParam: (url: string, key: string, value: unknown) => `${url} ${key}=${value}`, sendGetRequest: request },
    Net: { requestList },
    NewStore: {
      getData: (key: string) => (key === 'actListInfo' ? { actDataList: { list } } : {}),
      // Drops the first pair, which makes it visible that the pairs pass through this filter
      // before they are sent.
      getOpenProto: (pairs: unknown[]) => pairs.slice(1),
      triggerDesignListener,
    },
    SdkMgr: { getPLANTFORM: () => 'here' },
    TimeMgr: { getServTimes: () => now },
  });
  vi.stubGlobal('HOST', 'http://login/');
  useTables({ text: () => JSON.stringify(BUTTONS) });
});

const active = () => kivra.DataMgr.getDataInst('Active');

// Both bounds are exclusive: a row that starts or ends exactly at `NOW` is not open. A row may
// also mix units, with its start in seconds and its end in milliseconds.
it.each<[what: string, times: Partial<Messages.ActRow>, isOpen: boolean]>([
  ['within', {}, true],
  ['in seconds and milliseconds', { openTimeE: (NOW + 1) * 1000 }, true],
  ['at its first second', { openTimeS: NOW }, false],
  ['at its last second', { openTimeE: NOW }, false],
  ['without an end', { openTimeE: undefined }, false],
])('knows whether an activity is open: %s', (_what, times, isOpen) => {
  list = [row(10, times)];
  expect(active().isActivityOpen('10')).toBe(isOpen);
});

it('lights the buttons of the activities that are on', () => {
  const over = { openTimeE: NOW - 5, showTimeE: NOW - 5 };
  // only shown any more, and of a kind that buttons with `fit` leave out
  list = [row(10, { openTimeE: NOW - 5, timeType: 3 }), row(11, over), row(12), row(14)];
  // Button 1 stays lit because activity 10 is still shown, though its open time is over. Button 3
  // is lit by 12 alone. Button 4 has no key, as no row has activity 13.
  expect(active().updateActOpenBtn()).toEqual({ 1: true, 2: false, 3: true });
  // With the list emptied the answer stays the same: this getter gives what the last update found.
  list = [];
  expect(active().getActOpenBtnBoolList()).toEqual({ 1: true, 2: false, 3: true });
});

it('changes the buttons in the second in which an activity begins or ends', () => {
  const ends = { openTimeE: NOW + 3, showTimeE: NOW + 3 };
  const begins = { openTimeS: NOW + 1, showTimeS: (NOW + 1) * 1000 };
  list = [row(10, ends), row(13, begins)];
  // Each turn asks first and then moves the clock, so the turns see `NOW` to `NOW + 4`. The start
  // at `NOW + 1` is exclusive and shows in the third turn; the end at `NOW + 3` already counts in
  // the fourth.
  const open = Array.from({ length: 5 }, () => {
    const { 1: first, 4: second } = active().updateActOpenBtn() ?? {};
    now++;
    return [first, second];
  });
  expect(open).toEqual([
    [true, false],
    [true, false],
    [true, true],
    [false, true],
    [false, true],
  ]);
});

it('keeps the configurations that the login server tells, and then sends what waited for them', () => {
  list = [row(10), row(10086)];
  const cond = ['1', '15'];
  // The reply is keyed by the `uid` of a row, while the questions below mostly ask by activity id.
  reply = {
    data: {
      u10: [
        {
          cond,
          reward: [
            [5, 2],
            [6, 1, { count: 9 }],
          ],
        },
        { cond: ['2'] },
      ],
      u10086: [{ cond }],
    },
  };
  vi.stubGlobal('ActProtoDatas', [[{ id: 1 }], [{ id: 2 }]]);
  active().updateAct();

  expect(request.mock.calls[0][0]).toBe(
    `http://login/ module=Activity func=GetActivityInfo plat=here uid=u10,u10086 v=${NOW}`,
  );
  const { data = [] } = active().getActCacheCfgsById(10);
  // An object in third place overrides the count before it: `[6, 1, { count: 9 }]` gives 9, not 1.
  expect(data[0].reward).toEqual([
    { type: 'Item', id: 5, count: 2 },
    { type: 'Item', id: 6, count: 9 },
  ]);
  expect(active().getActCfgsAtCond(2, 0, data)).toEqual([data[1]]);
  expect(active().getActCfgAtKey(2, data)).toBe(data[1]);
  expect(active().getActCacheCfgs('u10086').data).toMatchObject([{ key: 15 }]);
  expect(active().getActCacheCfgsById(7).result).toBe(false);
  // One call with the whole list of remaining pairs, not one call for each pair.
  expect(requestList).toHaveBeenCalledExactlyOnceWith([[{ id: 2 }]]);
  expect(triggerDesignListener).toHaveBeenCalledWith('UpdateActData');
});

it.each<[what: string, opt: number, actId: number, left: string[]]>([
  ['adds, even twice', 1, 10, ['u10', 'u11', 'u10', 'new']],
  ['removes the first', 2, 10, ['u11', 'u10']],
  ['replaces at the end', 3, 10, ['u11', 'u10', 'new']],
  ['replaces nothing that is not there', 3, 12, ['u10', 'u11', 'u10']],
])('changes the list: %s', (_what, opt, actId, left) => {
  // Activity 10 is there twice, so that removing the first match differs from removing both. The
  // new row has a `uid` of its own, so matches are found by `actId`.
  const old = { actDataList: { list: [row(10), row(11), row(10)] } };
  const changed = Activity.MsgActListUpdate!(old as never, { list: [{ opt, data: row(actId, { uid: 'new' }) }] }, '');
  expect((changed as typeof old).actDataList.list.map(({ uid }) => uid)).toEqual(left);
});
