import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import { Node } from '../../engine';
import { entity_data } from './entity_data';

class figure extends entity_data {
  sufferAttack = vi.fn();
  swim = vi.fn();
  addSpecialEffect = vi.fn();
  getDesignSkillAddConf = () => ({ qSkillAttack: '500-500', passiveEffect: { rate: 100 } });
}

const effect = {
  1: {
    id: 1,
    defType: 'ATTR_FACTOR',
    duration: 10,
    mergeTime: 0,
    group: 'a',
    priority: 1,
    value: [{ key: 'DEFENCE', value: 50 }],
  },
  2: {
    id: 2,
    defType: 'ATTR_FACTOR',
    duration: 10,
    mergeTime: 0,
    group: 'a',
    priority: 2,
    value: [{ key: 'DEFENCE', value: 'self.aAttr("DEFENCE") / 2' }],
  },
  3: { id: 3, defType: 'POISON', duration: 1, periodicTime: 0.4, mergeTime: 2, value: [{ key: 'HP', value: -7 }] },
  4: { id: 4, defType: 'DIZZY', duration: 3, mergeTime: 0 },
};

let hero: figure;
beforeEach(() => {
  fakeKivra({});
  fakeTables({ effect });
  hero = new Node().addComponent(figure);
  hero._aAttrs = { 6: 1000, 7: 1000, 9: 100, 10: 80, 15: 200, 19: 10 };
  hero.fightMap = { isFight: true };
});

it('comes to final values, rounded up and never below 0', () => {
  expect([6, 9, 15, 19, 28].map(id => hero.getFinalAttr(id))).toEqual([1100, 100, 200, 10, 0]);
  hero.passiveDefAddRate = 5000;
  expect(hero.getFinalAttr(15)).toBe(300);
  expect(hero.getFinalSkillAdd(1, undefined, 2)).toBe(1.07);
});

it('lets stronger buffs of a group replace weaker ones, never the other way round', () => {
  hero.addBuffer(1);
  expect([hero.getFinalAttr(15), hero.hasBatterBuffer(2)]).toEqual([250, false]);
  hero.addBuffer(2);
  expect([hero.getFinalAttr(15), hero.hasBatterBuffer(1)]).toEqual([300, true]);
  hero.addBuffer(1);
  expect(Object.keys(hero.getBufferInfos())).toEqual(['2']);
  hero.updateBuffer(10.2);
  expect([hero.getFinalAttr(15), hero.getBufferInfos()]).toEqual([200, {}]);
});

it('is hurt from time to time, and stunned once', () => {
  hero.addBuffer(3);
  hero.addBuffer(3);
  hero.addBuffer(3);
  hero.addBuffer(4);
  expect(hero.getBufferInfos()[3]).toHaveLength(2);
  for (let tick = 0; tick < 4; tick++) hero.updateBuffer(0.2);
  expect(hero.swim).toHaveBeenCalledOnce();
  expect(hero.sufferAttack.mock.calls).toEqual(Array(4).fill([false, -7]));
  expect([hero.parInDebuff, hero.checkHaveSpecialBuff('DIZZY')]).toEqual([true, undefined]);
});
