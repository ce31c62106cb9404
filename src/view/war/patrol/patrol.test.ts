import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import type { Cruise } from '../../../../content/made/messages';
import { openContent } from '../../../../test/content';
import { fakeKivra } from '../../../../test/fake_kivra';
import { engine, scene } from '../../../engine';
import type { map_entity } from '../../../entities/map/map_entity';
import prefab from './entity_worldPlayer.prefab';
import { tasksOfDay } from './tasks';
import { lineOf } from './world_log_sys';

const now = 1000;
const state: Record<string, object> = {};
const request = vi.fn();
const showTips = vi.fn();
const closeUI = vi.fn();

beforeAll(() => {
  vi.stubGlobal('Proto_MAP', { Cruise: new Proxy({}, { get: (_, name) => name }) });
  openContent();
});

beforeEach(() => {
  vi.clearAllMocks();
  Object.assign(state, { CruiseInfo: {}, CruiseTaskInfo: {}, countInfo: { data: { 20: { type: 20, today: 3 } } } });
  fakeKivra({
    Net: { request },
    NewStore: { getData: (key: string) => state[key] ?? {} },
    TimeMgr: { getServTimes: () => now },
    ViewMgr: { showTips, closeUI, getUIByName: () => null },
  });
});

afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
});

const shown = () => tasksOfDay().map(({ id, status, isDone }) => [id, status ? 'runs' : isDone ? 'done' : '']);

it('shows the harder tasks once all overlords are beaten, but what was begun before in their places', () => {
  state.CruiseTaskInfo = { list: [{ id: 2, expired: now }], dctask: [1, 2] };
  expect(shown()).toEqual([
    [1, 'done'],
    [2, 'runs'],
    [3, ''],
    [4, ''],
  ]);
  state.CruiseInfo = { bossLv: 40 };
  expect(shown()).toEqual([
    [1, 'done'],
    [2, 'runs'],
    [7, ''],
    [8, ''],
  ]);
});

it('tells in the log who drove whom away, and what that brought', () => {
  fakeKivra({ DataMgr: { getDataInst: () => ({ getRoleData: () => ({ name: '青萝' }) }) } });
  const told = (name: string, tarName: string) => {
    const { str, gains, isLost } = lineOf({ type: 3, time: now, name, tarName });
    return [str, gains.length > 0, isLost];
  };
  expect(told('青萝', '大壮')).toEqual(['你驱逐了大壮', true, false]);
  expect(told('大壮', '青萝')).toEqual(['大壮驱逐了你', false, true]);
});

function meet(role: Partial<Cruise.PatrolRole>, x = 0, isOwn = false) {
  const walker = prefab.instantiate().getComponent(prefab.script)!;
  const way = [10, 20].map(at => ({ x: x + at, y: 10 }));
  walker.initRoleData(
    { ...({ name: '青萝', homeId: 1, roleId: 7, job: 1, sex: 1 } as Cruise.PatrolRole), ...role },
    isOwn ? [] : way,
  );
  walker._mapCp = {
    didClickMap: vi.fn(),
    isBlock: () => true,
    bindCameraOnNode() {},
    isShadow: () => false,
  } as unknown as map_entity;
  scene.addChild(walker.node);
  walker.node.setPosition(x, 10);
  engine.step(0.02);
  return walker;
}

it.each([
  [2100, 1],
  [2101, -1],
])('opens what can be done to somebody at %i to side %i', (x, side) => {
  const walker = meet({}, x);
  walker.didClickPeople();
  expect(Math.sign(walker.orders[0].x)).toBe(side);
  expect(walker.ndOrders.active).toBe(true);
});

it('robs with a try left, and nobody who was robbed too often', () => {
  meet({ robCount: 3 }).didClickRob();
  state.countInfo = { data: { 20: { type: 20, today: 0 } } };
  meet({ robCount: 3 }).didClickRob();
  expect(showTips.mock.calls).toEqual([['对方已多次被掠夺，手下留情吧'], ['今日掠夺次数已用完']]);
  expect(request).not.toHaveBeenCalled();
  state.countInfo = { data: { 20: { type: 20, today: 1 } } };
  meet({ robCount: 2 }).didClickRob();
  expect(request).toHaveBeenCalledWith('MsgCruiseRobReq', { homeId: 1, tarRoleId: 7 });
});

it('hides who is away; the player himself has to leave the map', () => {
  expect(meet({ leaveTime: now + 1 }).node.active).toBe(false);
  expect(closeUI).not.toHaveBeenCalled();
  meet({ leaveTime: now + 1 }, 0, true);
  expect(closeUI).toHaveBeenCalledWith('world_map_sys');
});
