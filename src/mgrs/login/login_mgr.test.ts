/*
 * Drives the login manager from an account through token, server list and choice of server to the
 * message for the game server, and along the ways that end early. The HTTP helper is the real one:
 * the first test uses it against the world's login server, later ones put their own fetch beneath
 * it. The link to the game server is a mock whose outcome a test plays by calling succ or fail.
 * Globals, mocks and the manager are set up anew before each test, since the login code keeps much
 * of its state in globals.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { beforeEach, expect, it, vi } from 'vitest';
import { DAY } from '../../../content/rules/time';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import { useWorld } from '../../../test/world';
import '../../global';
import type { RealNameReply, RoleEntry, ServerEntry } from '../../../content/schema/login';
import { engine } from '../../engine';
import { renewSession, Step } from '../../global/session';
import { lang } from '../../tables/lang_cn';
import { Http } from '../net/http';
import { login_mgr } from './login_mgr';

const NOW = 1_800_000_000;

const stage = useWorld();
const requestList = vi.fn();
const request = vi.fn();
const showAlert = vi.fn();
const reportRegister = vi.fn();
const leaveLogin = vi.fn();
const reconnect = vi.fn();
const log = vi.spyOn(console, 'log').mockReturnValue();

/**
 * Stands in for the game's guard on late answers. A callback remembers the generation in which it
 * was wrapped, so raising the counter silences all that were wrapped before. The counter need not
 * go back between tests, as only equality counts.
 */
const game = {
  loginGeneration: 0,
  leaveLogin,
  reconnect,
  thisLogin(call: (...values: unknown[]) => void) {
    const generation = game.loginGeneration;
    return (...values: unknown[]) => {
      if (generation === game.loginGeneration) call(...values);
    };
  },
};
const connect = vi.fn<(options: { url: string; succ: () => void; fail: () => void }) => void>();

let mgr: login_mgr;

// Clearing the mocks drops their recorded calls but keeps the silenced console.log. Stubs of the
// previous test, such as fetch, must go before the new ones are set.
beforeEach(() => {
  renewSession();
  vi.clearAllMocks();
  vi.unstubAllGlobals();
  mgr = new login_mgr();
  // Proto_MAP has to exist: without it loginOpenSocket puts itself off by a tenth of a second, and
  // connect would not have been called when enterGame returns.
  const globals = {
    HOST: `${stage.world.url}/login/`,
    PLANTFORM: 'VOKSAL',
    TestVer: '0',
    ChannelId: '',
    TimeGames: 1,
    SpeclServer: false,
    // every message by its own name
    Proto_MAP: new Proxy(
      {},
      { get: (_, model) => new Proxy({}, { get: (_, name) => `${String(model)}.${String(name)}` }) },
    ),
  };
  for (const [name, value] of Object.entries(globals)) vi.stubGlobal(name, value);
  fakeKivra({
    Http,
    Game: game,
    LoginMgr: mgr,
    Net: { connect, request, requestList },
    ViewMgr: { showAlert },
    TimeMgr: { getServTimes: () => NOW },
    SkillMgr: { removeRotateNd() {} },
    SdkMgr: {
      reportRegister,
      getPLANTFORM: () => 'VOKSAL',
      getPlatformData: () => [''],
      reportSeverClickStart() {},
      reportLoadingStart2() {},
      wxReportPerformance() {},
    },
  });
});

/**
 * A state of -1 is below the opening times and is not maintenance, so such a server can be chosen
 * and entered.
 */
function server(servid: number, state = -1): ServerEntry {
  return { id: servid, servid, name: `S${servid}`, url: `s${servid}:1`, state };
}

/**
 * The last login orders the servers, while the last logout decides whether the player was away too
 * long.
 */
function role(serverid: number, lastlogin: number, lastlogout = lastlogin): RoleEntry {
  return { serverid, roleid: 1, lastlogin, lastlogout };
}

it('goes with the login server from an account to the game login, and tells no log the token', async () => {
  const items = new Map<string, string>();
  vi.stubGlobal('localStorage', { setItem: (key: string, text: string) => items.set(key, text) });
  vi.stubGlobal('SaveAccount', true);
  mgr.account = '关羽&=#+';
  mgr.requestGameToken();
  // Token, expiry and the saved entry are set in the same callback as authorInfo, so they can be
  // checked right after it.
  await vi.waitUntil(() => mgr.authorInfo);
  expect(JSON.parse(items.get('authorInfo')!)).toEqual({ account: mgr.account, expireTime: mgr.expireTime });

  mgr.requestServerInfo();
  await vi.waitUntil(() => mgr.selectServer);
  expect(mgr.isNewServer).toBe(true);
  expect(mgr.enterGame()).toBe(true);
  const [{ url, succ, fail }] = connect.mock.calls[0];
  expect(url).toBe(new URL(stage.world.url).host);
  succ();
  const message = { accountId: mgr.account, token: mgr.token, serverId: ServerId, platdata: [''], subplat: '' };
  expect(request).toHaveBeenCalledExactlyOnceWith('Login.MsgLoginReq', { ...message, platform: 'VOKSAL' });
  expect(mgr.token).toBeTruthy();
  expect(JSON.stringify(log.mock.calls)).not.toContain(mgr.token);

  // The step is still Asking, as enterGame left it, and only then does a failed link leave the
  // login.
  fail();
  expect(leaveLogin).toHaveBeenCalledOnce();
});

it.each([
  ['the server played last', [role(3, NOW - 90), role(7, NOW - 60)], [], 7, false],
  ['a new one after a long absence', [role(3, NOW - 31 * DAY)], [], 7, true],
  ['the newest that is open, also under maintenance', [], [server(9, NOW + 60), server(8, -4)], 8, true],
])('chooses %s', (_, accounlist, more, chosen, isNew) => {
  // Without roles this gives 0, which turns the absence check off. With 30, an empty list would
  // count as a long absence and set SpeclServer.
  vi.stubGlobal('PlayerLoginTimeout', accounlist.length && 30);
  mgr.serverInfo = { result: true, serverlist: [server(3), server(7), ...more], accounlist };
  mgr.selectDefaultServer();
  expect([ServerId, mgr.isNewServer]).toEqual([chosen, isNew]);
  expect(reportRegister).toHaveBeenCalledTimes(isNew ? 1 : 0);
  // The row with 31 days of absence has set SpeclServer. Left on, it would keep the next account
  // from the server it played last.
  mgr.clearAll();
  expect(SpeclServer).toBe(false);
});

it('keeps players out of closed servers, unless they may test them', () => {
  fakeTables({ err: { 37013: { content: '37013' }, 37031: { content: '37031' } } });
  Object.assign(lang, { WeiHu: 'closed', WillStart: ' opens', MONTH1: 'M', DAY1: 'D', OpenService: '!' });
  // Months count from 0, so 2 is March and the alert reads 03M04D.
  const opening = new Date(2030, 2, 4, 5, 6).getTime() / 1000;
  mgr.selectServer = server(1, opening);
  expect(mgr.enterGame()).toBe(false);
  mgr.selectServer = server(1, -4);
  expect(mgr.enterGame()).toBe(false);
  const said = showAlert.mock.calls.map(([{ title, describe }]) => [title, describe]);
  expect(said).toEqual([
    ['37031', 'S1 opens 03M04D 05:06 !'],
    ['37013', 'closed'],
  ]);
  // The server is still the one under maintenance; for a white account its state is taken as 0,
  // which passes both checks.
  mgr._isWhite = 1;
  expect(mgr.enterGame()).toBe(true);
});

it('never takes one account for another', async () => {
  const waiting: ((answer: Response) => void)[] = [];
  vi.stubGlobal('fetch', () => new Promise<Response>(resolve => waiting.push(resolve)));
  // Takes the newest request first, so zhangfei is answered before guanyu, whose late answer must
  // then be dropped. The short sleep lets the reply reach its callback.
  const answerLast = async (body: object) => {
    waiting.pop()!(Response.json(body));
    await sleep(5);
  };
  for (const account of ['guanyu', 'zhangfei']) {
    mgr.account = account;
    mgr.requestGameToken();
  }
  await answerLast({ authinfo: { token: 'of zhangfei' } });
  await answerLast({ authinfo: { token: 'of guanyu' } });
  expect(mgr.token).toBe('of zhangfei');

  mgr.requestServerInfo();
  await answerLast({ result: false });
  // The refused list has already sent a token request and scheduled another try in 3 seconds. The
  // new generation silences that try, though the engine then steps past its time.
  game.loginGeneration++;
  engine.step(0);
  engine.step(4);
  // a new token is on its way, but nobody asks for the servers any more
  expect(waiting).toHaveLength(1);
});

it('asks for a password when the account does not get in without one', async () => {
  // The code under test sets this global to true. As a stub it is put back before the next test;
  // left true, it would stop setSaveAccount from writing.
  vi.stubGlobal('OpenRealName', false);
  vi.stubGlobal('fetch', () => Promise.resolve(Response.json({})));
  mgr.account = 'zhaoyun';
  mgr.requestGameToken();
  await sleep(5);
  expect([OpenRealName, reconnect.mock.calls.length]).toEqual([true, 1]);
});

it('signs in with a password, encrypted except on this machine, and keeps minors to their limits', async () => {
  const asked: string[] = [];
  // 5400 seconds of play become 1.5 hours, and the hours 8 and 22 become 28800 and 79200 seconds.
  const limits = { once_recharge: 50, month_recharge: 200, recharge: 0, remain_playtime: 60, allow_playtime: 5400 };
  const data = { old: 2, accid: 77, ...limits, start_playtime: 8, end_playtime: 22 };
  vi.stubGlobal('fetch', (url: string) => {
    asked.push(url);
    return asked.length === 1 ? Promise.resolve(Response.json({ result: true, data })) : Promise.reject(new Error());
  });
  const signIn = () =>
    new Promise<RealNameReply>(resolve => {
      // The account is taken over only when this returns exactly true. That happens after resolve
      // but in the same run, so it is done once the awaiting test goes on.
      const callfunc = (reply: RealNameReply) => {
        resolve(reply);
        return !!reply.result;
      };
      mgr.requestRealNameRegister({ account: 'zhaoyun', password: 'chang&shan', callfunc });
    });
  await signIn();
  expect([mgr.account, Account]).toEqual(['77', '77']);
  expect(GameLimit).toMatchObject({ RealName: true, TimeLength: 1.5, TimeLimit: { start: 28800, ended: 79200 } });

  vi.stubGlobal('HOST', 'http://play.example/login/');
  expect(await signIn()).toMatchObject({ result: false, msg: expect.any(String) });
  expect(asked[0]).toMatch(/^http:.*account=zhaoyun&password=chang%26shan&v=/);
  expect(asked[1]).toMatch(/^https:\/\/play.example\/login\/\?/);
  expect(JSON.stringify(log.mock.calls)).not.toContain('shan');
});

it('asks for everything at once, the role first unless it is coming already', () => {
  const slices = { userInfo: { roleInfo: { roleId: 0 } } };
  const NewStore = {
    getData: (key: 'userInfo') => slices[key],
    checkActiveProto: (pairs: unknown[]) => pairs.slice(1),
    getOpenProto: (pairs: unknown[]) => pairs.slice(1),
  };
  Object.assign(kivra, { NewStore });
  mgr.requestAllData();
  expect(requestList).not.toHaveBeenCalled();
  expect([RoleId, kivra.Net.online]).toEqual([0, true]);

  // The first call with a role sends the role request and the batch; at the Loading step the role
  // is already asked for, so the next call sends the batch alone.
  slices.userInfo.roleInfo.roleId = 5;
  mgr.requestAllData();
  globalThis.LoginStep = Step.Loading;
  mgr.requestAllData();
  expect(requestList.mock.calls.map(([pairs]) => pairs.length)).toEqual([1, 101, 101]);
  expect(requestList.mock.calls[0][0]).toEqual([['Role.MsgRoleDataReq', { roleId: 5 }]]);
});
