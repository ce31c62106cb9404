import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { GEAR, HERO } from '../../../../content/names';
import { openContent } from '../../../../test/content';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import { engine, type Node, scene } from '../../../engine';
import '../../../global';
import { data_mgr } from '../../../mgrs/data/data_mgr';
import { NewStore } from '../../../newStore';
import { common_card_unit } from '../../common/units/common_card_unit';
import { card_up_pop, type PickEntry } from '../pick/card_up_pop';
import pickList from '../pick/card_up_pop.prefab';
import { card_up_unit } from '../pick/card_up_unit';
import type { card_item_unit } from './card_item_unit';
import type { card_main_sys } from './card_main_sys';
import screen from './card_main_sys.prefab';

let slices: Record<string, object>;
let seen: unknown[];
let node: Node | undefined;

beforeAll(() => {
  vi.spyOn(console, 'error').mockReturnValue();
  openContent();
});

const member = (pos: number, id: number, level = 5) => ({ pos, uid: 100 + pos, id, level, attack: 10 * pos });
const spare = (uid: number, id: number) => ({ uid, id, count: 1, lv: 1 });

beforeEach(() => {
  node?.destroy();
  engine.step(0);
  seen = [];
  slices = {
    roleInfo: { roleData: { name: '子龙' } },
    groupData: { list: [member(2, HERO.lvBu), member(1, HERO.ownSpear), member(3, HERO.zhaoYun)] },
    bagInfo: { countMgr: {}, cardBag: [spare(9, HERO.dianWei)] },
  };
  vi.stubGlobal('Proto_MAP', {
    Card: { MsgReplaceCardReq: 'replace' },
    Equip: { MsgEquipCardReq: 'equip' },
    Cloth: { MsgClothCardReq: 'ornament' },
  });
  fakeKivra({
    DataMgr: new data_mgr(),
    Net: { request: (name: string, fields: object) => seen.push([name, fields]) },
    NewStore: Object.assign(new NewStore(), { getData: (key: string) => slices[key] ?? {} }),
    ResMgr: { countAnima: () => {}, getAnimFile: () => {}, releaseAnima: () => {} },
    ViewMgr: {
      showTips: (text: string) => seen.push(text),
      showUI: (name: string, _opened: null, _z: number, data: object) => seen.push([name, data]),
    },
  });
});

function hear(event: string): void {
  kivra.NewStore.dispatchEvent(event, {});
  engine.step(0.1);
}

/** Takes the first choice of the list that has opened, and tells what was offered. */
function choose(): number[] {
  const [name, data] = seen.pop() as [string, { itemList: PickEntry[] }];
  expect(name).toBe('card_up_pop');
  const pop = pickList.instantiate();
  pop.getComponent(card_up_pop)!.initData(data);
  scene.addChild(pop);
  engine.step(0.1);
  pop.getComponentsInChildren(card_up_unit)[0].didClickBtn();
  expect(pop.isValid).toBe(false);
  return data.itemList.map(({ uid }) => uid);
}

it('keeps the position chosen where a hero is replaced, and chooses who joins', () => {
  const view = onStage(screen);
  expect([view.lbName.string, view.ndChange.active]).toEqual(['子龙', false]);
  view.svTeam.node.getComponentsInChildren(common_card_unit)[1].didClickCard();
  view.didClickChange();
  expect(choose()).toEqual([9]);
  expect(seen).toEqual([['replace', { uid: 9, pos: 2 }]]);

  slices.groupData = { list: [member(1, HERO.ownSpear), member(2, HERO.dianWei), member(3, HERO.zhaoYun)] };
  hear('MsgUpdateCardDataRsp');
  expect([view.lbName.string, view.ndChange.active]).toEqual(['典韦', true]);
  slices.groupData = {
    list: [member(4, HERO.lvBu), member(1, HERO.ownSpear), member(2, HERO.dianWei), member(3, HERO.zhaoYun)],
  };
  hear('MsgUpdateCardDataRsp');
  expect(view.lbName.string).toBe('吕布');
});

it.each<[string, number, (view: card_main_sys) => card_item_unit, number[], unknown]>([
  ['is closed', 2, view => view.equipment[0], [], '兵器尚未开启'],
  ['has nothing to offer', 20, view => view.equipment[2], [], '没有可穿戴的装备'],
  [
    'offers what fits it, the best first',
    20,
    view => view.equipment[0],
    [2, 1],
    ['equip', { uid: 2, cardPos: 1, equipPos: 1 }],
  ],
  [
    'offers no second piece of a sort',
    20,
    view => view.ornaments[1],
    [6],
    ['ornament', { uid: 6, cardPos: 1, equipPos: 2 }],
  ],
])('a slot %s', (_, level, slotOf, offered, expected) => {
  slices.groupData = { list: [member(1, HERO.ownSpear, level)] };
  const gear = { equipBag: [spare(1, GEAR.ringSword), spare(2, GEAR.tigerHalberd), spare(3, GEAR.ironHelmet)] };
  slices.bagInfo = { countMgr: {}, ...gear, clothBag: [spare(5, GEAR.bronzeHook), spare(6, GEAR.sachet)] };
  slices.ernamentData = {
    list: [{ cardPos: 1, equipPos: [{ ...spare(4, GEAR.bronzeHook), cardPos: 1, equipIndex: 1 }] }],
  };
  slotOf(onStage(screen)).didClickBtn();
  if (offered.length) expect(choose()).toEqual(offered);
  expect(seen).toEqual([expected]);
});

it('calls as soon as there is something to put on, or somebody to join', () => {
  slices.groupData = { list: [member(1, HERO.ownSpear, 20)] };
  slices.bagInfo = { countMgr: {} };
  const view = onStage(screen);
  const calls = () => [
    view.equipment[0].slot.ndShine.active,
    view.wearAll.ndButton.active,
    view.svTeam.node.getComponentsInChildren(common_card_unit)[1].ndShine.active,
  ];
  expect(calls()).toEqual([false, false, false]);
  slices.bagInfo = { countMgr: {}, equipBag: [spare(1, GEAR.ringSword)] };
  hear('MsgUpdateEquipBagRsp');
  expect(calls()).toEqual([true, true, false]);
  slices.bagInfo = { countMgr: {}, cardBag: [spare(9, HERO.dianWei)] };
  hear('MsgUpdateCardBagRsp');
  expect(calls()).toEqual([false, false, true]);
});

it('lets nobody choose who is only listed', () => {
  const pop = pickList.instantiate();
  pop
    .getComponent(card_up_pop)!
    .initData({ itemList: [{ ...spare(8, HERO.lvBu), showType: 'wear7' }, spare(9, HERO.dianWei)] });
  scene.addChild(pop);
  engine.step(0.1);
  expect(pop.getComponentsInChildren(card_up_unit).map(({ ndButton }) => ndButton.active)).toEqual([true, false]);
  pop.destroy();
});
