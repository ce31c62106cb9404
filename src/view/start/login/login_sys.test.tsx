/*
 * Drives the real login screen through a whole login, with the managers around it faked. `frames`
 * lets time pass, `hear` plays the game server's answers, and the checks read the screen's state,
 * the set of open views and the calls that the fakes noted. Before each test the old screen is
 * destroyed, then fakes and session are renewed, and only then is a new screen built, since it may
 * turn to them as soon as it loads.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import err from '../../../../content/tables/common/err.json';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { Component, engine, type Node, prefab, scene } from '../../../engine';
import { renewSession, Step } from '../../../global/session';
import { LoginScreen } from './login_screen';
import { login_sys } from './login_sys';

/**
 * Only provides the four slots that `LoginScreen` wants from its caller; nothing moves them here.
 */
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
/**
 * A positive state is an opening time on the clock of `now`; negative ones count as open.
 */
const server = (id: number, state = -1) => ({ id, servid: id, name: `服${id}`, url: '', state });

let screen: login_sys;
let now: number;
let login: ReturnType<typeof signIn>;
/**
 * Names of the views shown and not closed since; `hideUI` does not take a name out.
 */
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
    noticeList: undefined as object[] | undefined,
    requestGameToken: vi.fn(() => {
      // Writes to the shared `login`, not to a local object, so `login` must be assigned before
      // the screen asks.
      login.authorInfo = {};
    }),
    requestServerInfo: () => {
      login.selectServer = server(2);
    },
    requestNoticeList() {
      login.noticeList = [];
    },
    // Its id differs from that of the selected server 2, otherwise the button for the newest
    // server would stay hidden.
    _selectNewServer: () => server(3, -3),
    clearAll: () => Object.assign(login, { authorInfo: null, selectServer: null }),
    showOpenSeverTips: vi.fn(),
    enterGame: vi.fn(() => {
      // Without this step the answers that follow would be ignored: `LoginEntry` takes a role id
      // only while asking or returning.
      globalThis.LoginStep = Step.Asking;
      return true;
    }),
  };
}

/** The way out, as far as this screen sees it. */
const leaveLogin = vi.fn((_why?: string) => {
  renewSession();
  open.clear();
  // Comes after the session is renewed, so the screen chooses again with a fresh login step.
  screen.chooseAgain();
});

const frames = (count: number, dt = 0.1) => {
  for (let i = 0; i < count; i++) engine.step(dt);
};
const hear = (name: string, message: object) => {
  kivra.NewStore.dispatchEvent(name, message);
};
const stateOf = (view: login_sys) => (view as unknown as { state: number }).state;

beforeAll(async () => {
  // The cast keeps TypeScript from resolving the path and asking for types of a plain script.
  await import('../../../../public/config.js' as string);
  await import('../../../global');
});

beforeEach(() => {
  // The mocks live as long as the module, so their calls would otherwise add up from test to test.
  vi.clearAllMocks();
  scene.destroyAllChildren();
  // the last screen lets go of its own store
  engine.step(0);
  fakeTables({ err });
  now = 1000;
  login = signIn();
  open = new Set();
  // Calls `opened` at once, so what waits for a view, such as hiding this screen behind the story,
  // is done when `showUI` returns.
  ViewMgr.showUI.mockImplementation((name: string, opened?: () => void) => {
    open.add(name);
    opened?.();
  });
  ViewMgr.closeUI.mockImplementation((name: string) => open.delete(name));
  const nothing = () => undefined;
  // The proxy answers any SDK method without an entry with a function that does nothing, so
  // reports need no fakes of their own.
  fakeKivra({
    LoginMgr: login,
    ViewMgr,
    Net,
    SdkMgr: new Proxy({ login: () => !!login.account }, { get: (own, key) => Reflect.get(own, key) ?? nothing }),
    Game: {
      enterGame: vi.fn(() => {
        // Leaves the fetching step, which is why role data that come a second time change nothing.
        globalThis.LoginStep = Step.Loading;
      }),
      leaveLogin,
    },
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
  Object.assign(globalThis, { GameInit: true });
  renewSession();
  const root = startScene.instantiate();
  scene.addChild(root);
  screen = root.getComponentsInChildren(login_sys)[0];
});

it('leads from the account to a server, and into the game when the server lets the player in', () => {
  frames(4);
  expect([stateOf(screen), screen.ndServer.active, screen.ndLoginBtn.active]).toEqual([CHECK_SELECT, true, true]);
  expect([screen.txtArea.string, screen.severName.string, screen.newSerName.string]).toEqual(['2区', '服2', '服3']);
  // One refusal: the screen must stay at the selection and open no loading view.
  login.enterGame.mockReturnValueOnce(false);
  // Despite its name, this is the tap that enters the game.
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
  // Only one call, however many frames pass: the loop awaits each fetch, and this test never
  // yields for the promise to go on.
  expect(fetchPref.mock.calls).toEqual([[first]]);
});

// The two cases meet the error while asking and while fetching, both steps at which it counts as
// the answer to the login.
it.each([
  ['the login itself', () => undefined],
  ['the request for the role', () => hear('MsgLoginRsp', { roleId: 5 })],
])('leaves the login when an error answers %s, and says which', (_what, goOn) => {
  frames(4);
  screen.didClickCloseBtn();
  goOn();
  hear('MsgError', { errorId: 4 });
  expect(leaveLogin.mock.calls).toEqual([['服务器尚未开放或正在维护']]);
  expect(stateOf(screen)).toBe(CHECK_SELECT);
  // late news of the same login
  hear('MsgLoginRsp', { roleId: 5 });
  hear('MsgError', { errorId: 4 });
  expect([leaveLogin.mock.calls.length, FirstLogin]).toEqual([1, true]);
});

it('lets a role go on over a new link, but no other one in its place', () => {
  frames(1);
  Object.assign(globalThis, { LoginStep: Step.Returning, RoleId: 5 });
  hear('MsgLoginRsp', { roleId: 5 });
  expect([Net.sendSaveProto.mock.calls.length, LoginStep]).toEqual([1, Step.Playing]);
  globalThis.LoginStep = Step.Returning;
  // Role 0 is not the remembered role 5, so the player is sent out and no second save goes out.
  hear('MsgLoginRsp', { roleId: 0 });
  expect([Net.sendSaveProto.mock.calls.length, leaveLogin.mock.calls.length]).toEqual([1, 1]);
});

it('asks for the role once, and hands over to the game when it comes', () => {
  frames(4);
  screen.didClickCloseBtn();
  hear('MsgLoginRsp', { roleId: 5 });
  // Ignored, because the step is already fetching and not creating; otherwise the role would be
  // requested twice.
  hear('MsgCreateRoleRsp', { msg: 5 });
  expect(Net.request.mock.calls).toEqual([['MsgRoleDataReq', { roleId: 5 }]]);
  hear('MsgRoleDataRsp', { lv: 9 });
  hear('MsgRoleDataRsp', { lv: 10 });
  // The level is still 9, so the second role data did not get through.
  expect([vi.mocked(kivra.Game.enterGame).mock.calls.length, screen.node.active, oldLv]).toEqual([1, false, 9]);
});

it('tells the story to an account without a role, but not on a server that opens later', () => {
  frames(4);
  // Opens at 1060 while the clock stands at 1000, so an account without a role gets the opening
  // tips and not the story.
  login.selectServer = server(4, now + 60);
  screen.didClickCloseBtn();
  hear('MsgLoginRsp', { roleId: 0 });
  expect([stateOf(screen), FirstLogin, open.size, login.showOpenSeverTips.mock.calls.length]).toEqual([
    CHECK_SELECT,
    true,
    0,
    1,
  ]);
  // The clock reaches the opening time, and one frame is enough for the state to turn from 1060 to
  // -3.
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
  // A single frame only begins the new sign-in; no server is selected yet.
  expect(login.enterGame).not.toHaveBeenCalled();
  frames(9);
  expect([login.enterGame.mock.calls.length, open.has('login_GongG_pop')]).toEqual([1, false]);
});

// Touches 0.4 s apart beat the pause of 0.5 s and add up to five. At 0.6 s the count falls back to
// 0 before each next touch, and four touches are too few at any pace.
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
  // One step as long as the versions stay, after which the text is empty again.
  frames(1, 30);
  expect(screen.txtVersions.string).toBe('');
});
