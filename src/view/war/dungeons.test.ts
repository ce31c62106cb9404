import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { BUTTON } from '../../../content/names';
import { openContent } from '../../../test/content';
import { fakeKivra } from '../../../test/fake_kivra';
import { onStage } from '../../../test/stage';
import { type Component, engine, Label, Node, type Prefab, scene } from '../../engine';
import hub from './dungeons/copy_list_sys.prefab';
import { giant_life } from './giant/giant_life';
import robbery from './ore/dig_atk_sys.prefab';
import mine from './ore/dig_copy_sys.prefab';
import { startLevel } from './weapon_trial/levels';

const NOW = 1000;
const ME = 7;

let slices: Record<string, object>;
let open: number[];
let seen: unknown[];

beforeAll(() => {
  vi.stubGlobal('RoleId', ME);
  const requests = new Proxy({}, { get: (_, name) => name });
  vi.stubGlobal('Proto_MAP', { DigOre: requests });
  scene.setSize(720, 1280);
  openContent();
});

beforeEach(() => {
  [slices, seen] = [{}, []];
  fakeKivra({
    DataMgr: {
      getDataInst: () => ({
        getButtonOpenOrClose: (id: number) => open.includes(id),
        getRoleData: () => ({}),
        getItemCount: () => 0,
      }),
    },
    Net: { request: (name: string, fields: object) => seen.push([name, fields]) },
    NewStore: { getData: (key: string) => slices[key] ?? {} },
    TimeMgr: { getServTimes: () => NOW },
    ViewMgr: { showUI: (name: string) => seen.push(name) },
  });
});

function show<View extends Component>(prefab: Prefab<View>, data?: unknown): View {
  const view = onStage(prefab, data);
  for (let frame = 0; frame < 10; frame++) engine.step(0.1);
  return view;
}

it.each([
  [0, [BUTTON.dailyDungeons, BUTTON.arrest, BUTTON.ore, BUTTON.giant], []],
  [3, [BUTTON.dailyDungeons, BUTTON.arrest, BUTTON.ore, BUTTON.giant], ['dig_copy_sys']],
  [3, [BUTTON.dailyDungeons, BUTTON.ore, BUTTON.giant], ['dig_copy_sys']],
  [2, [BUTTON.dailyDungeons, BUTTON.ore, BUTTON.giant], []],
])('back from a battle, number %i leads to its own dungeon, whatever else is open', (chooseNum, buttons, views) => {
  open = buttons;
  show(hub, { chooseNum });
  expect(seen).toEqual(views);
});

it.each([
  [2500, '×3', '生命：500/1000', '50%', true],
  [2000, '×2', '生命：1000/1000', '100%', true],
  [3, '×1', '生命：3/1000', '1%', true],
  [0, '×0', '生命：0/1000', '1%', false],
])('a giant with %i hit points', (hp, bars, life, percent, isAlive) => {
  const [txtBars, txtLife, txtPercent] = Array.from({ length: 3 }, () => new Node().addComponent(Label));
  const [ndFill, ndNext, ndWounded, ndKilled] = Array.from({ length: 4 }, () => new Node());
  const nodes = { txtBars, txtLife, txtPercent, ndFill, ndNext, ndWounded, ndKilled, width: 100 };
  Object.assign(new giant_life(), nodes).setLife(hp, 1000, 5);
  expect([txtBars.string, txtLife.string, txtPercent.string]).toEqual([bars, life, percent]);
  expect([ndFill.active, ndWounded.active, ndKilled.active]).toEqual([isAlive, isAlive, !isAlive]);
});

it.each([
  [undefined, 6001],
  [{ id: 6001, lv: 5 }, 6002],
  [{ id: 6004, lv: 3 }, 6004],
  [{ id: 6033, lv: 5 }, 6033],
])('after %j the trial goes on at level %i', (best, level) => {
  slices = { WeaponFightInfo: { list: best && [best] } };
  expect(startLevel()).toBe(level);
});

const ore = (roleId: number, id = 1) => ({ id, roleId, name: `${roleId}`, lv: 1, aname: '', expired: NOW + 3000 });

it.each([
  [[1, 2, 3], true, [1, ME, 2, 3]],
  [[1, 2, 3], false, [1, 0, 2, 3]],
  [[1], true, [1, ME]],
  [[1], false, [1]],
  [[], true, [0, ME]],
  [[], false, []],
])('ores of %j: the second place is always the own one (dug: %s)', (others, isDigging, places) => {
  slices = { DigInfo: { tarList: others.map(id => ore(id)), oreList: isDigging ? [ore(ME)] : [] } };
  const { svOres } = show(mine);
  const shown = svOres._dataList as { digData?: { roleId: number }; pos: number }[];
  expect(shown.map(({ digData }) => digData?.roleId ?? 0)).toEqual(places);
  const targets = shown.filter(({ digData }) => digData && digData.roleId !== ME);
  expect(targets.map(({ pos }) => pos)).toEqual(others.map((_, index) => index + 1));
});

it('robs nobody else than it has shown', () => {
  slices = { DigInfo: { tarList: [ore(1), ore(2)] } };
  const view = show(robbery, { digInfo: ore(2), pos: 2 });
  slices = { DigInfo: { tarList: [ore(1), ore(3)] } };
  view.didClickAtkDig();
  expect(seen).toEqual([]);
  slices = { DigInfo: { tarList: [ore(1), ore(2)] } };
  show(robbery, { digInfo: ore(2), pos: 2 }).didClickAtkDig();
  expect(seen).toEqual([['MsgOreBattleReq', { pos: 2 }]]);
});
