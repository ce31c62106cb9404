import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import '../../../global';
import { Component, engine, type Node, scene } from '../../../engine';
import { NewStore } from '../../../newStore';
import { eventfunc } from './eventfunc';
import type { main_sys } from './main_sys';
import shell from './main_sys.prefab';
import type { main_top_sys } from './main_top_sys';
import topBar from './main_top_sys.prefab';

type Loaded = (error: unknown, node: Node | null) => void;

const role = { name: '子龙', lv: 1, head: 0, gold: 0, coin: 0, exp: 0 } as Record<string, unknown>;
let loads: [name: string, done: Loaded][];
let root: Node;
let main: main_sys;

beforeEach(() => {
  // no atlas is loaded
  vi.spyOn(console, 'warn').mockReturnValue();
  loads = [];
  const store = new NewStore();
  store.getData = (() => ({ roleData: role })) as unknown as typeof store.getData;
  Object.assign(globalThis, { WinSize: { width: 720, height: 1280 }, OPEN_GM: undefined });
  vi.stubGlobal('Proto_MAP', { RankList: {} });
  fakeKivra({
    NewStore: store,
    DataMgr: { getDataInst: () => ({ getFuncHaveOpen: () => [], getActivityOpenTimeEnded: () => 0 }) },
    ResMgr: { loadPref: (name: string, done: Loaded) => loads.push([name, done]) },
  });
  root = shell.instantiate();
  main = root.getComponent('main_sys') as main_sys;
  scene.addChild(root);
  return () => root.destroy();
});

const frames = (count: number) => {
  for (let i = 0; i < count; i++) engine.step(0.02);
};

it('brings its bars one after the other, also past one that fails, then a helper a frame', () => {
  const askLegion = vi.spyOn(eventfunc.prototype, '_reqAliReqList');
  frames(5);
  expect([loads.length, loads[0][0], main.getDesignJS('Top')]).toEqual([1, 'main_top_sys', false]);
  loads[0][1](new Error('lost'), null);
  frames(5);
  expect(loads.map(([name]) => name)).toEqual(['main_top_sys', 'main_bottom_sys']);
  expect([main.getMgrNodeJS(0), main.getMgrNodeJS(7)]).toEqual([undefined, false]);
  const bar = topBar.instantiate();
  bar.addComponent(class main_bottom_sys extends Component {});
  loads[1][1](null, bar);
  expect(main.getDesignJS('Bot')).toBeTruthy();
  const attached = () => [0, 1].filter(index => main.getMgrNodeJS(index)).length;
  // collect, see that nothing is left, one helper, the other
  const counts = Array.from({ length: 4 }, () => {
    frames(1);
    return attached();
  });
  expect([counts, askLegion.mock.calls.length]).toEqual([[0, 0, 1, 2], 0]);
  frames(3);
  expect(askLegion).toHaveBeenCalledOnce();
});

it('lets gains fly up in full, and nothing else', () => {
  frames(1);
  loads[0][1](null, topBar.instantiate());
  const bar = main.getDesignJS('Top') as main_top_sys;
  Object.assign(role, { coin: 20_500, addcoin: 12_500, gold: 5, addgold: -3 });
  kivra.NewStore.dispatchEvent('MsgRoleAttrUpdate', { data: [{ name: 'coin' }, { name: 'gold' }, { name: 'lv' }] });
  expect([bar.txtCoin.string, bar.txtDiamond.string, bar.vexaDiamond.number]).toEqual(['+12500', '', '5']);
  const { node } = bar.vexaCoin;
  frames(11);
  const peak = node.scale;
  frames(12);
  expect([peak > 1.3, node.scale, bar.txtCoin.node.opacity > 200, bar.txtDiamond.node.opacity]).toEqual([
    true,
    1,
    true,
    0,
  ]);
});
