import { beforeEach, expect, it, vi } from 'vitest';
import err from '../../../../content/tables/common/err.json';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { onStage } from '../../../../test/stage';
import popup from './login_sever_pop.prefab';
import type { login_sever_unit } from './login_sever_unit';
import type { login_severs_unit } from './login_severs_unit';

const server = (id: number) => ({ id, servid: id, name: `服${id}`, url: '', state: -1 });
const showTips = vi.fn();
let selected: number | undefined;

/** With 45 servers, and an account that last played on some of them. */
function openWith({ recent = [] as number[], ...rest }) {
  const LoginMgr = {
    serverInfo: { serverlist: Array.from({ length: 45 }, (_, i) => server(i + 1)) },
    selectServer: server(1),
    isNewServer: !recent.length,
    _enterList: recent,
    _isWhite: 0,
    getOldServerList: () => recent.map(server),
    setSelectServer: ({ id }: { id: number }) => {
      selected = id;
    },
    ...rest,
  };
  fakeKivra({
    LoginMgr,
    SdkMgr: { reportSeverPage() {} },
    ViewMgr: { showTips, closeUI: () => false },
  });
  const view = onStage(popup);
  const tabs = view.svRange.children.map(tab => tab.getComponent('login_severs_unit') as login_severs_unit);
  const names = () =>
    view.ndSevers.children
      .filter(row => row.isValid)
      .map(row => Number.parseInt((row.getComponent('login_sever_unit') as login_sever_unit).txtArea.string, 10));
  return { view, tabs, names };
}

beforeEach(() => {
  selected = undefined;
  fakeTables({ err });
  vi.clearAllMocks();
  const WinSize = { width: 720, height: 1280 };
  Object.assign(globalThis, { WinSize, TestVer: '0', NotLimitEnter: undefined });
});

it('cuts the list into groups of 20, each with its newest server first', () => {
  const { tabs, names } = openWith({});
  expect(tabs.map(tab => tab.txtName.string)).toEqual(['最近登录', '1-20区', '21-40区', '41-60区']);
  expect([tabs.map(tab => tab.ndCheck.active), names()[0]]).toEqual([[false, true, false, false], 20]);
  tabs[3].didClickSeverBtn();
  expect([tabs.map(tab => tab.ndCheck.active), names()]).toEqual([
    [false, false, false, true],
    [45, 44, 43, 42, 41],
  ]);
});

it('opens on the group of the chosen server for who has played nowhere', () => {
  const { tabs, names } = openWith({ selectServer: server(24) });
  expect([tabs.map(tab => tab.ndCheck.active), names()[0]]).toEqual([[false, false, true, false], 40]);
});

it('opens on the servers played last, in their order; all of them can be picked', () => {
  const { view, tabs, names } = openWith({ recent: [7, 30, 2], _enterList: [] });
  expect([tabs[0].ndCheck.active, names()]).toEqual([true, [7, 30, 2]]);
  view.didClickSeverBtn(1);
  expect([selected, view.node.isValid]).toEqual([30, false]);
});

it.each([
  ['the newest', 45, {}, {}, true],
  ['any other', 44, {}, {}, false],
  ['one with a role', 44, { _enterList: [44] }, {}, true],
  ['any, on the white list', 44, { _isWhite: 1 }, {}, true],
  ['any, on a test client', 44, {}, { TestVer: '1' }, true],
  ['any, without limits', 44, {}, { NotLimitEnter: true }, true],
])('picks from a group: %s', (_which, id, account, flags, isPicked) => {
  Object.assign(globalThis, flags);
  const { view, tabs, names } = openWith(account);
  tabs[3].didClickSeverBtn();
  view.didClickSeverBtn(names().indexOf(id));
  expect([selected, view.node.isValid]).toEqual([isPicked ? id : undefined, false]);
  expect(showTips.mock.calls).toEqual(isPicked ? [] : [[err[37055].content]]);
});

it('folds out the servers played last', () => {
  const { view } = openWith({ recent: [7, 30] });
  expect(view.letely_node.active).toBe(false);
  view.didClickUnfoldBtn();
  expect([view.letely_node.active, view.arrowsSpr.scaleY]).toEqual([true, 1]);
  view.letelySV.children[2].emit('click', view.letelySV.children[2].getComponent('Button'));
  expect(selected).toBe(30);
});
