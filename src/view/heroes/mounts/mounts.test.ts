import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { GEAR, ITEM } from '../../../../content/names';
import { openContent } from '../../../../test/content';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import { addFrame, engine, frameByName, type Prefab } from '../../../engine';
import '../../../global';
import { data_mgr } from '../../../mgrs/data/data_mgr';
import type { view_base } from '../../view_base';
import auto from './card_autohorse_pop.prefab';
import screen from './card_horse_sys.prefab';
import { kinds } from './kinds';
import sublimation from './ndsublimation.prefab';

const horse = { uid: 7, id: GEAR.redHare, cardPos: 1, equipIndex: 1, lv: 3, rank: 5, refine: 0, star: 0, attr: [3] };

let events: unknown[];
let owned: Record<number, number>;

beforeAll(() => {
  openContent();
  for (const place of ['pasture', 'armoury', 'pasture-small', 'armoury-small', 'road-mount', 'road-weapon'])
    addFrame(`scene/${place}`, frameByName('panel-silk')!);
  vi.stubGlobal('Proto_MAP', { Mount: { MsgStrengMountLvReq: 'feed' } });
});

beforeEach(() => {
  [events, owned] = [[], { [ITEM.clover]: 1000 }];
  fakeKivra({
    DataMgr: new data_mgr(),
    Net: { request: (name: string) => events.push(name) },
    NewStore: {
      getData: (key: string) => (key === 'bagInfo' ? { countMgr: owned } : {}),
    },
    ViewMgr: { showTips: (text: string) => events.push(text), closeUI: () => events.push('closed') },
  });
});

const open = <View extends view_base>(prefab: Prefab<View>, item: object = {}) =>
  onStage(prefab, { item: { ...horse, ...item } });

const hear = (name: string, ...list: object[]) => kivra.NewStore.dispatchEvent(name, { list });

function wait(seconds: number): void {
  for (let time = 0; time < seconds; time += 0.05) engine.step(0.05);
}

test('the page of a mount follows the place of its hero, which stays when the mount goes', () => {
  const view = open(screen);
  const state = () => [view.ndRaising.active, view.scene.lbGrowth.string.match(/\d+/)?.[0]];
  const changes = [
    { ...horse, uid: 8, cardPos: 2, rank: 9 },
    { ...horse, rank: 1 },
    { ...horse, cardPos: 0, equipIndex: 0 },
    { ...horse, uid: 8, cardPos: 2, rank: 9 },
    { ...horse, uid: 9, rank: 5 },
  ];
  const seen = changes.map(piece => {
    hear('MsgMountBagUpdate', piece);
    return state();
  });
  expect(seen).toEqual([
    [true, '5'],
    [true, '1'],
    [false, '1'],
    [false, '1'],
    [true, '5'],
  ]);
  hear('MsgWeaponBagUpdate', { ...horse, uid: 10, rank: 7 });
  expect(state()).toEqual([true, '5']);
});

test('culture goes on by itself, a level after each answer, until somebody stops it', () => {
  const view = open(auto);
  const answer = (lv: number) => hear('MsgMountBagUpdate', { ...horse, lv });
  view.didClickStart();
  wait(0.4);
  expect(events).toEqual([]);
  wait(2);
  expect(events).toEqual(['feed']);
  answer(4);
  hear('MsgMountBagUpdate', { ...horse, uid: 8, cardPos: 2 });
  wait(0.6);
  expect(events).toEqual(['feed', 'feed']);
  view.didClickStop();
  answer(5);
  wait(4);
  expect(events).toEqual(['feed', 'feed']);
  expect(view.ndStart.active).toBe(true);
});

test.each([
  ['there is nothing left to feed it', {}, () => (owned = {}), ['苜蓿草不足']],
  ['its rank allows no more', { lv: 6 }, () => {}, ['已达当前品阶的培养上限']],
  ['no answer comes', {}, () => {}, ['feed']],
  ['another one takes its place', {}, () => hear('MsgMountBagUpdate', { ...horse, uid: 8 }), []],
  ['it is taken off', {}, () => hear('MsgMountBagUpdate', { ...horse, cardPos: 0 }), ['closed']],
])('culture stops when %s', (_why, item, happen, expected) => {
  const view = open(auto, item);
  view.didClickStart();
  happen();
  wait(3.2);
  expect(events).toEqual(expected);
  expect([view.ndStart.active, view.ndStop.active]).toEqual([true, false]);
});

test('a round of sublimation shines before the next one begins, and at the cap there is nothing to raise', () => {
  const panel = onStage(sublimation);
  const lit = () => panel.nodes.filter(({ ndOn }) => ndOn.active).length;
  const raise = (level: number) => {
    panel.setData({ ...horse, attr: [level] }, kinds[0]);
    return lit();
  };
  expect([raise(3), raise(4)]).toEqual([3, 4]);
  wait(1.1);
  expect(lit()).toBe(0);
  expect([raise(8), raise(9)]).toEqual([4, 1]);
  wait(1.1);
  expect(lit()).toBe(1);
  expect([raise(11), panel.ndRaise.active, raise(12), panel.ndRaise.active]).toEqual([3, true, 4, false]);
  expect([raise(2), panel.ndRaise.active]).toEqual([2, true]);
});
