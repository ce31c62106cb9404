import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../test/fake_kivra';
import { fakeTables } from '../../test/fake_tables';
import type { Kivra } from '../app/kivra';
import type { Clip } from '../core/anim/clip';
import { type Component, engine, Node, Picture, SpriteFrame, scene } from '../engine';
import { EntityMgr } from '../mgrs/entity_mgr';
import { lang } from '../tables/lang_cn';
import { entity_base } from './entity_base';
import type { entity_newPlayer } from './entity_newPlayer';
import playerPrefab from './entity_newPlayer.prefab';
import type { entity_static_player } from './entity_static_player';
import figurePrefab from './entity_static_player.prefab';

const PREFABS = [playerPrefab, figurePrefab];
const TABLES: Record<string, object> = {
  card: { 7: { name: '关羽', model: 70, type: 1, quality: 6 } },
  cardlevel: { 3: { name: '布衣' } },
  color: { 5: { color: '#050505' }, 6: { color: '#060606' }, 8: { color: '#080808' } },
  configvalue: { 10116: { content: '1' }, 10157: { content: '200' } },
  title: { 3: { anime: 1 } },
  image: {
    70: { model: 'guanyu', scale: 200 },
    80: { model: 'grunt', scale: 100, overturn: 1, lineup: [50, 9] },
    100: { model: 'guanyu-tiger' },
  },
};

/** Clips that were asked for, with the answers that are still due. */
let asked: Map<string, () => void>;
let counts: Record<string, number>;

const still = { frame: new SpriteFrame(new Picture('', 9, 9)), anchorX: 0, anchorY: 0, scaleX: 1, scaleY: 1 };
const clip: Clip = { name: 'any', frames: Array.from({ length: 9 }, () => still), loop: true };

beforeEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
  asked = new Map();
  counts = {};
  const count = (path: string, by: number) => {
    counts[path] = (counts[path] ?? 0) + by;
  };
  const ResMgr = {
    createAnimById: () => new Node(),
    countAnima: (path: string) => count(path, 1),
    releaseAnima: (path: string) => count(path, -1),
    getAnimFile: (path: string, done: (clips: Clip[]) => void) => asked.set(path, () => done([clip])),
    loadPref(name: string, done: (error: unknown, node: Node | null) => void) {
      const prefab = PREFABS.find(each => each.name === name);
      done(prefab ? null : '404', prefab?.instantiate() ?? null);
    },
  };
  const SkillMgr = { addLaySpr: vi.fn(), playAddSkiiAction: vi.fn() };
  const NewStore = { addStateLister: vi.fn(), removeStateLister: vi.fn(), getData: () => ({ currentDress: 3 }) };
  fakeKivra({
    ResMgr,
    NewStore,
    SkillMgr,
    EntityMgr: new EntityMgr(),
  } as unknown as Kivra);
  vi.stubGlobal('BattleType', 2);
  vi.stubGlobal('MecTime', 0);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  lang.OccupationType = { 1: '猛将' };
  fakeTables(TABLES);
});

/** Lets the figure ask for what it wants, and answers. */
function load(): void {
  engine.step(0.2);
  for (const answer of asked.values()) answer();
}

function show<T extends Component>(entity: T): T {
  scene.addChild(entity.node);
  load();
  return entity;
}

function makeUnit(settings: Partial<entity_newPlayer>): entity_newPlayer {
  let made!: entity_newPlayer;
  kivra.EntityMgr.createNewPlayer(unit => {
    made = Object.assign(unit, settings);
  });
  return show(made);
}

it.each([
  [0, false, 'up0', 1],
  [2, false, 'up90', 1],
  [5, false, 'up180', -1],
  [6, false, 'up90', -1],
  [6, true, 'up90', 1],
  [7, false, 'up0', -1],
  [1, true, 'up0', -1],
])('draws direction %i (pictures turned: %s) with the clip %s', (direction, turned, path, side) => {
  const figure = new Node().addComponent(entity_base);
  figure._overturn = turned;
  show(figure);
  figure.playAnima('up');
  figure.updateDiretion(direction);
  load();
  expect([figure._playAnimPath, figure.rotateNode?.scaleX]).toEqual([path, side]);
});

it("dresses only the player's own figure in the outfit they wear", () => {
  const paths = [true, false].map(isMain => show(makeUnit({ cardInfo: { id: 7 }, isMain }))._cardPath);
  expect(paths).toEqual(['guanyu-tiger', 'guanyu']);
});

it('tells of the end of a clip after its usual time, however fast it plays', () => {
  const figure = show(new Node().addComponent(entity_base));
  figure.beatackFinish = vi.fn();
  figure.playAnima('hit', 6);
  load();
  engine.step(0.9);
  expect(figure.beatackFinish).not.toHaveBeenCalled();
  engine.step(0.2);
  expect(figure.beatackFinish).toHaveBeenCalledTimes(1);
});

it('gives every clip back when it is cleaned, also those on their way, and can be dressed anew', () => {
  const info = { side: 2, pos: 1, hp: 5, imgInfo: { imageId: 80 } };
  const unit = makeUnit({ side: 2, showTop: true, parInfo: info });
  unit.play('act02');
  engine.step(0.2);
  unit.cleanAndInit();
  load();
  expect([unit._animation?.clips.size, new Set(Object.values(counts))]).toEqual([0, new Set([0])]);
  unit.parInfo = { ...info, hp: 8, imgInfo: { imageId: 70 } };
  unit._setObjInfo();
  load();
  const held = [...unit._animation!.clips.keys()].map(path => path.split('/')[2]);
  expect([unit.HP, unit.animScale, new Set(held)]).toEqual([8, 2, new Set(['guanyu'])]);
});

it.each([
  [1, false, 2, '关羽.猛将', -120],
  [2, false, 2, '关羽', 120],
  [2, false, 16, '关羽.猛将', 120],
  [2, true, 2, '关羽.猛将', -120],
])('shows a unit of side %i (exchanged: %s) in a battle of type %i as %s', (side, exchange, type, name, x) => {
  vi.stubGlobal('BattleType', type);
  const imgInfo = { imageId: 70, name: '关羽', job: 1, quality: 6, lv: 3 };
  const unit = makeUnit({ side, exchange, showSide: true, parInfo: { side, pos: 1, hp: 50, imgInfo } });
  expect([unit.txtSideJobName.string, unit.ndBlood.x, unit.ndSideInfo.x]).toEqual([name, x, x]);
  expect([unit.txtSideLvName.string, unit.rotateNode?.scaleX]).toEqual(x < 0 ? ['布衣', 2] : ['', -2]);
  expect([unit.HPPP, unit.totalEnergy]).toEqual([50, 700]);
});

it('shows by its bar what is left, and that it was healed', () => {
  const unit = makeUnit({ side: 1, showTop: true, cardInfo: { id: 7, maxHP: 100 } });
  const full = unit.ndSideBlood.width;
  unit.changeHp(25);
  expect(unit.ndSideBlood.width).toBe(full / 4);
  unit.recoverHP();
  expect(unit.ndSideBlood.width).toBe(full);
});

it('stays in sight when it is at full strength again before it has faded', () => {
  const unit = makeUnit({ side: 1, showTop: true, cardInfo: { id: 7, maxHP: 100 } });
  unit.changeHp(0);
  engine.step(0.8);
  unit.node.opacity = 255;
  unit.recoverHP();
  for (let i = 0; i < 9; i++) engine.step(0.2);
  expect(unit.node.opacity).toBe(255);
});

it('comes into sight with its figure, or without it when that does not load', () => {
  kivra.EntityMgr.createNewPlayer(unit => {
    scene.addChild(Object.assign(unit, { side: 1, cardInfo: { id: 7 } }).node);
  });
  const { node } = scene.children[0].getComponent('entity_newPlayer') as entity_newPlayer;
  engine.step(1);
  expect(node.opacity).toBe(0);
  load();
  engine.step(0.3);
  expect(node.opacity).toBe(255);

  asked.clear();
  const late = makeUnit({ side: 1 });
  expect(late.node.opacity).toBe(0);
  for (let seconds = 0; seconds < 4; seconds++) engine.step(1);
  expect(late.node.opacity).toBe(255);
});

it('shows the title of the player over their own character alone', () => {
  const unit = makeUnit({ side: 1, showTop: true, cardInfo: { id: 7 }, isMain: true });
  expect(unit.ndTitle.children.length).toBe(1);
  unit.isMain = false;
  unit.setTitle();
  expect(unit.ndTitle.active).toBe(false);
});

it('gains energy from its capacity on, and shows no more than that', () => {
  const unit = makeUnit({ side: 1, showSide: true, parInfo: { side: 1, pos: 1, hp: 5, energy: 800, recover: 100 } });
  unit._refreshEnergy();
  expect(unit._nowEnergy).toBe(800);
  unit._refreshEnergy(-900);
  expect([unit._nowEnergy, unit.ndEnergy.scaleX]).toEqual([0, 0]);
  engine.step(0);
  engine.step(2);
  expect(unit.ndEnergy.scaleX).toBeCloseTo(1 / 7);
});

it('walks one way at a time, in 0.2 seconds at normal speed', () => {
  const unit = makeUnit({ side: 1, showTop: true, cardInfo: { id: 7, maxHP: 9 } });
  const arrivals: string[] = [];
  unit.moveTo({ x: 5, y: 0 }, false, () => arrivals.push('nowhere to walk'));
  unit._mapCp = unit;
  unit.moveTo({ x: 50, y: 0 }, false, () => arrivals.push('first'));
  unit.moveTo({ x: 90, y: 0 }, true, () => arrivals.push('second'));
  engine.step(0);
  engine.step(0.1);
  expect([unit.node.x, unit.getState(), unit._actPath]).toEqual([45, 'M', 'act05']);
  engine.step(0.11);
  expect([unit.node.x, unit.getState(), unit._actPath]).toEqual([90, 'F', 'act01']);
  expect(arrivals).toEqual(['nowhere to walk', 'second']);
});

it('shows a figure in a view, which places it at first and the figure itself later', () => {
  let figure!: entity_static_player;
  kivra.EntityMgr.createRolePlayerById(80, null, false, made => {
    figure = made;
  });
  figure.node.y = 3;
  show(figure);
  expect([figure._playAnimPath, figure.node.y, figure.animScale]).toEqual(['art/role/grunt/act02', 3, 1]);
  figure.isStone = true;
  figure.setRoleImage(70, null, true, 'act01');
  expect([figure._playAnimPath, figure.node.y, figure.animScale]).toEqual(['art/role/guanyu/act01', 9, 1]);
  figure.isStone = false;
  figure.setRoleImage(70);
  expect([figure.node.y, figure.node.scale, figure.animScale]).toEqual([0, 1, 2]);
});

it('tells who waits for an entity that it cannot be loaded', () => {
  const failed = vi.fn();
  const made = vi.fn();
  kivra.EntityMgr.createUnitEntity('nobody' as string, made, failed);
  expect([made.mock.calls, failed.mock.calls]).toEqual([[], [['404']]]);
});
