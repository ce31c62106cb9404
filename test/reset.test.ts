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
    kivra.Game.reconnect();
    expect(Object.keys((kivra.NewStore as unknown as { _dataList: object })._dataList)).toEqual([]);
    kivra.LoginMgr.account = 'guojia';
    await until(() => kivra.LoginMgr.selectServer);
    await pass(8);
    expect(scenery()).toBe(1);
    counts.push(left());
    await signIn();
  }
  expect(counts[2]).toEqual(counts[1]);
}, 30_000);
