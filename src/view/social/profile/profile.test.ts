import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { onStage } from '../../../../test/stage';
import '../../../global';
import { openKit } from '../../../core/pictures/kit';
import { type Component, engine, type Prefab, scene } from '../../../engine';
import { NewStore } from '../../../newStore';
import { setErrArray } from '../../../tables/lang_cn';
import { common_button1_unit } from '../../common/pages/common_button1_unit';
import { common_head_unit } from '../../common/units/common_head_unit';
import heads from './common_changehead_pop.prefab';
import names from './common_changename_pop.prefab';
import titles from './common_title_sys.prefab';

const [OWN, OTHER_LEAD, CURRENT, SPARE, STRANGER] = [1, 2, 9, 5, 3];
const texts = { 1001074: '没钱', 1001077: '已用', 1003054: '花${str0}？' };

let slices: Record<string, object>;
let gold: number;
/** What was asked for, and what the player was told or asked. */
let seen: unknown[];

beforeEach(() => {
  seen = [];
  gold = 100;
  slices = {};
  vi.stubGlobal('Proto_MAP', { Role: {}, Title: {} });
  vi.stubGlobal('RES_SERVER', '');
  for (const way of ['error', 'log', 'warn'] as const) vi.spyOn(console, way).mockReturnValue();
  scene.setSize(720, 1280);
  openKit();
  const rows = [OWN, OTHER_LEAD, STRANGER, SPARE, CURRENT].map(id => [id, { lead: id < 3 ? 1 : 0 }]);
  fakeTables({
    i18n: Object.fromEntries(Object.entries(texts).map(([id, value]) => [id, { value }])),
    configvalue: { 10018: { content: 'gold|100' }, 10229: { content: '1' } },
    card: Object.fromEntries(rows),
    err: { 37027: { content: '符号' } },
    title: Object.fromEntries([1, 2, 3].map(id => [id, { id, name: `第${id}` }])),
  });
  setErrArray();
  const store = new NewStore();
  store.getData = ((key: string) => slices[key] ?? {}) as typeof store.getData;
  const data = {
    getItemCount: () => gold,
    getRoleData: () => ({ head: CURRENT, gold }),
    getMyHeroCardData: () => ({ id: OWN }),
    getItemList: () => [{ id: SPARE }],
    getGroupData: () => ({ list: [{ id: OWN }] }),
  };
  fakeKivra({
    NewStore: store,
    DataMgr: { getDataInst: () => data },
    Net: { request: (_request: object, fields: object) => seen.push(fields) },
    ViewMgr: {
      showTips: (text: string) => seen.push(text),
      showAlert: ({ describe, sureCallback }: { describe: string; sureCallback(): void }) => {
        seen.push(describe);
        sureCallback();
      },
    },
  });
});

function open<View extends Component>(prefab: Prefab<View>): View {
  const view = onStage(prefab, {});
  for (let frame = 0; frame < 5; frame++) engine.step(0.1);
  return view;
}

it.each([
  ['子龙', 100, ['花100？', { name: '子龙' }]],
  ['子龙', 99, ['没钱']],
  ['子 龙', 100, ['符号']],
])('the name %j with %i gold', (name, owned, expected) => {
  gold = owned;
  const view = open(names);
  view.editName.string = name;
  view.clickSure();
  expect(seen).toEqual(expected);
  expect(view.node.isValid).toBe(expected.length === 1);
});

it('lists the own hero first, then who is there, then all others; the current head is chosen', () => {
  const view = open(heads);
  const rows = view.node.getComponentsInChildren(common_head_unit);
  expect(rows.map(row => [row.data.id, row.data.enough])).toEqual([
    [OWN, 2],
    [SPARE, 1],
    [CURRENT, 1],
    [STRANGER, 0],
  ]);
  view.didClickcChange();
  rows[3].didClickNode();
  view.didClickcChange();
  rows[1].didClickNode();
  view.didClickcChange();
  expect(seen).toEqual(['已用', expect.stringContaining('招募'), { id: SPARE }]);
});

it('begins with what is worn or could be, and keeps the choice when titles change', () => {
  const owned = (...worn: boolean[]) => ({ list: worn.map((dressed, i) => ({ id: i + 1, acitived: true, dressed })) });
  slices.titleInfo = owned(false, false);
  const view = open(titles);
  const state = () => {
    engine.step(0.1);
    return [view.lbName.string, view.ndUp.active, view.ndDown.active];
  };
  expect(state()).toEqual(['第2', true, false]);
  view.didClickUp();
  view.didClickUp();
  expect(seen).toEqual([{ id: 2 }]);
  slices.titleInfo = { ...owned(false, true), currentDress: 2 };
  kivra.NewStore.dispatchEvent('MsgTitleUpdate');
  expect(state()).toEqual(['第2', false, true]);
  view.node.getComponentsInChildren(common_button1_unit)[0].didClickBtn();
  expect(state()).toEqual(['第3', false, false]);
});
