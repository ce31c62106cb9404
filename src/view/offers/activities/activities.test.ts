/*
 * Stages the month and weekend screens on invented table rows and checks which tabs they build and
 * what the opened page is told. One mock stands in for both of the page's data methods, so a
 * single call list records what it hears. The tables, the globals and the mock are set anew before
 * each test, because the tests change the last two.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { onStage } from '../../../../test/stage';
import { Component, Node } from '../../../engine';
import { TaskViewNum } from '../../../global/views';
import { common_topbtn_unit } from '../../common/pages/common_topbtn_unit';
import month from './monthend_base_sys.prefab';
import weekend from './weekend_hack_sys.prefab';

vi.mock('../../../helpers/logs');

const [SCREEN, WALK, RESTING, GIFTS, CLOSED] = [1, 2, 3, 4, 5];
const [PAGE, SHOP] = [9001, 9002];
const told = vi.fn();

class tea_page_sys extends Component {
  initData = told;
  setData = told;
}

beforeEach(() => {
  told.mockReset();
  // The two views differ in showType: SHOP has none, so a page opened through it is told
  // undefined.
  Object.assign(TaskViewNum, {
    [PAGE]: { viewName: 'tea_page_sys', showType: 3 },
    [SHOP]: { viewName: 'tea_page_sys' },
  });
  fakeTables({
    buttonsort: {
      [SCREEN]: { id: SCREEN, name: '茶会', fit: 1, buttonid: [RESTING, CLOSED, WALK, GIFTS] },
      [WALK]: { id: WALK, name: '品茶', type: PAGE },
      [RESTING]: { id: RESTING, type: PAGE },
      [GIFTS]: { id: GIFTS, name: '茶礼', type: SHOP, screen: 1 },
      [CLOSED]: { id: CLOSED, type: PAGE },
    },
  });
  globalThis.WinSize = { width: 720, height: 1280 };
  globalThis.HideRecBtn = false;
  const data = {
    Active: { isShowComposeAct: (_screen: number, id: number) => id !== RESTING },
    Role: { getButtonOpenOrClose: (id: number) => id !== CLOSED },
  };
  fakeKivra({
    DataMgr: { getDataInst: (name: keyof typeof data) => data[name] },
    ResMgr: {
      // Calls back at once, so the page exists and has been told its data by the time the screen
      // is on stage.
      loadPref(name: string, done: (error: null, node: Node) => void) {
        const node = new Node(name);
        node.addComponent(tea_page_sys);
        done(null, node);
      },
    },
  });
});

function tabsOf(prefab: typeof month | typeof weekend, openData: object): string[] {
  const view = onStage(prefab, { btnId: SCREEN, ...openData });
  return view.ndTabs.getComponentsInChildren(common_topbtn_unit).map(tab => tab.txtNormalName.string);
}

it('what runs and is open has a tab; the first page is the one that is asked for, and hears whose it is', () => {
  expect(tabsOf(month, {})).toEqual(['品茶', '茶礼']);
  // With no page asked for, findIndex gives -1 and Math.max lifts it to 0, so WALK opens. It is
  // heard twice, once from initData and once from setData.
  expect(told.mock.calls).toEqual(Array(2).fill([{ btnId: WALK, showType: 3 }]));
  told.mockReset();
  tabsOf(month, { page: GIFTS });
  expect(told).toHaveBeenLastCalledWith({ btnId: GIFTS, showType: undefined });
});

it('a client that sells nothing sees no offers, but at the weekend', () => {
  // GIFTS is the only row with a screen value, so it alone goes from the month's tabs; the weekend
  // overrides isForSale and keeps it.
  globalThis.HideRecBtn = true;
  expect([tabsOf(month, {}), tabsOf(weekend, {})]).toEqual([['品茶'], ['品茶', '茶礼']]);
});
