import { beforeEach, expect, it, vi } from 'vitest';
import { DAY, HOUR } from '../../../content/rules/time';
import { fakeKivra } from '../../../test/fake_kivra';
import '../../global';
import { engine, Node, scene } from '../../engine';
import { NewStore } from '../../newStore';
import { useTables } from '../../tables/config';
import { time_mgr } from './time_mgr';

/** A day second of China, as server time. */
const at = (second: number) => 30 * DAY - 8 * HOUR + second;

let clock: time_mgr;
let raised: string[];
const showRealNamePop = vi.fn();
const front = { name: 'main_sys' };

beforeEach(() => {
  const store = new NewStore();
  Object.assign(globalThis, { DZBossOnTime: false, LEWAROPEN: false, AdventureRedPoint: false, GameLimit: null });
  fakeKivra({
    NewStore: store,
    DataMgr: { getDataInst: () => ({ updateBtnOpen: () => false }) },
    ViewMgr: {
      getUIJsByName: () => ({ getMgrNodeJS: () => undefined }),
      getShowUINum: () => 0,
      topUI: () => front,
      showRealNamePop,
    },
  });
  useTables({
    text: name =>
      ({
        'dzboss.json': JSON.stringify({ 1: { time: [[HOUR, 2 * HOUR]] } }),
        'limitedtimeactive.json': JSON.stringify({ 1: { startTime: [{ start: HOUR, endl: 2 * HOUR }] } }),
      })[name] ?? null,
  });
  const node = new Node();
  scene.addChild(node);
  clock = node.addComponent(time_mgr);
  kivra.TimeMgr = clock;
  raised = [];
  for (const name of ['DzBsssTime', 'LegionWarTime', 'AdventureRedPoint'] as const) {
    store.addStateLister(() => raised.push(name), name);
  }
  return () => node.destroy();
});

const tell = (servtime: number) => kivra.NewStore.dispatchEvent('MsgTickRsp', { servtime });

it('knows no time before the server has told it, and runs on from there', () => {
  engine.step(0.5);
  expect(clock.getServTimes()).toBeUndefined();
  tell(1000);
  engine.step(0.5);
  expect(clock.getServTimes()).toBe(1000.5);
});

it('tells once when a window opens and once when it closes; at its very ends it is closed', () => {
  const after = (second: number) => {
    tell(at(second));
    clock.update(0);
    // both checks are due
    clock.update(0.2);
    clock.update(2);
    return raised.splice(0);
  };
  expect(after(HOUR - 3)).toEqual([]);
  expect(after(HOUR + 5)).toEqual(['DzBsssTime', 'LegionWarTime']);
  expect(after(HOUR + 9)).toEqual([]);
  expect(after(2 * HOUR - 2.1)).toEqual(['DzBsssTime', 'LegionWarTime']);
});

it('ends the play of a minor on the main screen, and not before', () => {
  vi.stubGlobal('RoleId', 7);
  globalThis.GameLimit = { GameTime: 1, TimeLength: 1 } as typeof GameLimit;
  front.name = 'bag_sys';
  clock.update(2);
  expect([GameLimit?.GameTime, showRealNamePop.mock.calls.length]).toEqual([0, 0]);
  front.name = 'main_sys';
  clock.update(0.2);
  expect(showRealNamePop).toHaveBeenCalledOnce();
});
