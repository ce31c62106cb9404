/*
 * Runs a team from its prefab through the end of a march, on a fake map and with the clock at 130.
 * As etime is 129, progressOf gives zero seconds for both steps, and arrive then picks the call to
 * the map by whose the team is.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { openContent } from '../../../../test/content';
import { fakeKivra } from '../../../../test/fake_kivra';
import { engine, scene } from '../../../engine';
import prefab from './fight_move_unit.prefab';
import type { map_battle } from './map_battle';

const OWN = 7;
const cleanAllUidWay = vi.fn();
const forget = vi.fn();
const getCityPos = (city?: number) => city && { x: 100 * city, y: 0 };
const map = { cleanAllUidWay, forget, getCityPos } as unknown as map_battle;

beforeEach(() => {
  vi.clearAllMocks();
  openContent();
  globalThis.RoleId = OWN;
  fakeKivra({
    DataMgr: { getDataInst: () => ({ isTeamNowRecover: () => false }) },
    EntityMgr: { createRolePlayerByPath() {} },
    TimeMgr: { getServTimes: () => 130 },
  });
});

afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
});

it.each([
  ['an own team stays, and its marks go', OWN, [['1']], 0],
  ['another one goes, and leaves the marks of the own team with its number', 8, [], 1],
])('at the end of a march %s', (_what, roleId, cleaned, forgotten) => {
  const team = prefab.instantiate().getComponent(prefab.script)!;
  const player = { info: [roleId, 1, 1, 1, 2, 0], name: '', robotId: 0, outfit: 0 };
  // Needed before the node joins the scene, as onLoad starts the march and asks the map for
  // places.
  team._mapCp = map;
  team.setData({ uid: 1, player, from: 1, to: [2, 3], stime: 100, etime: 129 });
  scene.addChild(team.node);
  // Half a second in all stays below MARK, so the team lays no way point, for which the fake map
  // has no method.
  for (let frame = 0; frame < 5; frame++) engine.step(0.1);
  expect(cleanAllUidWay.mock.calls).toEqual(cleaned);
  expect(forget).toHaveBeenCalledTimes(forgotten);
});
