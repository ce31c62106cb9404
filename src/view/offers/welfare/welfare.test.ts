/*
 * Tests the sign-in page, its days, the online reward and the achievements on a stage with a faked
 * `kivra`. `now`, `gold`, `sent` and `ask` are shared: the fakes read the first two and write the
 * others. `beforeEach` sets them back, and a test changes time or money by plain assignment.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { openContent } from '../../../../test/content';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import { engine, input } from '../../../engine';
import signDay from './main_sign_unit.prefab';
import onlineRow from './main_welfare_unit.prefab';
import signPage from './sign_sys.prefab';
import achievements from './task_achieve_sys.prefab';

const HALF_AN_HOUR = 1800;

let now = 0;
let gold = 0;
/**
 * Holds sent sign lists and shown tips alike, so one array tells whether a press led to a request
 * or to a refusal.
 */
let sent: unknown[];
let ask: { describe: string; sureCallback(): void } | undefined;

beforeAll(() => {
  // With `Activity` empty the names of requests are undefined, which does no harm as the fake
  // `request` looks only at `signList`.
  vi.stubGlobal('Proto_MAP', { Activity: {} });
  openContent();
});

beforeEach(() => {
  [now, gold, sent, ask] = [1_000_000, 100, [], undefined];
  fakeKivra({
    DataMgr: { getDataInst: () => ({ getRoleData: () => ({ gold }) }) },
    Net: { request: (_name: unknown, { signList }: { signList: number[] }) => sent.push(signList) },
    TimeMgr: { getServTimes: () => now },
    ViewMgr: { showAlert: (question: typeof ask) => (ask = question), showTips: (text: string) => sent.push(text) },
  });
});

it('time online goes on while the page sleeps, and brings the reward when it is up', () => {
  const row = onStage(onlineRow);
  const entry = { actId: 1, reward: [], name: '', showType: 3, click: vi.fn() };
  // Ten seconds are missing, so 1790 are counted: 29 whole minutes of 30.
  row.initData(0, { ...entry, status: 0, needNum: HALF_AN_HOUR, onlineTime: HALF_AN_HOUR - 10 });
  const { lbLeft, lbReached, lbAll, ndTime } = row;
  expect([lbLeft.string, lbReached.string + lbAll.string]).toEqual(['还需00:00:10', '29/30']);
  // The clock moves by ten seconds while the engine steps a hundredth, which proves that the count
  // follows server time and not `dt`. At exactly 1800 the row still waits.
  now += 10;
  engine.step(0.01);
  expect([ndTime.active, row.row.ndClaim.active]).toEqual([true, false]);
  now += 1;
  engine.step(0.01);
  expect([ndTime.active, row.row.ndClaim.active]).toEqual([false, true]);
});

it.each([
  ['today is signed at once', 1, [9], 100, undefined, [[9]]],
  ['a missed day costs gold', 0, [9], 100, '是否花费20元宝补签？', [[9]]],
  ['which the player may not have', 0, [9], 19, '是否花费20元宝补签？', ['元宝不足']],
  ['a day beyond the make-ups is lost', 0, [], 100, undefined, []],
  ['a signed day is done', 2, [9], 100, undefined, []],
])('%s', (_what, status, signList, owned, question, result) => {
  gold = owned;
  const day = onStage(signDay);
  day.initData(0, { day: 9, status, signList, count: 0, month: 1, supDays: 0, reward: [] });
  // on the picture of its reward
  for (const type of ['touch-start', 'touch-end'] as const) input.post(type, 1, { x: 0, y: 0 });
  engine.step(0);
  // Agrees to the question if one was asked; in the other cases `ask` is still undefined and
  // nothing happens.
  ask?.sureCallback();
  expect([ask?.describe, sent]).toEqual([question, result]);
});

it('the platform hears of a sign-in before the page shows it', () => {
  const done: string[] = [];
  // `push` returns the new length, which is truthy, so the fake records the call and still hands
  // an empty list to the page.
  fakeKivra({
    DataMgr: { getDataInst: () => ({ setEveryDay: () => done.push('shown') && [] }) },
    SdkMgr: { reportSignin: () => done.push('reported') },
  });
  onStage(signPage);
  kivra.NewStore.triggerDesignListener('MsgSignRwdRsp');
  // The first entry comes from opening the page, the other two from the message.
  expect(done).toEqual(['shown', 'reported', 'shown']);
});

it('achievements open at the reward that waits, also below the edge', () => {
  // Only the last of eight can be claimed, so the page has to move to reach it.
  const tasks = [0, 1, 2, 3, 4, 5, 6, 7].map(id => ({ id: String(id), canGet: id === 7 }));
  fakeKivra({ TaskMgr: { getTastByType: () => tasks } });
  const { svRewards } = onStage(achievements);
  for (let time = 0; time < 1; time += 0.1) engine.step(0.1);
  expect(svRewards.getItem(7)).toBeDefined();
});
