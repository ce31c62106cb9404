/*
 * Tests the page container through its own prefab, with fake tables, managers and a layout that is
 * registered under `KEY` before each test and removed after it. Loads do not finish by themselves:
 * `loadPref` queues them in `loads`, and `finishLoads` runs them. `open` does this for the first
 * page, while a click on a tab needs another `finishLoads`.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { onStage } from '../../../../test/stage';
import { Component, Node } from '../../../engine';
import { BaseUiData, type TabLayout } from '../../../global/views';
import type { common_uibase_sys } from './common_uibase_sys';
import prefab from './common_uibase_sys.prefab';

vi.mock('../../../helpers/logs');

const KEY = 'test_sys';
/**
 * Only rows 0, 1 and 2 get a tab: row 3 is hidden, the activity of row 4 is not shown, and
 * `isYoung` answers false for row 5. Row 1 names a view that fails to load.
 */
const pages: TabLayout = {
  createButtonBtn: 1,
  list: [
    { panelUI: 'a_sys', btnId: 1 },
    { panelUI: 'unbuilt' },
    { panelUI: 'b_sys', i18nId: 2 },
    { panelUI: 'a_sys', hide: 1 },
    { panelUI: 'a_sys', activity: 5 },
    { panelUI: 'a_sys', showBtnFun: { DataName: 'Role', FuncName: 'isYoung' } },
  ],
};
const closeUI = vi.fn();

beforeEach(() => {
  closeUI.mockReset().mockReturnValue(true);
  BaseUiData[KEY] = pages;
  const tables: Record<string, object> = {
    buttonsort: { 1: { name: '军团' } },
    i18n: { 2: { value: '列表' } },
  };
  fakeTables(tables);
  globalThis.WinSize = { width: 720, height: 1280 };
  globalThis.BtnToCd = null;
  const data = { Active: { isActivityShow: () => false }, Role: { isYoung: () => false } };
  fakeKivra({
    ViewMgr: { closeUI },
    ResMgr: {
      loadPref: (name: keyof typeof views, done: Loaded) =>
        loads.push(() => (views[name] ? done(null, pageOf(name)) : done(new Error(name)))),
    },
    DataMgr: { getDataInst: (name: keyof typeof data) => data[name] },
  });
});

type Loaded = (error: Error | null, node?: Node) => void;
const views = { a_sys: class a_sys extends Component {}, b_sys: class b_sys extends Component {} };

/**
 * The node is named after its component, so the name of the node tells which view is shown.
 */
function pageOf(name: keyof typeof views): Node {
  const node = new Node(name);
  node.addComponent(views[name]);
  return node;
}

const loads: (() => void)[] = [];
const finishLoads = () => {
  // `splice(0)` empties the queue before any load runs, so a load queued meanwhile waits for the
  // next call.
  for (const load of loads.splice(0)) load();
};

afterEach(() => {
  delete BaseUiData[KEY];
});

function open(data: object): common_uibase_sys {
  const view = onStage(prefab, { ComBaseId: KEY, btnId: 1, ...data });
  finishLoads();
  return view;
}

// A 0 in `goData` counts as not given, so `chooseNum` decides, and without either the page is row
// 0.
it.each([
  [{ goData: 2, chooseNum: 0 }, 'b_sys'],
  [{ goData: 0, chooseNum: 2 }, 'b_sys'],
  [{}, 'a_sys'],
])('opened with %j it shows %s', (data, name) => {
  expect(open(data).getUINode()?.name).toBe(name);
});

it('has a tab for each page that is to be seen, and marks the one whose page stands', () => {
  const view = open({});
  const tabs = view.ndTabs.children.map(node => node.getComponent('common_newbtn_unit') as never as Tab);
  const marked = () => tabs.map(tab => tab.ndSelect.active);
  // The second name is empty because its row has neither `btnId` nor `i18nId`.
  expect([tabs.map(tab => tab.txtNormalName.string), marked()]).toEqual([
    ['军团', '', '列表'],
    [true, false, false],
  ]);
  // No load is finished after this click, so the old page and its mark stay.
  tabs[1].didClickThisBtn();
  expect([view.getUINode()?.name, marked()]).toEqual(['a_sys', [true, false, false]]);
  tabs[2].didClickThisBtn();
  finishLoads();
  expect([view.getUINode()?.name, marked()]).toEqual(['b_sys', [false, false, true]]);
  expect(closeUI).not.toHaveBeenCalled();
});

interface Tab {
  ndSelect: Node;
  txtNormalName: { string: string };
  didClickThisBtn(): void;
}

// The first case leads to a view that fails to load, the second to a key without a layout. With no
// page standing, the container closes itself.
it.each([{ chooseNum: 1 }, { ComBaseId: 'nobody' }])('does not stay open without a page: %j', data => {
  open(data);
  expect(closeUI.mock.calls).toEqual([['common_uibase_sys']]);
});

it('goes back unless it is told to stay', () => {
  const view = open({});
  let answer = 1;
  view.setCloseCallBack(() => answer);
  view.didClickbackBtn();
  expect(closeUI).not.toHaveBeenCalled();
  answer = 0;
  view.didClickbackBtn();
  expect(closeUI).toHaveBeenCalled();
});
