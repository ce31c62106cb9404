import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { openKit } from '../../../core/pictures/kit';
import { Component, engine, Node, register, scene } from '../../../engine';
import { BaseUiData } from '../../../global/views';
import { common_newbtn_unit } from '../../common/pages/common_newbtn_unit';
import type { PickedHero } from './card_base_sys';
import prefab from './card_base_sys.prefab';

vi.mock('../../../helpers/logs');

const KEY = 'test_pages';
const team = [3, 1, 2].map(pos => ({ pos, uid: 100 + pos, id: 10_100 + pos }));
let loads: (() => void)[];
let shown: (number | undefined)[];

class hero_page extends Component {
  initData({ pos }: PickedHero) {
    shown.push(pos);
  }
}
register(hero_page);

beforeAll(() => {
  vi.stubGlobal('RES_SERVER', '');
  openKit();
});

beforeEach(() => {
  [loads, shown] = [[], []];
  fakeTables({ buttonsort: { 1: { id: 1, name: '阵法' }, 2: { id: 2, name: '军师' } } });
  globalThis.WinSize = { width: 720, height: 1280 };
  globalThis.BtnToCd = null;
  BaseUiData[KEY] = {
    list: [
      { panelUI: 'hero_page', btnId: 1 },
      { panelUI: 'hero_page', btnId: 404 },
      { panelUI: 'hero_page', btnId: 2 },
    ],
  };
  fakeKivra({
    ViewMgr: {},
    DataMgr: { getDataInst: () => ({ getRoleData: () => ({}), getGroupData: () => ({ list: [...team] }) }) },
    ResMgr: {
      loadPref: (name: string, done: (error: null, node: Node) => void) =>
        loads.push(() => {
          const node = new Node(name);
          node.addComponent(hero_page);
          done(null, node);
        }),
    },
  });
});

afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
  delete BaseUiData[KEY];
});

function open(data: object) {
  const view = prefab.instantiate().getComponent(prefab.script)!;
  const picked: unknown[] = [];
  kivra.NewStore.addStateLister(({ pos }: PickedHero) => picked.push(pos), 'UpDataCardForma');
  view.initData({ ComBaseId: KEY, btnId: 1, ...data });
  scene.addChild(view.node);
  for (let frame = 0; frame < 3; frame++) engine.step(0.02);
  return { view, picked };
}

it.each([
  [{ pos: 3 }, [3], 3],
  [{}, [], undefined],
])('opened with %j, the page is drawn for that hero', (data, events, hero) => {
  const { picked } = open(data);
  for (const load of loads) load();
  expect([picked, shown.at(-1)]).toEqual([events, hero]);
});

it('of two pages only the one asked for last comes, and buttons that are gone have no tab', () => {
  const { view } = open({ pos: 1 });
  const tabs = view.svTabs.node.getComponentsInChildren(common_newbtn_unit);
  expect(tabs.map(tab => tab.btnData.name)).toEqual(['阵法', '军师']);
  tabs[1].didClickThisBtn();
  const [first, second] = loads;
  second();
  const { page } = view.pages;
  first();
  engine.step(0);
  expect([loads.length, !!page?.isValid, view.pages.page === page]).toEqual([2, true, true]);
});
