import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import '../../../global';
import { engine, Node, scene } from '../../../engine';
import viewPrefab from './battle_load_sys.prefab';

const MAINPASS = { mainpass: { 1: { startlines: [7] }, 2: {} } } as Record<string, object>;

/** What it has asked the stage and others for. */
let log: string[];
let open: Set<string>;
let battle: { _parEnd: boolean; _setBlackEnd(): void } | null;
let holder: Node;

beforeEach(() => {
  log = [];
  open = new Set();
  battle = null;
  vi.spyOn(console, 'warn').mockReturnValue();
  Object.assign(globalThis, { WinSize: { width: 720, height: 1280 } });
  fakeTables(MAINPASS);
  const note = (name: string) => () => log.push(name);
  const stage = {
    _addEnemy: note('enemies'),
    stopMove: note('halt'),
    _fightMove: note('charge'),
    _showBattleScene() {
      log.push('battle');
      open.add('battle_scene_sys');
    },
    _recoverMyPos: note('regroup'),
  };
  fakeKivra({
    SceneMgr: { getCurScene: () => stage },
    ViewMgr: {
      isUIExit: (name: string) => open.has(name),
      getUIJsByName: () => battle,
      showUI(name: string) {
        log.push(name);
        open.add(name);
      },
      closeUI: () => log.push('closed'),
    },
  });
});
afterEach(() => {
  holder.destroy();
  engine.step(0);
});

const pass = (seconds: number) => {
  for (let left = seconds; left > 0; left -= 0.05) engine.step(0.05);
};

function announce(passLv: number): void {
  kivra.NewStore.getData = (() => ({ passLv })) as never;
  holder = new Node();
  scene.addChild(holder);
  holder.addChild(viewPrefab.instantiate());
}

it('brings the enemies, draws the curtain, and opens it when everybody stands behind it', () => {
  announce(1);
  pass(1);
  expect(log).toEqual([]);
  pass(3);
  expect(log).toEqual(['enemies', 'charge', 'battle']);
  battle = { _parEnd: false, _setBlackEnd: () => log.push('begin') };
  pass(1);
  expect(log.length).toBe(3);
  battle._parEnd = true;
  pass(1);
  expect(log.slice(3)).toEqual(['regroup', 'begin']);
  pass(1);
  expect(log.at(-1)).toBe('closed');
});

it('waits for the talk before a stage, however that ends', () => {
  announce(0);
  pass(5);
  expect(log).toEqual(['enemies', 'halt', 'plot_sys']);
  open.delete('plot_sys');
  pass(1);
  expect(log.slice(3)).toEqual(['charge', 'battle']);
});

it('does not keep the player behind the curtain when the battle cannot be loaded, or never gets ready', () => {
  announce(1);
  pass(3.5);
  open.delete('battle_scene_sys');
  pass(0.2);
  expect(log.at(-1)).toBe('closed');
  holder.destroy();

  log = [];
  announce(1);
  pass(14);
  expect(log.slice(3)).toEqual(['regroup', 'closed']);
});

it('disturbs nobody who is in the city', () => {
  open.add('city_scene_sys');
  announce(1);
  expect([log, holder.swallowsTouches, holder.children[0].opacity]).toEqual([['enemies'], false, 0]);
});
