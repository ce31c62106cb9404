import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../test/fake_kivra';
import { fakeTables } from '../../test/fake_tables';
import '../global';
import { engine, Label, Node, scene } from '../engine';
import type { BuffEntry } from '../mgrs/battle/report';
import { monster } from './monster';

const SKILL = 7;
const SHIELD = 1005;
const SLOW = 1049;
const DISPEL = 1030;
const DRAIN = 1016;
const tables: Record<string, object> = {
  skilllevel: { [SKILL]: { action: 1, actions: [{ 3: 2 }], track: 3, hit: 4, actiontype: 1 } },
  image: { 1: { weapon: 3 } },
  buff: {
    [SHIELD]: { type: 5, cd: 3, defense: 1, bufficon1: 1 },
    [SLOW]: { type: 49, cd: 3, defense: 2, bufficon2: [1, 2] },
    [DISPEL]: { type: 30 },
    [DRAIN]: { type: 16 },
  },
  immunenegbuff: { 9: { list: [49] } },
  configvalue: { 10120: { content: '5:30005' } },
};

/** What it did, each with the seconds since the test began. */
let log: string[];
let begin: number;
const note = (text: string) => log.push(`${(engine.time - begin).toFixed(2)} ${text}`);

class Fighter extends monster {
  override _modelId = 1;
  override txtBlood = new Node().addComponent(Label);
  override ndSideBlood = new Node();
  override ndTopLay = new Node();
  override ndBotLay = new Node();
  override play = (clip = 'act01') => void note(clip);
  override _move(): void {}
  override _free(): void {}
  override _refreshEnergy = (amount = this.recover) => void note(`energy ${amount}`);
  moveTo(): void {}
  _cleanEnergy(): void {}
  override moveBackPos(arrived?: () => void): void {
    note('back');
    arrived?.();
  }
}

let hero: Fighter;
let enemy: Fighter;
const make = (side: number) => {
  const unit = new Node().addComponent(Fighter);
  Object.assign(unit, { side, _exchangeSide: side, pos: 1, parInfo: { recover: 10 }, recover: 10 });
  unit.initAttr({ maxHp: 100, attack: 0 });
  scene.addChild(unit.node);
  return unit;
};
/** In steps so small that timers in a row do not run late. */
const pass = (seconds: number) => {
  for (let left = seconds * 1000; left > 0; left--) engine.step(0.001);
};
const icons = (unit: Fighter) => [unit.ndBotLay, unit.ndTopLay].map(({ children }) => children.length);
const buff = (id: number, value: number, cd: number): BuffEntry => ({ id, value, cd });

beforeEach(() => {
  log = [];
  begin = engine.time;
  fakeTables(tables);
  fakeKivra({
    ResMgr: { getSpriteFrameFromNet() {}, createAnimById: () => new Node() },
    SkillMgr: {
      _getObjMove: ({ side }: { side: number }) => (side === 1 ? hero : enemy),
      _getBatSec: () => 1,
      playAddSkiiAction: (id: number, _at: object, { flyTo }: { flyTo?: object }) =>
        void note(`effect ${id}${flyTo ? ' flies' : ''}`),
      addLaySpr: (number: number, look: string, word = '') => note(`${look} ${number}${word && ` ${word}`}`),
      addMoveSpr: (word: string) => note(word),
    },
  });
  hero = make(1);
  enemy = make(2);
});

afterEach(() => {
  hero.node.destroy();
  enemy.node.destroy();
  engine.step(0);
});

it.each([1, 2])('attacks at speed %i', speed => {
  hero.batSpeed = speed;
  const tarSidePos = [
    { side: 2, pos: 1, value: 60 },
    { side: 1, pos: 1, value: 90 },
  ];
  hero.attackEnemy({ id: SKILL, originType: 2, tarSidePos }, 2, enemy, () => note('next'));
  pass(1);
  const at = (seconds: number, text: string) => `${(seconds / speed).toFixed(2)} ${text}`;
  // the skill is for the others: what it costs the attacker shows no blow; the ground feels the heavy one
  expect(log.filter(line => !line.includes('damage') && !line.endsWith('act01'))).toEqual([
    ...[at(0, 'effect 2'), at(0, 'act03'), at(0.1, 'effect 3 flies')],
    ...[at(0.2, 'act07'), at(0.2, 'act07'), at(0.2, 'effect 136'), at(0.2, 'effect 4')],
    ...[at(0.6, 'back'), at(0.6, 'next')],
  ]);
  expect([hero.HP, enemy.HP]).toEqual([90, 60]);
});

it('hits nobody once its battle has been stopped, not even when the next one has begun', () => {
  const attack = { id: SKILL, originType: 2, tarSidePos: [{ side: 2, pos: 1, value: 60 }] };
  hero.attackEnemy(attack, 2, enemy, () => note('next'));
  pass(0.1);
  hero._attackFinishFunc = () => {};
  pass(1);
  expect(enemy.HP).toBe(100);
  expect(log.join()).not.toMatch(/back|next/);
});

it('shows each change of its hit points, dies of the last, and comes back', () => {
  enemy.changeHp(70);
  enemy.changeHp(80, undefined, true);
  enemy.changeHp(-5);
  expect([enemy.isDie, enemy.getState(), enemy.txtBlood.string]).toEqual([true, 'D', '0/100']);
  pass(0.5);
  expect(log).toEqual([
    ...['0.00 act07', '0.00 act07', '0.00 act08', '0.00 effect 118'],
    ...['0.00 damage -30', '0.20 heal 10', '0.40 damage -85'],
  ]);
  pass(1);
  expect(enemy.node.opacity).toBe(0);
  enemy.relive();
  enemy.changeHp(150);
  pass(0.5);
  expect([enemy.isDie, enemy.node.opacity, enemy.txtBlood.string]).toEqual([false, 255, '150/150']);
  expect(log.at(-1)).toMatch('act01');
});

it.each<[string, BuffEntry[], number, string[]]>([
  ['a dodge', [{ attrType: 1, id: 4 }], 100, ['text_jn_sf_sb']],
  ['a critical hit', [{ attrType: 1, id: 7 }], 40, ['text_jn_sf_bj', 'act07', 'critical -60']],
  ['a shield', [{ id: SHIELD, curHp: 90, cd: 3 }], 40, ['damage -10', 'damage -50 30005']],
  ['lost energy', [{ id: DRAIN, value: 40 }], 40, ['energy -40', 'energy -40 text_jn_sf_nl', 'act07', 'damage -60']],
])('takes %s', (_name, buffs, left, expected) => {
  enemy._addBuffInfo(buffs, 40);
  pass(0.3);
  expect(log.map(line => line.slice(5))).toEqual(expected);
  expect(enemy.HP).toBe(left);
});

it('keeps buffs for their time or their uses, and the longer one of a kind', () => {
  enemy._addBuffAnimInfo(buff(SHIELD, 2, 999));
  enemy._addBuffAnimInfo(buff(SHIELD, 0, 2));
  enemy._addBuffAnimInfo(buff(SLOW, 4, 2));
  expect([icons(enemy), enemy.recover]).toEqual([[1, 2], 6]);
  enemy.batSpeed = 2;
  pass(1.1);
  expect([icons(enemy), enemy.recover]).toEqual([[1, 0], 10]);
  enemy._reduceBuffTimes();
  pass(0.1);
  expect(icons(enemy)).toEqual([1, 0]);
  enemy._reduceBuffTimes();
  pass(0.1);
  expect(icons(enemy)).toEqual([0, 0]);
});

it('loses buffs to a dispel, and shields to any blow', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  for (const each of [buff(SHIELD, 0, 9), buff(SLOW, 4, 9), buff(DISPEL, 0, 0), buff(DISPEL, 8, 0), buff(1, 0, 0)]) {
    enemy._addBuffAnimInfo(each);
  }
  expect(error.mock.calls).toEqual([
    ['immunenegbuff表没这个驱散类型', 8],
    ['不存在的buffId', 1],
  ]);
  enemy._addBuffAnimInfo(buff(DISPEL, 9, 0));
  pass(0.1);
  expect([icons(enemy), enemy.recover]).toEqual([[1, 0], 10]);
  enemy.changeHp(99);
  pass(0.1);
  expect(icons(enemy)).toEqual([0, 0]);
  error.mockRestore();
});
