import { beforeEach, expect, it } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import '../../global';
import { data_mgr } from './data_mgr';

const [COIN, GEM, RANK_PILL, SAND, THREAD, STONE] = [4, 38201, 1002, 1008, 1009, 1010];
const [SWORD, HELMET, SEAL, PLAN, SPEAR] = [31501, 31502, 32502, 33501, 34502];

const price = (id: number, count: number, type = 'item') => ({ cost: [{ type, value: `${id}:${count}` }] });

const TABLES: Record<string, object> = {
  configvalue: {
    10005: { content: '0|15|10' },
    10006: { content: '200|30|20|15' },
    10007: { content: '30|30' },
    10008: { content: '10|20|5|50|50' },
    10009: { content: '10|20|5|50|50' },
  },
  card: { 1: { lead: 1, quality: 5 }, 2: { quality: 4 }, 3: { quality: 4 } },
  item: {
    2: { quality: 4 },
    [SEAL]: { quality: 5 },
    [PLAN]: { quality: 5 },
    1173: { quality: 4, effecttype: 'SUPERCARDRANK' },
    1174: { quality: 5, effecttype: 'SUPERCARDRANK' },
  },
  cardadvance: {
    1: { quality: 4, lv: 5, samequality: 1, ...price(RANK_PILL, 43) },
    2: { quality: 5, lv: 0, lead: 1, ...price(RANK_PILL, 8) },
  },
  equipment: { [SWORD]: { quality: 5, type: 1 }, [HELMET]: { quality: 5, type: 2 } },
  equipmentlv: {
    1: { quality: 5, level: 9, ...price(COIN, 600, 'currency') },
    2: { quality: 5, level: 10, ...price(COIN, 700, 'currency') },
  },
  gem: { 1: { type: 2, lv: 14, cost: [...price(GEM, 83).cost, ...price(COIN, 1, 'currency').cost] } },
  specialtylv: { 1: { level: 3, quality: 5, ...price(SAND, 10) } },
  jewelylv: { 1: { level: 3, quality: 5, ...price(THREAD, 10) } },
  jewely: { 1: { type: 2 }, [PLAN]: { type: 1 } },
  weapon: { [SPEAR]: { quality: 5, staritem: [[SPEAR, 1]] } },
  weaponadvance: { 1: { type: 2, quality: 5, level: 0, ...price(STONE, 12) } },
  weaponraise: { 1: price(STONE, 12) },
};

let slices: {
  roleInfo: { roleData: Record<string, number> };
  bagInfo: { countMgr: Record<number, number>; mapBag: object[]; [list: string]: object };
  groupData: { list: object[] };
  [name: string]: object;
};

/** A team of six for whom there is nothing to do. */
beforeEach(() => {
  slices = {
    roleInfo: { roleData: { coin: 0 } },
    bagInfo: { countMgr: {}, mapBag: [] },
    groupData: { list: [1, 2, 2, 2, 2, 2].map((id, place) => ({ id, uid: place, pos: place + 1, level: 10 })) },
  };
  fakeTables(TABLES);
  fakeKivra({ NewStore: { getData: (key: string) => slices[key] ?? {} }, DataMgr: new data_mgr() });
});

const cards = () => kivra.DataMgr.getDataInst('Card');
const wear = (slice: string, ...pieces: object[]) => {
  slices[slice] = { list: [{ cardPos: 1, equipPos: pieces.map(piece => ({ cardPos: 1, equipIndex: 1, ...piece })) }] };
};

it('calls when the next level of a sword can be paid, and is silent once it is', () => {
  wear('equipData', { id: SWORD, streng: 9 });
  expect(cards().getAllRedPoint()).toBe(false);
  slices.roleInfo.roleData.coin = 600;
  expect(cards().getAllRedPoint()).toBe(true);
  slices.roleInfo.roleData.coin = 0;
  wear('equipData', { id: SWORD, streng: 10 });
  expect(cards().getAllRedPoint()).toBe(false);
});

it.each<[what: string, set: () => void, isLit: boolean]>([
  ['a hero who could join a full team', () => Object.assign(slices.bagInfo, { cardBag: [{ id: 3, uid: 9 }] }), false],
  [
    'a hero who can join',
    () => {
      slices.groupData.list.pop();
      Object.assign(slices.bagInfo, { cardBag: [{ id: 3, uid: 9 }] });
    },
    true,
  ],
  [
    'a spare helmet for an empty slot',
    () => Object.assign(slices.bagInfo, { equipBag: [{ id: HELMET, uid: 9 }] }),
    true,
  ],
  [
    'six silk bags, one of which can be raised',
    () => {
      wear('silkBagData', ...[1, 2, 3, 4, 5, 6].map(equipIndex => ({ id: PLAN, equipIndex, lv: 3 })));
      slices.bagInfo.countMgr[THREAD] = 10;
    },
    true,
  ],
  [
    'a spare silk bag for the sixth slot',
    () => {
      wear('silkBagData', ...[1, 2, 3, 4, 5].map(equipIndex => ({ id: 1, equipIndex, lv: 30 })));
      Object.assign(slices.bagInfo, { jewelyBag: [{ id: PLAN, uid: 9 }] });
    },
    true,
  ],
  [
    'a weapon that can be sublimed only',
    () => {
      wear('godData', { id: SPEAR, rank: 10 });
      slices.bagInfo.countMgr[STONE] = 12;
    },
    false,
  ],
  [
    'another of the same weapon',
    () => {
      wear('godData', { id: SPEAR });
      slices.bagInfo.countMgr[SPEAR] = 1;
    },
    true,
  ],
])('%s', (_what, set, isLit) => {
  set();
  expect(cards().getAllRedPoint()).toBe(isLit);
});

it('raises no equipment above the lead hero, and looks at any part of the price of gems', () => {
  slices.roleInfo.roleData.coin = 700;
  const sword = { id: SWORD, streng: 10, lithosList: [{ type: 2, level: 15 }] };
  expect([cards().setStrengCost(sword), cards().setSpritCost(sword)]).toEqual([false, false]);
  expect(cards().setSpritCost({ ...sword, lithosList: [{ type: 2, level: 14 }] })).toBe(true);
});

it('wants another hero of the quality, or who stands in for him', () => {
  const hero = { id: 2, uid: 1, rank: 5 } as Parameters<ReturnType<typeof cards>['setCultureRankRedPoint']>[0];
  slices.bagInfo.countMgr[RANK_PILL] = 43;
  const ask = () => cards().setCultureRankRedPoint(hero);
  expect(ask()).toBe(false);
  slices.bagInfo.mapBag = [{ id: 1174 }];
  expect(ask()).toBe(false);
  slices.bagInfo.mapBag = [{ id: 1174 }, { id: 1173 }];
  expect(ask()).toBe(true);
  slices.bagInfo.mapBag = [];
  Object.assign(slices.bagInfo, { cardBag: [{ id: 3, uid: 9, lv: 1 }] });
  expect(ask()).toBe(true);
});
