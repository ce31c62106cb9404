import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import err from '../../../../content/tables/common/err.json';
import { fakeKivra } from '../../../../test/fake_kivra';
import { Component, engine, type Node, prefab, scene } from '../../../engine';
import { useTables } from '../../../tables/config';
import { LoginScreen } from './login_screen';
import { login_sys } from './login_sys';

class start_scene extends Component {
  ndLogin!: Node;
  ndLeft!: Node;
  ndRight!: Node;
  ndEnter!: Node;
}

const startScene = prefab(start_scene, ui => (
  <node width={720} height={1280}>
    <LoginScreen node={ui.ndLogin} leftArrow={ui.ndLeft} rightArrow={ui.ndRight} enter={ui.ndEnter} />
  </node>
));

const { CHECK_ACCOUNT, CHECK_SELECT, DEFAULT } = login_sys.LoginState;
const LOADING = 'loading_login_sys';
const server = (id: number, state = -1) => ({ id, servid: id, name: `服${id}`, url: '', state });

let screen: login_sys;
let now: number;
let login: ReturnType<typeof signIn>;
let open: Set<string>;
const ViewMgr = { showUI: vi.fn(), closeUI: vi.fn(), hideUI: vi.fn(), showAlert: vi.fn() };
const fetchPref = vi.fn(async (_name: string) => {});
const Net = { close: vi.fn(), request: vi.fn(), sendSaveProto: vi.fn() };

/** A sign-in whose every answer is already there; `enterGame` lets the player in. */
function signIn() {
  return {
    account: '赵云',
    authorInfo: null as object | null,
    selectServer: null as ReturnType<typeof server> | null,
    noteShow: false,
    requestGameToken: vi.fn(() => {
      login.authorInfo = {};
    }),
    requestServerInfo: () => {
      login.selectServer = server(2);
    },
    requestNoticeList() {},
    _selectNewServer: () => server(3, -3),
    clearAll: () => Object.assign(login, { authorInfo: null, selectServer: null }),
    showOpenSeverTips: vi.fn(),
    enterGame: vi.fn(() => {
      Object.assign(globalThis, { Loading: true, IsLogin: true });
      return true;
    }),
  };
}

const frames = (count: number, dt = 0.1) => {
  for (let i = 0; i < count; i++) engine.step(dt);
};
const hear = (name: string, message: object) => {
  kivra.NewStore.dispatchEvent(name, message);
};
const stateOf = (view: login_sys) => (view as unknown as { state: number }).state;

beforeAll(async () => {
  await import('../../../../public/config.js' as string);
  await import('../../../global');
});

beforeEach(() => {
  vi.clearAllMocks();
  scene.destroyAllChildren();
  // the last screen lets go of its own store
  engine.step(0);
  useTables({ text: name => (name === 'err.json' ? JSON.stringify(err) : null) });
  now = 1000;
  login = signIn();
  open = new Set();
  ViewMgr.showUI.mockImplementation((name: string, opened?: () => void) => {
    open.add(name);
    opened?.();
  });
  ViewMgr.closeUI.mockImplementation((name: string) => open.delete(name));
  const nothing = () => undefined;
  fakeKivra({
    LoginMgr: login,
    ViewMgr,
    Net,
    SdkMgr: new Proxy({ login: () => !!login.account }, { get: (own, key) => Reflect.get(own, key) ?? nothing }),
    Game: { canTouch: nothing, enterGame: vi.fn(), scheduleOnce: nothing },
    Http: { addParam: nothing, sendGetRequest: nothing },
    ResMgr: {
      initLoginConfig: nothing,
      initGameConfig: (done: () => void) => done(),
      fetchPref,
      loadPref: nothing,
      getRemoteVer: () => 'client: 7',
    },
    TimeMgr: { getServTimes: () => now },
  });
  vi.stubGlobal('Proto_MAP', { Role: { MsgRoleDataReq: 'MsgRoleDataReq' } });
  const flags = { GameInit: true, FirstLogin: true, IsLogin: false, Loading: false, RequestRoleData: false };
  Object.assign(globalThis, flags, { reconnect: false });
  const root = startScene.instantiate();
  scene.addChild(root);
  screen = root.getComponentsInChildren(login_sys)[0];
});

it('leads from the account to a server, and into the game when the server lets the player in', () => {
  frames(4);
  expect([stateOf(screen), screen.ndServer.active, screen.ndLoginBtn.active]).toEqual([CHECK_SELECT, true, true]);
  expect([screen.txtArea.string, screen.severName.string, screen.newSerName.string]).toEqual(['2区', '服2', '服3']);
  login.enterGame.mockReturnValueOnce(false);
  screen.didClickCloseBtn();
  expect([stateOf(screen), open.has(LOADING)]).toEqual([CHECK_SELECT, false]);
  screen.didClickCloseBtn();
  expect([stateOf(screen), open.has(LOADING)]).toEqual([DEFAULT, true]);
});

it.each([
  [1, 'loading_login_sys'],
  [0, 'login_story_sys'],
])('fetches what comes next while the player reads: with %i roles first %s', (isHaveRole, first) => {
  Object.assign(login, { isHaveRole });
  frames(4);
  expect(fetchPref).not.toHaveBeenCalled();
  frames(20);
  expect(fetchPref.mock.calls).toEqual([[first]]);
});

it.each([
  ['the link fails', () => screen.enterFailed(), 1],
  ['nobody answers', () => frames(301), 1],
  ['the answer is an error, which tells by itself', () => hear('MsgError', { errorId: 3 }), 0],
])('leads back to the server when %s', (_why, fail, alerts) => {
  frames(4);
  screen.didClickCloseBtn();
  fail();
  expect([stateOf(screen), Loading, IsLogin, open.has(LOADING)]).toEqual([CHECK_SELECT, false, false, false]);
  expect(Net.close).toHaveBeenCalledTimes(1);
  expect(ViewMgr.showAlert).toHaveBeenCalledTimes(alerts);
  // late news of the same failure
  screen.enterFailed();
  hear('MsgLoginRsp', { roleId: 5 });
  expect([ViewMgr.showAlert.mock.calls.length, open.has(LOADING), FirstLogin]).toEqual([alerts, false, true]);
});

it('asks for the role once, and hands over to the game when it comes', () => {
  frames(4);
  screen.didClickCloseBtn();
  vi.spyOn(kivra.NewStore, 'getData').mockReturnValue({ roleInfo: { roleId: 5 } } as never);
  hear('MsgLoginRsp', { roleId: 5 });
  hear('MsgCreateRoleRsp', { msg: 5 });
  expect(Net.request.mock.calls).toEqual([['MsgRoleDataReq', { roleId: 5 }]]);
  hear('MsgRoleDataRsp', { lv: 9 });
  hear('MsgRoleDataRsp', { lv: 10 });
  expect([vi.mocked(kivra.Game.enterGame).mock.calls.length, screen.node.active, oldLv]).toEqual([1, false, 9]);
  hear('MsgLoginRsp', { roleId: 5 });
  expect(Net.sendSaveProto).toHaveBeenCalledTimes(1);
});

it('tells the story to an account without a role, but not on a server that opens later', () => {
  frames(4);
  login.selectServer = server(4, now + 60);
  screen.didClickCloseBtn();
  hear('MsgLoginRsp', { roleId: 0 });
  expect([stateOf(screen), FirstLogin, open.size, login.showOpenSeverTips.mock.calls.length]).toEqual([
    CHECK_SELECT,
    true,
    0,
    1,
  ]);
  now += 60;
  frames(1);
  expect(login.selectServer.state).toBe(-3);
  screen.didClickCloseBtn();
  hear('MsgLoginRsp', { roleId: 0 });
  expect([open.has('login_story_sys'), IsNewRole, screen.node.active]).toEqual([true, true, false]);
});

it('enters again by itself as soon as a server is selected, once', () => {
  frames(4);
  open.add('login_GongG_pop');
  screen.swithAccount();
  expect([stateOf(screen), screen.ndServer.active]).toEqual([CHECK_ACCOUNT, false]);
  screen.enterAgain();
  frames(1);
  expect(login.enterGame).not.toHaveBeenCalled();
  frames(9);
  expect([login.enterGame.mock.calls.length, open.has('login_GongG_pop')]).toEqual([1, false]);
});

it.each([
  [5, 0.4, 'client: 7'],
  [5, 0.6, ''],
  [4, 0.1, ''],
])('shows the versions after %i touches, %f s apart: "%s"', (touches, pause, text) => {
  for (let i = 0; i < touches; i++) {
    frames(1, pause);
    screen.ndVerClick.emit('touch-end');
  }
  expect(screen.txtVersions.string).toBe(text);
  frames(1, 30);
  expect(screen.txtVersions.string).toBe('');
});
