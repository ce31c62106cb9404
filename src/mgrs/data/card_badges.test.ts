/*
 * Checks when the `Card` data class shows a red point, using small tables and a store that the
 * tests change by hand. Before each test the store is rebuilt so that nothing is lit; a test then
 * adds what it needs to `slices` and asks. The fake store looks into `slices` on each call, so a
 * change counts from the next question on, without any event being sent.
 */
import { beforeEach, expect, it } from 'vitest';
import { CURRENCY, GEAR, ITEM } from '../../../content/names';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import '../../global';
import { data_mgr } from './data_mgr';

/**
 * Gives a whole `cost` column to be spread into a row: `price(2, 43)` makes { cost: [{ type:
 * 'item', value: '2:43' }] }. Prices in coins must pass 'currency' as the type.
 */
const price = (id: number, count: number, type = 'item') => ({ cost: [{ type, value: `${id}:${count}` }] });

/**
 * Shared by all tests and not changed by them. The amounts are picked so that a test can hold
 * exactly one price, such as 600 coins at sword level 9 and 700 at level 10.
 */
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
    [GEAR.sevenTreasures]: { quality: 5 },
    [GEAR.emptyCity]: { quality: 5 },
    1173: { quality: 4, effecttype: 'SUPERCARDRANK' },
    1174: { quality: 5, effecttype: 'SUPERCARDRANK' },
  },
  cardadvance: {
    1: { quality: 4, lv: 5, samequality: 1, ...price(ITEM.rankPill, 43) },
    2: { quality: 5, lv: 0, lead: 1, ...price(ITEM.rankPill, 8) },
  },
  equipment: { [GEAR.dragonSword]: { quality: 5, type: 1 }, [GEAR.dragonHelmet]: { quality: 5, type: 2 } },
  equipmentlv: {
    1: { quality: 5, level: 9, ...price(CURRENCY.coin, 600, 'currency') },
    2: { quality: 5, level: 10, ...price(CURRENCY.coin, 700, 'currency') },
  },
  gem: {
    1: { type: 2, lv: 14, cost: [...price(ITEM.amberGem, 83).cost, ...price(CURRENCY.coin, 1, 'currency').cost] },
  },
  specialtylv: { 1: { level: 3, quality: 5, ...price(ITEM.jadeSand, 10) } },
  jewelylv: { 1: { level: 3, quality: 5, ...price(ITEM.goldThread, 10) } },
  jewely: { 1: { type: 2 }, [GEAR.emptyCity]: { type: 1 } },
  weapon: { [GEAR.silverSpear]: { quality: 5, staritem: [[GEAR.silverSpear, 1]] } },
  weaponadvance: { 1: { type: 2, quality: 5, level: 0, ...price(ITEM.swordStone, 12) } },
  weaponraise: { 1: price(ITEM.swordStone, 12) },
};

/**
 * The open index lets `wear` add slices that the starting state does not have.
 */
let slices: {
  roleInfo: { roleData: Record<string, number> };
  bagInfo: { countMgr: Record<number, number>; mapBag: object[]; [list: string]: object };
  groupData: { list: object[] };
  [name: string]: object;
};

/** A team of six for whom there is nothing to do. */
beforeEach(() => {
  // Six heroes fill the team: card 1, the lead, at position 1 and card 2 in the other five places.
  // Uids run from 0 to 5, one below the position. No coins and no items means that no price can be
  // paid.
  slices = {
    roleInfo: { roleData: { coin: 0 } },
    bagInfo: { countMgr: {}, mapBag: [] },
    groupData: { list: [1, 2, 2, 2, 2, 2].map((id, place) => ({ id, uid: place, pos: place + 1, level: 10 })) },
  };
  fakeTables(TABLES);
  // The arrow reads the variable `slices` when it is called, and a slice that no test has set
  // reads as an empty object. A new `data_mgr` keeps state of one test from reaching the next.
  fakeKivra({ NewStore: { getData: (key: string) => slices[key] ?? {} }, DataMgr: new data_mgr() });
});

const cards = () => kivra.DataMgr.getDataInst('Card');
/**
 * Replaces the whole slice, so a second call takes off what the first put on. Everything goes to
 * position 1; the defaults stand before the spread, so a piece can name its own `equipIndex`.
 */
const wear = (slice: string, ...pieces: object[]) => {
  slices[slice] = { list: [{ cardPos: 1, equipPos: pieces.map(piece => ({ cardPos: 1, equipIndex: 1, ...piece })) }] };
};

it('calls when the next level of a sword can be paid, and is silent once it is', () => {
  wear('equipData', { id: GEAR.dragonSword, streng: 9 });
  expect(cards().getAllRedPoint()).toBe(false);
  // Exactly the price at level 9, which must be enough.
  slices.roleInfo.roleData.coin = 600;
  expect(cards().getAllRedPoint()).toBe(true);
  // Nothing here spends the coins, so the payment is played by hand: the coins go back to 0 and
  // the sword goes up to 10.
  slices.roleInfo.roleData.coin = 0;
  wear('equipData', { id: GEAR.dragonSword, streng: 10 });
  expect(cards().getAllRedPoint()).toBe(false);
});

// `set` is a function because `slices` is rebuilt before each case; it has to work on the new
// object. The first two cases belong together: the same spare hero lights the point only when the
// team has a free place.
it.each<[what: string, set: () => void, isLit: boolean]>([
  ['a hero who could join a full team', () => Object.assign(slices.bagInfo, { cardBag: [{ id: 3, uid: 9 }] }), false],
  [
    'a hero who can join',
    () => {
      // Takes out the sixth hero. Card 3 is not in the team yet, so it may take the place.
      slices.groupData.list.pop();
      Object.assign(slices.bagInfo, { cardBag: [{ id: 3, uid: 9 }] });
    },
    true,
  ],
  [
    'a spare helmet for an empty slot',
    () => Object.assign(slices.bagInfo, { equipBag: [{ id: GEAR.dragonHelmet, uid: 9 }] }),
    true,
  ],
  [
    'six silk bags, one of which can be raised',
    () => {
      // All six slots are filled, so the light has to come from raising one: ten threads are
      // exactly the `jewelylv` price at level 3.
      wear('silkBagData', ...[1, 2, 3, 4, 5, 6].map(equipIndex => ({ id: GEAR.emptyCity, equipIndex, lv: 3 })));
      slices.bagInfo.countMgr[ITEM.goldThread] = 10;
    },
    true,
  ],
  [
    'a spare silk bag for the sixth slot',
    () => {
      // The table has no row for level 30, so the five that are worn give no cause; the sixth slot
      // is left for the spare one.
      wear('silkBagData', ...[1, 2, 3, 4, 5].map(equipIndex => ({ id: 1, equipIndex, lv: 30 })));
      Object.assign(slices.bagInfo, { jewelyBag: [{ id: GEAR.emptyCity, uid: 9 }] });
    },
    true,
  ],
  [
    'a weapon that can be sublimed only',
    () => {
      // Twelve stones are just the `weaponraise` price, and still the point must stay dark.
      wear('godData', { id: GEAR.silverSpear, rank: 10 });
      slices.bagInfo.countMgr[ITEM.swordStone] = 12;
    },
    false,
  ],
  [
    'another of the same weapon',
    () => {
      // The weapon's `staritem` asks for one of the weapon itself, and one is in the bag.
      wear('godData', { id: GEAR.silverSpear });
      slices.bagInfo.countMgr[GEAR.silverSpear] = 1;
    },
    true,
  ],
])('%s', (_what, set, isLit) => {
  set();
  expect(cards().getAllRedPoint()).toBe(isLit);
});

it('raises no equipment above the lead hero, and looks at any part of the price of gems', () => {
  // Enough for the sword's step at level 10, so money is not what stops it: the lead hero is level
  // 10 himself.
  slices.roleInfo.roleData.coin = 700;
  const sword = { id: GEAR.dragonSword, streng: 10, lithosList: [{ type: 2, level: 15 }] };
  expect([cards().setStrengCost(sword), cards().setSpritCost(sword)]).toEqual([false, false]);
  // The gem of level 14 costs 83 of an item and one coin. Only the coin is there, and that is
  // enough for a light; for level 15 there is no row.
  expect(cards().setSpritCost({ ...sword, lithosList: [{ type: 2, level: 14 }] })).toBe(true);
});

it('wants another hero of the quality, or who stands in for him', () => {
  const hero = { id: 2, uid: 1, rank: 5 } as Parameters<ReturnType<typeof cards>['setCultureRankRedPoint']>[0];
  // Exactly the pills that the step at rank 5 costs, so that only the second hero is still
  // wanting.
  slices.bagInfo.countMgr[ITEM.rankPill] = 43;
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
