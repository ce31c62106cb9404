import { beforeAll, beforeEach, expect, it, test, vi } from 'vitest';
import { CURRENCY, GEAR, ITEM } from '../../../../content/names';
import { openContent } from '../../../../test/content';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import { addFrame, frameByName } from '../../../engine';
import '../../../global';
import { data_mgr } from '../../../mgrs/data/data_mgr';
import screen from './card_equipment_sys.prefab';
import { spareGear } from './wear_all';

let slices: Record<string, object>;
let events: unknown[];

beforeAll(() => {
  openContent();
  addFrame('scene/forge', frameByName('panel-silk')!);
});

beforeEach(() => {
  events = [];
  const requests = ['MsgStrengEquipLvReq', 'MsgRefineEquipLvReq', 'MsgGemEquipLvReq', 'MsgPourEquipLvReq'];
  vi.stubGlobal('Proto_MAP', { Equip: Object.fromEntries(requests.map(name => [name, name])) });
  fakeKivra({
    DataMgr: new data_mgr(),
    Net: { request: (name: string, fields: object) => events.push([name, fields]) },
    NewStore: {
      getData: (key: string) => slices[key] ?? {},
    },
    ViewMgr: { showTips: (text: string) => events.push(text) },
  });
});

const gems = (level: number) => [2, 5, 6, 1].map(type => ({ type, level }));
const blade = {
  uid: 7,
  id: GEAR.dragonSword,
  cardPos: 1,
  equipIndex: 1,
  streng: 4,
  refine: 2,
  pour: 3,
  lithosList: gems(4),
};

function open(piece: object = {}, owned: Record<number, number> = {}, level = 15) {
  slices = {
    roleInfo: { roleData: { coin: owned[CURRENCY.coin] ?? 0, lv: level } },
    groupData: { list: [{ uid: 1, id: 10001, pos: 1, level }] },
    bagInfo: { countMgr: owned },
  };
  return onStage(screen, { item: { ...blade, ...piece } });
}

const rich = Object.fromEntries(
  [CURRENCY.coin, ITEM.refiningStone, ITEM.darkIron, ITEM.quenchingOil, ITEM.amberGem].map(id => [id, 1e9]),
);
const [asked, uid] = [expect.any(String), 7];

it.each([
  ['didClickStrengthBtn', {}, rich, [[asked, { uid }]]],
  ['didClickStrengthBtn', {}, {}, ['铜钱不足']],
  ['didClickStrengthBtn', { streng: 15 }, {}, ['强化等级不能超过主公等级']],
  ['didClickRefineBtn', {}, rich, [[asked, { uid }]]],
  ['didClickRefineBtn', { refine: 4 }, { [ITEM.refiningStone]: 1e9 }, ['玄铁不足']],
  ['didClickRefineBtn', { refine: 5 }, {}, []],
  ['didClickAllLithosBtn', {}, rich, [[asked, { uid, type: 2 }]]],
  ['didClickAllLithosBtn', {}, {}, ['宝石升级材料不足']],
  ['didClickAllLithosBtn', { lithosList: gems(5) }, {}, []],
  ['didClickPoursBtn', {}, rich, [[asked, { uid }]]],
  ['didClickPoursBtn', {}, {}, ['淬火液不足']],
] as const)('%s with %o says why not, or asks', (button, piece, owned, expected) => {
  open(piece, owned)[button]();
  expect(events).toEqual(expected);
});

test('what a step has brought stands beside the total, and the badges go with the goods', () => {
  const view = open({}, rich);
  expect(view.refine.ndLight.active).toBe(true);
  const total = view.rtTotal.string;
  slices.bagInfo = {};
  kivra.NewStore.dispatchEvent('MsgEquipBagUpdate', { list: [{ ...blade, refine: 3 }] });
  expect(view.rtTotal.string).not.toBe(total);
  expect(view.rtTotal.string).toContain('(+');
  expect(view.refine.ndLight.active).toBe(false);
});

test('one tap finds the best spare piece for each open slot that is empty or holds a worse one, and no two of a kind', () => {
  const piece = (uid: number, id: number, more = {}) => ({ uid, id, cardPos: 0, equipIndex: 0, lv: 0, ...more });
  const found = () => spareGear(1).map(({ uid, equipPos }) => [uid, equipPos]);
  const worn = (id: number, more = {}) => ({
    list: [{ cardPos: 1, equipPos: [piece(1, id, { equipIndex: 1, ...more })] }],
  });
  open({}, {}, 40);
  slices.equipData = { list: [{ cardPos: 1, equipPos: [blade] }] };
  slices.bagInfo = {
    equipBag: [blade, piece(8, GEAR.dragonSword), piece(9, GEAR.dragonHelmet)],
    clothBag: [piece(10, GEAR.goldHairpin), piece(11, GEAR.dragonDisc), piece(12, GEAR.sevenTreasures)],
    jewelyBag: [piece(13, 33501)],
    mountBag: [piece(14, GEAR.redHare)],
  };
  const ornaments = [
    [12, 1],
    [11, 2],
  ];
  expect(found()).toEqual([[9, 2], ...ornaments, [14, 2]]);

  slices.equipData = worn(GEAR.refinedBlade);
  slices.horseData = worn(GEAR.xiliangHorse);
  expect(found()).toEqual([[9, 2], [8, 1], ...ornaments, [14, 2]]);
  slices.horseData = worn(GEAR.xiliangHorse, { lv: 3 });
  expect(found()).toEqual([[9, 2], [8, 1], ...ornaments]);
});
