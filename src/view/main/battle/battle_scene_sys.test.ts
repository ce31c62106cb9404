import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import '../../../app/features';
import '../../../global';
import { engine, type Node, scene } from '../../../engine';
import type { entity_newPlayer } from '../../../entities/entity_newPlayer';
import unitPrefab from '../../../entities/entity_newPlayer.prefab';
import type { BattleReport } from '../../../mgrs/battle/report';
import { EntityMgr } from '../../../mgrs/entity_mgr';
import { NewStore } from '../../../newStore';
import type { battle_scene_sys } from './battle_scene_sys';
import viewPrefab from './battle_scene_sys.prefab';

const TABLES: Record<string, object> = {
  configvalue: {
    10137: { content: '-90' },
    10138: { content: '780' },
    10139: { content: '11|12' },
    10149: { content: '-100|900' },
    10193: { content: '5' },
  },
  i18n: { 1001023: { value: '第${str0}关' }, 1001270: { value: '矿脉争夺' }, 1001474: { value: '争夺${str0}' } },
  mainpass: { 3: { name: '涿县', map: 'spring' } },
};
const [OWN, OTHER] = [1, 2];
const entry = (side: number, pos: number) => ({ side, pos, hp: 9 });
const report = (fields: Partial<BattleReport>) =>
  ({ type: 14, result: 2, beginInfo: [entry(OWN, 1), entry(OTHER, 2)], flowList: [], ...fields }) as BattleReport;

/** Answers of the loads that are due: each gives a unit, or fails. */
let loads: ((works: boolean) => void)[];
let opened: unknown[];
let view: battle_scene_sys;
const SkillMgr = {
  _battleScene: undefined as unknown,
  _setFightObject: vi.fn(),
  _setRoundData: vi.fn(),
  playRoundData: vi.fn(),
  cleanBatInfo: vi.fn(),
  claimAgain: vi.fn(),
  showFightEnd: vi.fn(),
  setRotateNode() {},
  setBattleSpeed() {},
};

beforeEach(() => {
  loads = [];
  opened = [];
  vi.clearAllMocks();
  vi.spyOn(console, 'warn').mockReturnValue();
  Object.assign(globalThis, {
    WinSize: { width: 720, height: 1280 },
    BattleType: 14,
    ShowLose: false,
    isHistory: false,
  });
  Object.assign(globalThis, { ProName: '华雄', BattleSpeed: 1, ProReward: null });
  fakeTables(TABLES);
  const store = new NewStore();
  store.getData = (() => ({ passLv: 2 })) as unknown as typeof store.getData;
  const loadPref = (_name: string, done: (error: unknown, node: Node | null) => void) =>
    loads.push(works => done(works ? null : 'lost', works ? unitPrefab.instantiate() : null));
  fakeKivra({
    DataMgr: { getDataInst: () => ({ saveBattleSpeed() {} }) },
    EntityMgr: new EntityMgr(),
    Net: { online: true },
    NewStore: store,
    ResMgr: { loadPref, getSpriteFrameFromNet() {}, countAnima() {}, releaseAnima() {}, getAnimFile() {} },
    SkillMgr,
    SoundMgr: { playMusicByPath() {} },
    ViewMgr: {
      hideMain() {},
      showMain() {},
      showTips: (text: string) => opened.push(text),
      showUI: (name: string, _call: null, _z: number, data: { reward: unknown }) => opened.push([name, data.reward]),
    },
  });
});
afterEach(() => {
  view.node.destroy();
  engine.step(0);
});

const pass = (seconds: number) => {
  for (let left = seconds; left > 0; left -= 0.05) engine.step(0.05);
};

function open(fields: Partial<BattleReport>, blackEnd = true): void {
  const root = viewPrefab.instantiate();
  view = root.getComponent('battle_scene_sys') as battle_scene_sys;
  view.initData({ battleInfo: report(fields), blackEnd });
  scene.addChild(root);
}

const begun = () => SkillMgr.playRoundData.mock.calls.length;
const places = (units: readonly entity_newPlayer[]) =>
  units.map(({ node: { x, y }, _exchangeSide }) => [_exchangeSide, Math.round(x), Math.round(y)]);

it('begins when it can be seen and all stand who could come, each a frame after the other', () => {
  open({ beginInfo: [entry(OWN, 1), entry(OWN, 2), entry(OTHER, 3)] }, false);
  view._setBlackEnd();
  loads[0](true);
  loads[1](false);
  loads[2](true);
  engine.step(0.01);
  expect([view._myHeroArr.length, view._enemyArr.length, begun()]).toEqual([1, 0, 0]);
  engine.step(0.01);
  expect(begun()).toBe(1);
  expect(places([...view._myHeroArr, ...view._enemyArr])).toEqual([
    [1, 230, 900],
    [2, 490, 700],
  ]);
});

/** How far ahead of its column each is seen, and how much higher than the first. */
const seen = (beginInfo: BattleReport['beginInfo']) => {
  loads = [];
  open({ beginInfo });
  for (const load of loads) load(true);
  pass(0.5);
  const units = [...view._myHeroArr, ...view._enemyArr];
  return units.map(({ spot, node }) => [Math.sign(spot.x - node.x), Math.round(spot.y - units[0].spot.y)]);
};

it.each([
  ['face each other in two rows', [1, 2], [1, 2], [0, 1, -1, 0], [0, -118, 0, -118]],
  ['leave no gap', [3], [1], [0, 0], [0, 0]],
  ['surround who is alone', [1], [1, 2, 3], [0, -1, 0, -1], [0, 118, 0, -118]],
])('has fighters %s', (_, own, others, steps, heights) => {
  const entries = [...own.map(pos => entry(OWN, pos)), ...others.map(pos => entry(OTHER, pos))];
  expect(seen(entries)).toEqual(steps.map((step, i) => [step, heights[i]]));
});

it('begins also without anybody, and not before the curtain has opened', () => {
  open({ beginInfo: undefined }, false);
  pass(1);
  expect(begun()).toBe(0);
  view._setBlackEnd();
  view._setBlackEnd();
  expect(begun()).toBe(1);
});

it('shows the player on the left, whichever side of the report that is', () => {
  open({ type: 11, exchange: true, result: 2 });
  for (const load of loads) load(true);
  pass(1);
  expect(places([view._myHeroArr[0], view._enemyArr[0]])).toEqual([
    [2, 490, 780],
    [1, 230, 690],
  ]);
  expect(SkillMgr._setFightObject.mock.calls[0].slice(3, 5)).toEqual([1, 11]);
});

it('brings in a later wave, and goes on at once when there is none', () => {
  open({ beginInfo: [], robotInfo: [{ pass: 1, info: [entry(OTHER, 1)] }] as never });
  view.addWaveData(2);
  loads[0](true);
  pass(0.1);
  expect(SkillMgr._setRoundData).not.toHaveBeenCalled();
  pass(0.3);
  expect(SkillMgr._setRoundData).toHaveBeenCalledWith([expect.objectContaining({ pos: 1 })]);
  expect(places(view._enemyArr)).toEqual([[2, 490, 900]]);
  view.addWaveData(3);
  expect(SkillMgr._setRoundData).toHaveBeenLastCalledWith([]);
});

it.each([
  [14, true],
  [3, false],
])('in a battle of type %i shows who leads a wave: %s', (type, isShown) => {
  const group = [{ pos: 1, name: '山贼', quality: 1 }];
  open({ type, beginInfo: [], robotGroup: [{ pass: 1, group }] as never });
  view.addWaveData(2);
  expect(view.sides[1].node.active).toBe(isShown);
});

const LIST = [{ id: 1, count: 5 }];
const reward = (type: number) => kivra.NewStore.triggerDesignListener('MsgRewardUpdate', { type, list: LIST });

it.each([
  ['a reward that came early', 18, false, [['result_win_sys', LIST]]],
  ['no reward that is told elsewhere', 13, false, []],
  ['no reward after a defeat', 18, true, []],
])('shows at the end of the battle, not before it, %s', (_, type, isLost, expected) => {
  open({ beginInfo: [] });
  reward(type);
  expect(opened).toEqual([]);
  globalThis.ShowLose = isLost;
  view.fightEnded();
  expect(opened).toEqual(expected);
});

it('lets nobody wait for ever: for a reward, for a dialog, or for a round player that has come to a halt', () => {
  open({ beginInfo: [] });
  pass(16);
  expect(SkillMgr.showFightEnd).toHaveBeenCalledOnce();
  view.fightEnded();
  pass(2);
  expect(opened).toEqual([]);
  pass(1.5);
  expect(opened).toEqual([['result_win_sys', null]]);
});

it('leaves nothing when it is closed in the middle of a battle', () => {
  open({});
  loads[0](true);
  SkillMgr._battleScene = view;
  view.node.destroy();
  engine.step(0);
  const late = vi.spyOn(unitPrefab, 'instantiate');
  loads[1](true);
  expect(SkillMgr.cleanBatInfo).toHaveBeenCalledOnce();
  expect(late.mock.results[0].value.isValid).toBe(false);
  expect(begun()).toBe(0);
});

it.each([
  [1, null, '', '涿县(第3关)'],
  [10, null, '矿脉争夺', '华雄'],
  [10, 1001474, '争夺华雄', ''],
  [28, null, '', ''],
])('has a title for type %i', (type, custom, kind, place) => {
  globalThis.BattleCustomType = custom;
  open({ type, beginInfo: [] }, false);
  expect([view.txtBattleName.string, view.txtMissionName.string, BattleCustomType]).toEqual([kind, place, null]);
});

it('speeds up only for those who have come far enough', () => {
  open({ beginInfo: [] });
  view.didClickBattleSpeed();
  expect(BattleSpeed).toBe(1);
  kivra.NewStore.getData = (() => ({ passLv: 5 })) as never;
  view.didClickBattleSpeed();
  expect([BattleSpeed, view.ndSpeed1.active, view.ndSpeed2.active]).toEqual([2, false, true]);
});

it.each([
  ['once it has shown how it goes', false, [false, true, true]],
  ['from the start when it is seen again', true, [true, true, true]],
])('may be skipped %s', (_, isAgain, expected) => {
  globalThis.isHistory = isAgain;
  open({ beginInfo: [] });
  const offers = [1, 2, 3].map(round => {
    view.addLogData(round);
    return view.ndSkip.active;
  });
  expect(offers).toEqual(expected);
  SkillMgr._battleScene = view;
  view.didClickSkip();
  view.fightEnded();
  expect([SkillMgr.showFightEnd.mock.calls, view.ndSkip.active]).toEqual([[[]], false]);
  SkillMgr._battleScene = undefined;
  view.didClickSkip();
  expect(SkillMgr.showFightEnd).toHaveBeenCalledOnce();
});
