/*
 * Checks which actions of the player turn into a request to the login server, and what the record
 * holds. Globals and `kivra` are set anew before each test, and the mocked send shows the outcome.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../test/fake_kivra';
import { addHttpLog, addUIActionLog } from './logs';

const sendGetRequest = vi.fn();
const role = { lv: 30, gold: 5, coin: 7 };
const settings = {
  HOST: 'http://login/',
  PLANTFORM: '',
  ChannelId: 'c1',
  ServerId: 8,
  RoleId: 123,
  MiniGame: undefined,
};

beforeEach(() => {
  sendGetRequest.mockClear();
  for (const [name, value] of Object.entries(settings)) vi.stubGlobal(name, value);
  // `addParamWithData` hands back its two arguments as a pair, so a test can compare address and
  // record without parsing a URL.
  fakeKivra({
    Http: { addParamWithData: (url: string, record: object) => [url, record], sendGetRequest },
    LoginMgr: { account: 'me' },
    NewStore: { getData: () => ({ roleData: role }) },
    TimeMgr: { getServTimes: () => 1000 },
  });
});

it('reports that a view opened', () => {
  addUIActionLog(1, 'bag_sys');
  const view = { type: 'UIAction', uina: 'bag_sys', opt: 1, ...role };
  const sender = { plat: 'MONO', subplat: 'c1', servid: 8, accid: 'me', roleid: 123, time: 1000 };
  const record = { ...view, module: 'Log', func: 'Rec', ...sender };
  expect(sendGetRequest).toHaveBeenCalledExactlyOnceWith(['http://login/', record]);
});

it('keeps quiet about records without a type, some views and mini-game hosts', () => {
  addHttpLog({ opt: 1 });
  addUIActionLog(1, 'login_reconnect_pop');
  // Set only now, so that the call above is stopped by its view name alone.
  vi.stubGlobal('MiniGame', {});
  addUIActionLog(1, 'bag_sys');
  expect(sendGetRequest).not.toHaveBeenCalled();
});
