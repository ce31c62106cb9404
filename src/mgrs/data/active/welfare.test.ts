/*
 * Checks the sign-in days, recharge packs, short offers and badges through the real data manager,
 * with the tables, store and network faked. Before each test the rules are downloaded again
 * through a fake request that answers at once. A test then fills the slices it needs and asks the
 * `Active` instance, which reads them at the time of the call. Slices that are not filled read as
 * empty objects.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { ACTIVITY } from '../../../../content/names';
import { adventures } from '../../../../content/rules/activities/adventures';
import { logins } from '../../../../content/rules/activities/logins';
import { payments } from '../../../../content/rules/activities/payments';
import { signIn } from '../../../../content/rules/activities/sign_in';
import type { Rule } from '../../../../content/rules/rule';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import '../../../global';
import { data_mgr } from '../data_mgr';

/**
 * The fake clock stands still here, so windows and end times are written as distances from it.
 */
const NOW = 1_700_000_000;
/**
 * Pack 130 has no `isshow`: the shop leaves it out, but the short offer still takes its price of
 * 30 from it.
 */
const TABLES = {
  recharge: {
    1: { id: 1, currency: '1:6|2:9', diamonds: '1:60', isshow: 1 },
    2: { id: 2, currency: '1:30', diamonds: '1:300', isshow: 1, times: 2 },
    130: { id: 130, currency: '1:30' },
  },
  adgift: { 1: { title: 7, multiple: 5 } },
  i18n: { 7: { value: '奇遇' } },
};
const reward = (id: number) => [[id, 1]] as const;
/**
 * The order matters: a rule's key is its place in its list, and the bonus with the lower limit has
 * to come first.
 */
const RULES: Record<number, Rule[]> = {
  [ACTIVITY.firstPurchases]: [
    payments.doubled({ yuan: 30, times: 1 }, [[1, 300]]),
    payments.doubled({ yuan: 30, times: 3 }, [[1, 600]]),
  ],
  [ACTIVITY.sevenDays]: [1, 2, 3].map(day => logins.day({ day }, reward(day))),
  [ACTIVITY.signIn]: [
    ...[1, 2, 3, 4, 5].map(day => signIn.everyday({ day }, reward(day))),
    signIn.ofMonth({ month: 6, day: 2 }, reward(62)),
    signIn.ofMonth({ month: 6, day: 4 }),
    signIn.special({ days: [2, 4] }),
  ],
  [ACTIVITY.adventures]: [adventures.offer({ row: 1, stage: 50, recharge: 130 }, reward(9))],
};

let slices: Record<string, object>;

// The activity list must be in its slice before the update, which asks for the uids found there.
// The rules are sent under the same uids, such as an id followed by "-1", or they would not be
// found again.
beforeEach(() => {
  const times = { openTimeS: NOW - 9, openTimeE: NOW + 9, showTimeS: NOW - 9, showTimeE: NOW + 9, timeType: 1 };
  slices = {
    actListInfo: {
      actDataList: { list: Object.keys(RULES).map(actId => ({ uid: `${actId}-1`, actId: Number(actId), ...times })) },
    },
  };
  const data = Object.fromEntries(Object.entries(RULES).map(([actId, rules]) => [`${actId}-1`, rules]));
  fakeTables(TABLES);
  fakeKivra({
    DataMgr: new data_mgr(),
    Http: { sendGetRequest: (_address: string, done: (reply: object) => void) => done({ data }) },
    NewStore: { getData: (key: string) => slices[key] ?? {}, getOpenProto: () => [], triggerDesignListener() {} },
    SdkMgr: { getPLANTFORM: () => 'here' },
    TaskMgr: { getTastByType: () => [] },
    TimeMgr: { getServTimes: () => NOW },
  });
  vi.stubGlobal('FirstRedBtnIds', {});
  vi.stubGlobal('HOST', '');
  // Must stand before the update: the answer to the download reads its length.
  vi.stubGlobal('ActProtoDatas', []);
  active().updateAct();
});

/**
 * Asked for at each use, since every test gets a new data manager.
 */
const active = () => kivra.DataMgr.getDataInst('Active');

it('make-ups go to the last missed days, and special days have the reward of the month', () => {
  // Days 2 and 3 were missed before day 4, and the single make-up goes to day 3. Days 2 and 4 are
  // special: day 2 takes reward 62 from month 6, while the month's rule for day 4 brings none and
  // leaves the everyday reward 4.
  slices.dayInfo = { month: 6, count: 2, supSign: 1, awdStatus: [2, 0, 0, 1, 0] };
  const days = active().setEveryDay();
  expect(days.map(({ signList }) => signList)).toEqual([[1], [], [3], [4], []]);
  expect(days.map(each => each.reward?.[0].id)).toEqual([1, 62, 3, 4, 5]);
  expect(active().getSignRedPoint()).toBe(true);
  // There are 31 statuses, yet 30 days come out. Missed days alone do not light the badge.
  slices.dayInfo = { month: 6, supSign: 0, awdStatus: [0, 0, 2, ...Array(28).fill(0)] };
  expect([active().setEveryDay().length, active().getSignRedPoint()]).toEqual([30, false]);
  // Two make-ups fall on days 29 and 30, the last missed ones before the 31st, which is ready.
  slices.dayInfo = { month: 5, supSign: 2, awdStatus: [...Array(30).fill(0), 1] };
  const last = active().setEveryDay().slice(-3);
  expect(last.map(({ signList }) => signList)).toEqual([[], [29], [30]]);
});

it('the first seven days tell how many were reached', () => {
  // Two of the three statuses are above 0, so every row tells 2 reached, beside the day it needs
  // itself.
  slices.SevenDay = { awdStatus: [2, 1, 0] };
  const rows = active().getSevenData();
  expect(rows.map(({ status, needNum, allNum }) => [status, needNum, allNum])).toEqual([
    [2, 1, 2],
    [1, 2, 2],
    [0, 3, 2],
  ]);
});

it('a pack brings the first bonus of its price that is left', () => {
  // One purchase has used up the first bonus of pack 2, so the second applies, with its limit of
  // 3. No rule has the price of pack 1, which gets 0.
  slices.DoubleRecharge = { list: [{ id: 2, count: 1 }] };
  expect(active().getFirstData()).toMatchObject([
    { buyid: 1, price: '6', bindingTimes: 0, buyCount: 0 },
    { buyid: 2, price: '30', diamondTimes: 600, bindingTimes: 2, limitCount: 3, buyCount: 1 },
  ]);
});

it('offers stay while they are on sale, or paid for and not over', () => {
  const offer = (status: number, expire: number, key = 1) => ({ key, status, expire, count: 0, limitBuy: 1 });
  // The first stays although its time is over, as it is on sale. The second is paid for but over,
  // and the fourth has a key without a rule, so both go.
  slices.adventrueInfo = { list: [offer(0, NOW - 1), offer(1, NOW - 1), offer(1, NOW + 1), offer(0, NOW + 1, 2)] };
  const { list, buttonList, redPoint } = active().getAdventureData();
  expect(list.map(({ buttonTxt, buyId }) => [buttonTxt, buyId])).toEqual(Array(2).fill(['30', 130]));
  expect([buttonList, redPoint, active().getAdventureRedPoint()]).toEqual([['奇遇', '奇遇'], [false, true], true]);
});

const gift = (status: number) => ({ recharge: 1, status, count: 1 });
// Each case fills one slice only. The statuses come as plain numbers or as objects with a
// `status`, and both forms have to call.
it.each<[what: string, calls: () => unknown, slice: string, value: object]>([
  ['a month card', () => active().getMonthRedPoint(), 'monthInfo', { monStatus: 1 }],
  [
    'a second tier of the first recharge',
    () => active().firstTwoOpen(),
    'newRechargeInfo',
    { rechargeInfo: { status: [2, 2, 2, 0, 1, 0] } },
  ],
  ['a daily gift', () => active().actDayPoint(1141), 'ActDay', { awdStatus: [gift(2), gift(1)] }],
  ['a treasure', () => active().actTreDayPoint(1146), 'Treasure', { awdStatus: [gift(1)] }],
  ['what was paid today', () => active().getDayTotalPoint(), 'dRechargeUpInfo', { 10043: { awdStatus: [0, 1] } }],
  ['recharge as a group', () => active().getRecPoint(), 'dRechargeUpInfo', { 10042: { awdStatus: [1] } }],
  ['a milestone of the lucky draw', () => active().luckDrawPoint(), 'LuckyInfo', { rwdStatus: [{ status: 1 }] }],
  ['an office', () => active().getWelfarePoint(), 'OfficialRank', { awdStatus: [{ id: 1, status: 1 }] }],
])('%s calls once it can be claimed', (_what, calls, slice, value) => {
  // Quiet at first, which proves that the slice set next is what makes it call.
  expect(calls()).toBeFalsy();
  slices[slice] = value;
  // Strictly true: the lucky draw and the welfare tab can also give a number, which would not pass
  // here.
  expect(calls()).toBe(true);
});

it('draws that are left are counted, until a milestone waits', () => {
  // 5 - 3 + 1 leaves 3 draws. The welfare tab passes the number on unchanged, as it asks the draw
  // first.
  slices.LuckyInfo = { rwdStatus: [{ status: 0 }], count: 5, costCount: 3, free: 1 };
  expect([active().luckDrawPoint(), active().getWelfarePoint()]).toEqual([3, 3]);
});
