/*
 * Tests the manager as the game uses it, with the login server, the store, the storage and the
 * views replaced by stubs. Since `hostPage()` returns `globalThis`, a stubbed global such as
 * `report` or `login` acts as a function of the host page. Login is driven by repeated calls of
 * `mgr.login()`, and the tests read its progress from the opened views and the global counters.
 * `beforeEach` rebuilds this state, and a test then changes `agreement`, `slices` or `items` to
 * set its scene.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { HttpOptions } from '../net/http';
import type { AgreementReply } from './agreement';
import { sdk_mgr } from './sdk_mgr';

const showUI = vi.fn();
const closeUI = vi.fn();
const reconnect = vi.fn();
const sendGetRequest = vi.fn();
const report = vi.fn();
/**
 * Backs the stubbed `localStorage`, so a test can plant a stored value or read what was written.
 */
const items = new Map<string, string>();
const entry = { title: 'T', content: 'C', button: '', show: '0', open: '0', icon: '' };

let mgr: sdk_mgr;
let screen: { ndBtnAgreement: { active: boolean }; setAgeTips: () => void; addStrBtn: () => void };
/** What the login server says about the agreement; nothing when it cannot be reached. */
let agreement: AgreementReply | undefined;
/**
 * The store's data by key; the reports read all three slices, so each must exist even when empty.
 */
let slices: Record<string, Record<string, unknown>>;

beforeEach(() => {
  vi.clearAllMocks();
  vi.unstubAllGlobals();
  items.clear();
  agreement = undefined;
  slices = { roleInfo: {}, PassLv: {}, dayInfo: {} };
  screen = { ndBtnAgreement: { active: false }, setAgeTips: vi.fn(), addStrBtn: vi.fn() };
  mgr = new sdk_mgr();
  const globals = {
    HOST: 'http://login/',
    PLANTFORM: 'VOKSAL',
    Gid: '132',
    ServerId: 3,
    ServerName: 'S3',
    Account: 'me',
    RoleId: 5,
    IsNewRole: false,
    IsShowLogin: false,
    IsShowSdkLogin: false,
    IsShowLoginCallCount: 0,
    IsShowAgreement: false,
    IsAgreement: false,
    AgreementJson: undefined,
    localStorage: {
      getItem: (key: string) => items.get(key) ?? null,
      setItem: (key: string, text: string) => items.set(key, text),
    },
    kivra: {
      SdkMgr: mgr,
      LoginMgr: { account: null, savedAccount: '', getUrlAccount: () => null, getSaveAccount: () => null },
      Game: { loginGeneration: 0, _loginJs: screen, reconnect, thisLogin: (call: unknown) => call },
      ViewMgr: { showUI, closeUI, ifFailed() {} },
      NewStore: { getData: (key: string) => slices[key] },
      TimeMgr: { getServTimes: () => 1000 },
      Http: {
        sendGetRequest,
        // Returns the bare data in place of an address, which lets a test read `word` from the
        // first argument of the request.
        addParamWithData: (_: string, data: object) => data,
        // Answers before the call returns, so no test has to wait for the agreement.
        getJson: ({ succ, fail }: HttpOptions<AgreementReply>) => (agreement ? succ?.(agreement) : fail?.(0)),
      },
    },
  };
  for (const [name, value] of Object.entries(globals)) vi.stubGlobal(name, value);
  vi.stubGlobal('report', report);
  // The clock stands still at 0, so only the number of polls can exhaust the patience, never the
  // seconds.
  vi.stubGlobal('TimeGames', 0);
});

function poll(times: number): void {
  // Each poll must also report that there is no account yet.
  for (let i = 0; i < times; i++) expect(mgr.login()).toBe(false);
}

const views = () => showUI.mock.calls.map(([name]) => name);

it.each([
  ['has been accepted', { result: true, cmopen: true }, 0],
  ['is not asked for', { result: true, cmopen: false }, 1],
  ['cannot be had', undefined, 1],
])('asks for an account after 181 polls when the agreement %s', (_, reply, lost) => {
  // `lost` is the number of polls that pass before the account search starts counting; where it is
  // 0, the acceptance is already stored.
  if (!lost) items.set('agreement', 'true');
  agreement = reply;
  poll(180 + lost);
  expect(views()).toEqual([]);
  // The first of these is the 181st counted poll and opens the view. The other 99 must not open it
  // again.
  poll(100);
  expect(views()).toEqual(['login_account_pop']);
});

it('lets nobody in before the agreement is accepted', () => {
  const notice = { explain: entry, age: { ...entry, open: '12' }, privacy: { ...entry, button: '隐私', open: '1' } };
  agreement = { result: true, cmopen: true, notice };
  poll(200);
  // The counter still at 0 after 200 polls shows that none of them got as far as the search for an
  // account.
  expect([IsShowLoginCallCount, views()]).toEqual([0, ['login_agreement_sys']]);
  expect(screen.ndBtnAgreement.active).toBe(true);
  expect(screen.setAgeTips).toHaveBeenCalledExactlyOnceWith('12');
  expect(screen.addStrBtn).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ name: '隐私' }));

  // a full reset closes the view
  kivra.Game.loginGeneration++;
  // Ten polls after the reset bring the view back once, not ten times.
  poll(10);
  expect(views()).toHaveLength(2);
  const [, , , data] = showUI.mock.lastCall!;
  expect(data.type).toBe(1);
  data.cancelCall();
  expect(views().at(-1)).toBe('sdk_login_pop');
  // Accepting stores the answer and starts the account search at once, which raises the counter
  // from 0 to 1.
  data.sureCall();
  expect([IsShowLoginCallCount, items.get('agreement')]).toEqual([1, 'true']);
});

it("takes the account from the platform's login, and starts that once", () => {
  const page = { login: vi.fn(), logout: vi.fn() };
  for (const [name, call] of Object.entries(page)) vi.stubGlobal(name, call);
  vi.stubGlobal('CloseAgreement', true);
  poll(3);
  // The first poll sets `IsShowSdkLogin`, which keeps the later ones from starting the page's
  // login again.
  expect(page.login).toHaveBeenCalledOnce();
  const [answer] = page.login.mock.lastCall!;
  // The answer comes as JSON text with a numeric `uid`; the account is expected as the text '42'.
  answer(JSON.stringify({ result: true, data: { platform: 'c1', exparam: 'P', uid: 42 } }));
  expect(mgr.login()).toBe(true);
  expect([Account, ChannelId, PLANTFORM]).toEqual(['42', 'c1', 'P']);

  mgr.logout();
  // The report still carries the account that is leaving, because `logout` sends it before it
  // reconnects.
  expect(report.mock.lastCall![0]).toMatchObject({ datatype: '5', uid: '42' });
  expect([reconnect, page.logout].map(call => call.mock.calls.length)).toEqual([1, 1]);
});

it('opens nothing but web pages, without a way back to the game', () => {
  const open = vi.fn();
  vi.stubGlobal('open', open);
  for (const url of ['', 'javascript:alert(1)', 'file:///etc', 'data:,http://x']) mgr.openUrl({ url });
  expect(open).not.toHaveBeenCalled();
  mgr.openUrl({ url: 'https://x/y' });
  expect(open).toHaveBeenCalledExactlyOnceWith('https://x/y', '_blank', 'noopener');
});

it('reports how far the player has come, each step once', () => {
  const kinds = (act: () => void) => {
    // Earlier reports are dropped first, so the result holds just the numbers sent by `act`, in
    // order.
    report.mockClear();
    act();
    return report.mock.calls.map(([{ datatype }]) => Number(datatype));
  };
  expect(kinds(() => mgr.reportSkipPlot())).toEqual([12, 35]);
  // The store holds no role yet, so name and level are the fallbacks.
  expect(report.mock.lastCall![0]).toMatchObject({ platform: 'VOKSAL', serverid: '3', rolename: '无', level: '1' });

  slices.roleInfo = { roleData: { roleId: 5, lv: 2 } };
  slices.PassLv = { passLv: 13 };
  expect(kinds(() => mgr.reportRoleLevelUp())).toEqual([4, 26, 41]);
  expect(report.mock.calls[0][0]).toMatchObject({ level: '2', createtime: '1000' });
  expect(kinds(() => mgr.reportRoleLevelUp())).toEqual([]);
  // Stage 13 lies above the stored 12 and is reported once; the second call finds 13 stored.
  items.set('localSecret', '{"5":12}');
  expect(kinds(() => mgr.reportSecret())).toEqual([9]);
  expect(kinds(() => mgr.reportSecret())).toEqual([]);
  vi.stubGlobal('IsNewRole', true);
  expect(kinds(() => mgr.reportRoleData())).toEqual([2, 36, 37, 3]);
  // the next role is an old one, and happens to have the same level
  expect(kinds(() => mgr.reportRoleData())).toEqual([3]);
  // Level 2 was reported before, but entering the game cleared the remembered level.
  expect(kinds(() => mgr.reportRoleLevelUp())).toEqual([4, 26, 41]);
});

// An undefined word means that no request is made. '#12' passes by its first character, '12 345'
// shrinks to digits, and '！？...' shrinks to an empty text, which the digit pattern also accepts.
it.each([
  ['#12', undefined],
  ['12 345', undefined],
  ['！？...', undefined],
  ['你 好！', '你好'],
])('has the words of "%s" checked', (text, word) => {
  const done = vi.fn();
  mgr.checkComments(text, 1, done);
  expect(sendGetRequest.mock.lastCall?.[0].word).toBe(word);
  if (!word) {
    expect(done).toHaveBeenCalledExactlyOnceWith({ result: true });
    return;
  }
  // The fifth argument is the failure callback; calling it must still give the waiting caller a
  // verdict.
  const [, , , , failed] = sendGetRequest.mock.lastCall!;
  failed();
  expect(done).toHaveBeenCalledExactlyOnceWith({ result: false, msg: expect.any(String) });
});
