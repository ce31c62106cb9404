import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { HERO } from '../../../../content/names';
import { UNTRAINED } from '../../../../content/rules/attributes';
import { openContent } from '../../../../test/content';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import { type Component, engine, type Prefab, scene } from '../../../engine';
import draws from './elite_draw_sys.prefab';
import swaps from './elite_exchange_sys.prefab';
import { elite_exchange_unit } from './elite_exchange_unit';

const SHU = 1;

let owned: number;
let seen: unknown[];

beforeAll(() => {
  vi.stubGlobal('Proto_MAP', { Activity: { MsgEliteDrawCardReq: 'draw', MsgCardExchangeReq: 'swap' } });
  openContent();
  scene.setSize(720, 1280);
});

const hero = (uid: number, id: number, more = {}) => ({ ...UNTRAINED, uid, id, ...more });

beforeEach(() => {
  [owned, seen] = [5, []];
  const heroes = [
    hero(1, HERO.maChao),
    hero(2, HERO.sunShangxiang),
    hero(3, HERO.sunShangxiang, { rank: 1 }),
    hero(4, HERO.lvBu),
  ];
  fakeKivra({
    DataMgr: { getDataInst: () => ({ getItemCount: () => owned, getNoUpCardById: () => heroes }) },
    Net: { request: (name: string, fields: object) => seen.push([name, fields]) },
    ResMgr: { countAnima: () => {}, getAnimFile: () => {}, releaseAnima: () => {} },
    ViewMgr: {
      showTips: (text: string) => seen.push(text),
      showAlert: ({ sureCallback }: { sureCallback: () => void }) => sureCallback(),
    },
  });
});

function open<View extends Component>(prefab: Prefab<View>): View {
  const view = onStage(prefab);
  for (let i = 0; i < 5; i++) engine.step(0.1);
  return view;
}

it('draws from the camp that was chosen, and not without an order', () => {
  const view = open(draws);
  view.didClickDraw();
  view.leaves[SHU].tapped?.();
  for (const count of [0, 1]) {
    owned = count;
    view.didClickDraw();
  }
  expect(seen).toEqual(['请先选择阵营', '精英招募令不足', ['draw', { id: 10 }]]);
});

it('offers to give heroes who were never raised, the least first, for what the tab says', () => {
  const view = open(swaps);
  const rows = () => view.node.getComponentsInChildren(elite_exchange_unit);
  expect(rows().map(row => row.txtName.string)).toEqual(['孙尚香', '马超']);
  for (const row of rows()) row.didClickItem();
  view.tabs.choose(1);
  engine.step(0.1);
  rows()[0].didClickItem();
  expect(seen).toEqual([['swap', { uid: 2, type: 1 }], '蜀将信物不足', ['swap', { uid: 2, type: 2 }]]);
});
