/*
 * Checks what the player is paid and what the views say about it: milestones, victory, defeat, a
 * gift code and time spent away. The tests open views directly and call their handlers. All of
 * them share one client and one role, so stage, gold and link are as the test before has left
 * them; the order of the tests matters. Before a result view opens, the globals that it works with
 * are set by hand.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { afterEach, beforeAll, expect, it, vi } from 'vitest';
import { BUTTON, CURRENCY, ITEM } from '../content/names';
import { HOUR } from '../content/rules/time';
import type { result_lose_sys } from '../src/view/main/results/result_lose_sys';
import type { result_win_sys } from '../src/view/main/results/result_win_sys';
import type { battle_reward_sys } from '../src/view/main/stage/battle_reward_sys';
import type { battle_reward_unit } from '../src/view/main/stage/battle_reward_unit';
import { pass, signIn, startClient, until } from './client';
import { useWorld } from './world';

const stage = useWorld({ testers: ['lumeng'] });

/**
 * Shows a view and waits for its script. `T` is only a cast, so the caller has to pair it with the
 * right name.
 */
const open = async <T>(name: string, data?: object): Promise<T> => {
  kivra.ViewMgr.showUI(name, null, 0, data);
  await until(() => kivra.ViewMgr.getUIJsByName(name));
  return kivra.ViewMgr.getUIJsByName(name) as T;
};
const role = () => kivra.NewStore.getData('roleInfo').roleData!;
/**
 * Returns only when the store has the new stage, so that a view opened next already counts with
 * it.
 */
const win = async (passLv: number) => {
  kivra.Net.request(Proto_MAP.System.MsgGmReq, { gmcmd: `setpass ${passLv}` });
  await until(() => kivra.NewStore.getData('PassLv').passLv === passLv);
};

beforeAll(async () => {
  Object.assign(globalThis, { CloseAgreement: true });
  await startClient(stage.world);
  kivra.LoginMgr.account = 'lumeng';
  await signIn();
  kivra.Net.request(Proto_MAP.Login.MsgCreateRoleReq, { name: '子明', job: 1, sex: 1 });
  await until(() => FirstLoadEnd);
  // functions that open would celebrate over everything, and bring gold and coins at any moment
  kivra.TimeMgr.stop();
});

afterEach(() => {
  vi.restoreAllMocks();
});

it('pays a milestone once, and puts it behind those that wait or are still ahead', async () => {
  await win(12);
  const view = await open<battle_reward_sys>('battle_reward_sys');
  const row = (index: number) => view.vwReward.getItem(index)?.getComponent('battle_reward_unit') as battle_reward_unit;
  const shown = () =>
    [0, 1, 2, 3].map(index => {
      const { txtMissionNum, ndGet, ndGo } = row(index);
      return `${txtMissionNum.string} ${ndGet.active ? 'get' : ndGo.active ? 'go' : 'taken'}`;
    });
  // `shown` reads four rows and would throw on one that is not there yet.
  await until(() => row(3));
  expect(shown()).toEqual(['通关第3关 get', '通关第6关 get', '通关第10关 get', '通关第15关 go']);
  const { coin = 0 } = role();
  row(0).didClickGet();
  await until(() => shown()[0] === '通关第6关 get');
  expect(shown()).toEqual(['通关第6关 get', '通关第10关 get', '通关第15关 go', '通关第20关 go']);
  // At least, not exactly: the role may be given coins from elsewhere in the meantime.
  expect(role().coin).toBeGreaterThanOrEqual(coin + 10_000);
  const { list } = kivra.NewStore.getData('PassReward');
  // The store lists milestone 1 as paid, and the view has moved it from the first place to the
  // very last.
  expect([list, view.vwReward._dataList?.at(-1)]).toMatchObject([[1], { cfgData: { id: 1 }, isPass: true }]);
  view.close();
});

it('celebrates a victory for three seconds, with the way to the next milestone', async () => {
  // Counts the calls without opening anything; `afterEach` puts the real method back.
  const back = vi.spyOn(kivra.CombatMgr, 'openBatEndUI').mockImplementation(() => {});
  Object.assign(globalThis, { BattleType: 1, isHistory: false, ProReward: [{ id: CURRENCY.coin, count: 5 }] });
  const view = await open<result_win_sys>('result_win_sys', { reward: [{ id: CURRENCY.coin, count: 5 }] });
  await until(() => view.txtCloseTime.string);
  // The first test left the role at stage 12, so the milestone at 15 is 3 stages away.
  expect([view.txtCloseTime, view.txtMissionNum, view.txtMissionRwd].map(({ string }) => string)).toEqual([
    ...['3秒后关闭', '再过3关可得', '夏侯惇'],
  ]);
  // The view closes by itself; a precision of 0 allows less than half a second either way.
  expect(await until(() => !view.isValid)).toBeCloseTo(3, 0);
  await pass(0.1);
  expect([back.mock.calls.length, ProReward]).toEqual([1, null]);

  // a series of battles goes on by itself
  globalThis.BattleType = 24;
  const next = await open<result_win_sys>('result_win_sys');
  expect([next.ndReward.active, next.ndTopMission.active]).toEqual([false, false]);
  const setNextBat = vi.fn();
  // Bound before the spy is set, so it still leads to the real method. Looked up later, it would
  // call the mock, which would call itself without end.
  const find = kivra.ViewMgr.getUIJsByName.bind(kivra.ViewMgr);
  vi.spyOn(kivra.ViewMgr, 'getUIJsByName').mockImplementation(name =>
    name === 'fight_bat_sys' ? ({ setNextBat } as never) : find(name),
  );
  next.close();
  await pass(0.1);
  // The series went on through `setNextBat`; the count of `back` is still the 1 from the first
  // victory.
  expect([setNextBat.mock.calls.length, back.mock.calls.length]).toEqual([1, 1]);
});

it('tells after a defeat what it brought all the same, and leads to what makes stronger', async () => {
  const reward = [{ id: CURRENCY.coin, count: 5 }];
  Object.assign(globalThis, { BattleType: 21, ProReward: reward, ProBattleType: 21 });
  const tips = vi.spyOn(kivra.ViewMgr, 'showBuyMallSuccTips');
  const view = await open<result_lose_sys>('result_lose_sys');
  expect(tips).toHaveBeenCalledWith({ list: reward });
  expect(ProBattleType).toBeNull();
  expect(view.ndWays.children.filter(way => way.active).map(way => way._nickName)).toEqual([
    BUTTON.heroes,
    ITEM.quenchingOil,
  ]);
  // From here on views are only recorded by name and none opens.
  const opened = vi.spyOn(kivra.ViewMgr, 'showUI').mockImplementation(() => {});
  view.didClickWay(undefined as never, BUTTON.heroes);
  await pass(0.1);
  expect(opened.mock.calls.map(([name]) => name)).toEqual(['global_overlord_sys', 'card_main_sys']);
});

it('is paid once for a request whose answer was lost with the link', async () => {
  const PILL = ITEM.breakthroughPill;
  const owned = () => kivra.DataMgr.getDataInst('Bag').getItemCount(PILL);
  const paid = vi.fn();
  // Notes each gain of the pill by its count, so a second payment would show up as a second call.
  kivra.NewStore.addStateLister(({ list = [] }) => {
    const gain = list.find(({ id }) => id === PILL);
    if (gain) paid(gain.count);
  }, 'MsgRewardUpdate');
  const before = owned();
  kivra.Net.request(Proto_MAP.Gift.MsgCDKReq, { key: 'SANGUO' });
  // The request is on its way, but the client no longer hears anything on this socket, so the
  // answer is lost to it.
  Object.assign((kivra.Net as unknown as { sio: WebSocket }).sio, { onmessage: null });
  // Real time for the server to deal with the request before the link is cut.
  await sleep(50);
  stage.world.dropLinks();
  await until(() => paid.mock.calls.length);
  // Exactly one gain was told, and it equals what the bag has grown by.
  expect(paid.mock.calls).toEqual([[owned() - before]]);
});

it('offers what an absence has earned, and takes gold for more of it', async () => {
  const { clock } = stage.world;
  stage.world.dropLinks();
  // the server has to notice before the time goes by
  await sleep(20);
  // `HOUR` is in seconds and the clock in milliseconds. That makes 8970 seconds, half a minute
  // short of the 2 hours 30 that the view is to show.
  clock.set(clock.now() + (2.5 * HOUR - 30) * 1000);
  await until(() => kivra.ViewMgr.getUIJsByName('offline_sys'));
  const view = kivra.ViewMgr.getUIJsByName('offline_sys')!;
  expect([view.txtLastTime.string, view.txtNowOffTime.string]).toEqual(['无', '2小时30分']);
  const { gold, exp = 0 } = role();
  // Without a link the click must neither close the view nor cost anything.
  kivra.Net.online = false;
  view.didClickDouble();
  kivra.Net.online = true;
  expect(view.isValid).toBe(true);
  view.didClickDouble();
  // Both clicks together have cost 30 gold, so the one made offline took none.
  await until(() => role().gold === gold - 3 * 10);
  expect(role().exp).toBeGreaterThan(exp);
  expect(view.isValid).toBe(false);
});
