/*
 * Leaves and enters the game repeatedly within one client, to see that a reset clears what
 * belonged to the role. The first test plays three rounds and counts what is left after each. The
 * second lets a login fail in two ways, through a role the server does not find and through a
 * server that is silent; it starts from the role that the first test leaves signed in.
 */
import { beforeAll, expect, it } from 'vitest';
import { engine } from '../src/engine';
import { pass, signIn, startClient, until } from './client';
import { useWorld } from './world';

const stage = useWorld();

beforeAll(async () => {
  Object.assign(globalThis, { CloseAgreement: true });
  await startClient(stage.world);
  kivra.LoginMgr.account = 'guojia';
});

/** Large pictures of the login screen that somebody holds. */
const scenery = () => kivra.CountMgr.count('Res', `${RES_SERVER}art/login/sky.png`);

const left = () => {
  const { NewStore, ViewMgr } = kivra;
  const listeners = Object.values(NewStore._stateListeners).reduce((sum, { data }) => sum + data.size, 0);
  return { timers: engine.scheduler.size, listeners, views: ViewMgr.getShowUINum() };
};

it('a full reset leaves nothing of the role alive, however often one plays', async () => {
  await signIn();
  kivra.Net.request(Proto_MAP.Login.MsgCreateRoleReq, { name: '郭奉孝', job: 4, sex: 1 });
  const counts: object[] = [];
  for (let round = 0; round < 3; round++) {
    await until(() => kivra.ViewMgr.getUIByName('main_sys') && !Loading);
    await pass(2);
    expect(scenery()).toBe(0);
    // whoever leaves it is led to the hall, but not now
    kivra.ViewMgr.showUI('city_general_sys');
    await until(() => kivra.ViewMgr.getUIByName('city_general_sys'));
    Object.assign(globalThis, { GroupUid: { 1: [7] }, lastPMRoleId: 7, AutoFight: true });
    kivra.Game.reconnect();
    // Looked at without waiting: the globals and the store have to be cleared by the time
    // `reconnect` returns.
    expect([RoleId, GroupUid, lastPMRoleId, AutoFight]).toEqual([null, {}, null, false]);
    expect(Object.keys((kivra.NewStore as unknown as { _dataList: object })._dataList)).toEqual([]);
    kivra.LoginMgr.account = 'guojia';
    await until(() => kivra.LoginMgr.selectServer);
    await pass(8);
    expect(scenery()).toBe(1);
    expect(kivra.ViewMgr.getUIByName('city_command_sys')).toBeFalsy();
    counts.push(left());
    await signIn();
  }
  // The first round is not compared, as the client may build things then that it keeps for good.
  // Whatever piles up with each reset would make the third count differ from the second.
  expect(counts[2]).toEqual(counts[1]);
});

it('leads back to the choice of servers, and says why, when a login is not answered or finds another role', async () => {
  const { ViewMgr, LoginMgr, Game } = kivra;
  const alert = () => ViewMgr.getUIJsByName('common_alert6_pop');
  const isBack = () =>
    Game._loginJs.ndLoginBtn.active && !Loading && LoginMgr.selectServer && ViewMgr.getShowUINum() === 1;
  await until(() => ViewMgr.getUIByName('main_sys') && FirstLoadEnd);
  // The client now holds a role id that is not the account's, and the cut link makes it log in
  // again.
  globalThis.RoleId = 4711;
  stage.world.dropLinks();
  await until(() => alert()?.rtDescribe.string.includes('角色已不在'));
  expect([isBack(), LoginMgr.account, RoleId]).toEqual([true, 'guojia', null]);
  alert()?.onBtnSureClick();

  stage.world.silent = true;
  Game._loginJs.didClickCloseBtn();
  // `until` gives the seconds it waited. A precision of -1 allows less than 5 either way, so
  // between 25 and 35 pass.
  expect(await until(() => alert()?.rtDescribe.string.includes('连接服务器失败'))).toBeCloseTo(30, -1);
  expect(isBack()).toBe(true);
  stage.world.silent = false;
  Game._loginJs.didClickCloseBtn();
  await until(() => FirstLoadEnd);
});
