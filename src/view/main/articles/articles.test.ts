import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { openKit } from '../../../core/pictures/kit';
import { addFrame, engine, frameByName, scene } from '../../../engine';
import '../../../global';
import { useTables } from '../../../tables/config';
import { strategy_sys } from './strategy_sys';
import screen from './strategy_sys.prefab';

const TABLES: Record<string, object> = {
  'configvalue.json': { 10066: { content: '1:攻略|2:阵容|3:前瞻' } },
  'strategy.json': {
    1: { id: 1, type: 1, version: 2 },
    2: { id: 2, type: 1, version: 1, top: 1 },
    3: { id: 3, type: 3, version: 1 },
  },
};
const NOTICE = { id: 7, type: 4, title: '' };

let requestNotice: ReturnType<typeof vi.fn>;

beforeEach(() => {
  vi.stubGlobal('RES_SERVER', '');
  openKit();
  addFrame('scene/lesson', frameByName('panel-silk')!);
  useTables({ text: name => JSON.stringify(TABLES[name] ?? {}) });
  requestNotice = vi.fn((_id, done) => done([{ notice: '布阵之道' }]));
});

function open(noticeList: object[]) {
  const strategy = [1, 2, 3].map(id => ({ id, version: 1, agree: 1, reward: 1 }));
  const agreeList = [1, 2].map(id => ({ id, version: 1, count: 5 }));
  fakeKivra({
    LoginMgr: { noticeList, requestNotice },
    NewStore: { getData: () => ({ strategy, agreeList }) },
  });
  const node = screen.instantiate();
  const view = node.getComponent(strategy_sys)!;
  const shown: unknown[] = [];
  view.svArticles.showItem = list => {
    for (const { row, liked, count } of list ?? []) shown.push([row.id, liked, count]);
  };
  scene.addChild(node);
  engine.step(0.1);
  engine.step(0.1);
  return { view, shown, tabs: view.svTabs._dataList as { clickBack(): void }[] };
}

it('shows pinned articles first, and begins anew with a new version', () => {
  const { shown, tabs } = open([]);
  expect([tabs.length, shown]).toEqual([
    2,
    [
      [2, true, 5],
      [1, false, 0],
    ],
  ]);
});

it('asks once for the preview, and knows that its reward was taken', () => {
  const { view, tabs } = open([NOTICE]);
  for (const tab of [tabs[2], tabs[0], tabs[2]]) tab.clickBack();
  expect(requestNotice).toHaveBeenCalledTimes(1);
  expect([view.rtPreview.string, view.ndClaim.active, view.ndClaimed.active]).toEqual(['布阵之道', false, true]);
});
