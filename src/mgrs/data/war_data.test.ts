/*
 * Asks the dungeons, the war machines and the country war about one and the same state of a
 * player. `slices` is built anew before each test together with a new data manager, so nothing a
 * data class has kept reaches the next test. Several amounts lie right at a limit, where a
 * comparison off by one would show.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { GEAR, ITEM } from '../../../content/names';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import '../../global';
import { data_mgr } from './data_mgr';

/**
 * With `passLv` 5 the stage opens button 1034, which wants 1, and leaves 1033 closed, which wants
 * 99. Buttons 1031 and 1160 have no `key` and so count as open.
 */
const TABLES: Record<string, object> = {
  buttonsort: {
    1031: {},
    1160: {},
    1034: { id: 1034, openType: 2, key: [1] },
    1033: { id: 1033, openType: 2, key: [99] },
  },
  configvalue: {
    10177: { content: '0|200|800' },
    10188: { content: '2:900|1:500' },
    10218: { content: `${ITEM.woodenGear}|${ITEM.bronzeGear}` },
  },
  countrycity: { 11: { id: 11, type: 1 }, 12: { id: 12, type: 2 }, 20: { id: 20, type: 0 } },
  dailypass: { 1: { type: 5, lv: 1, condition: 5 }, 2: { type: 6, lv: 1, condition: 6 } },
  item: { [ITEM.woodenGear]: { effectvalue: [100] }, [ITEM.bronzeGear]: { effectvalue: [500] } },
  jiguanshu: {
    [GEAR.repeatingCrossbow]: { icon: 'crossbow' },
    [GEAR.woodenOx]: {},
    [GEAR.stoneThrower]: {},
    [GEAR.siegeTower]: {},
  },
  jiguanshulv: {
    1: { itemid: GEAR.repeatingCrossbow, level: 3, lowexp: 0, highexp: 1000 },
    2: { itemid: GEAR.stoneThrower, level: 30, highexp: -1 },
  },
  jiguanshustar: {
    1: { itemid: GEAR.stoneThrower, star: 1, consume: [{ type: 'item', value: `${ITEM.machinePlan}:10` }] },
  },
  jiguanshulink: { 1: { type: 2, star: 0 }, 2: { type: 2, star: 1 }, 3: { type: 1, star: 0 } },
};

/**
 * Teams of different roles can share a `uid`, so the role's id in `info` is needed to tell whose
 * team it is.
 */
const warTeam = (uid: number, roleId: number, from: number) => ({ uid, player: { info: [roleId] }, from });

let slices: Record<string, object>;

beforeEach(() => {
  slices = {
    roleInfo: { roleData: { roleId: 7 } },
    PassLv: { passLv: 5 },
    bagInfo: { countMgr: { [ITEM.woodenGear]: 2, [ITEM.bronzeGear]: 1, [ITEM.machinePlan]: 9, [GEAR.woodenOx]: 1 } },
    GearData: {
      list: [
        { id: GEAR.repeatingCrossbow, lv: 3, exp: 300, star: 0 },
        { id: GEAR.stoneThrower, lv: 30, exp: 9, star: 1 },
      ],
    },
    DailyCopy: { list: [{ type: 3, count: 0 }] },
    dzBossInfo: { count: 3, bossInfo: [{ type: 1, hp: 5 }] },
    fightWorld: {
      country: 1,
      ownteamlist: [
        { uid: 2, hp: 9000, list: [{ cardId: 5, uid: 50 }] },
        { uid: 1, list: [{ cardId: 0 }] },
      ],
      mapteamlist: [warTeam(2, 8, 12), warTeam(2, 7, 20)],
      citylist: [
        { id: 20, country: 1, t: 5 },
        { id: 12, country: 2, owner: { info: [7] } },
      ],
    },
    groupData: { list: [{ pos: 1, maxHP: 1001 }] },
  };
  // The machines read their icons, feeds and link types once, when their class is made, so the
  // tables have to be in place before the first question.
  fakeTables(TABLES);
  fakeKivra({ NewStore: { getData: (key: string) => slices[key] ?? {} }, DataMgr: new data_mgr() });
  vi.stubGlobal('DZBossOnTime', true);
});

/**
 * Looked up at each call: the cases below are collected before `beforeEach` has put a `kivra` in
 * place, which is also why they hold functions instead of values.
 */
const dungeons = () => kivra.DataMgr.getDataInst('Copy');
const machines = () => kivra.DataMgr.getDataInst('Mechanism');

// A badge's key is the machine's id times ten plus a digit, and the division drops that digit
// again. The crossbow lacks 1000 - 300 = 700 experience, and the bag holds 2 * 100 + 1 * 500 =
// 700, just enough. The next star of the stone thrower costs 10 plans, and there are 9.
it.each<[what: string, tells: () => unknown, value: unknown]>([
  ['open dungeons count two tries where nobody was yet', () => dungeons().getDailyCount(), 8],
  ['a closed dungeon has none', () => dungeons().getArrestCount(), false],
  ['the giant boss counts fights', () => dungeons().getDzBossCount(), 3],
  ['a machine that is in the bag alone can be set up', () => machines().getActPoint(GEAR.woodenOx * 10), true],
  ['nothing else can be done with it', () => machines().getUpLvPoint(GEAR.woodenOx * 10 + 1), false],
  ['a machine that stands cannot', () => machines().getActPoint(GEAR.repeatingCrossbow * 10), false],
  [
    'all feed together is enough for its next level',
    () => machines().getUpLvPoint(GEAR.repeatingCrossbow * 10 + 1),
    true,
  ],
  ['a machine at its last level needs none', () => machines().getUpLvPoint(GEAR.stoneThrower * 10 + 1), false],
  ['a plan too few for its next star', () => machines().getUpStarPoint(GEAR.stoneThrower * 10 + 2), false],
  ['a machine calls for anything that can be done', () => machines().getMechaPointById(GEAR.repeatingCrossbow), true],
  ['a machine for which there is nothing to do is silent', () => machines().getMechaPointById(GEAR.siegeTower), false],
  ['all machines call together', () => machines().getMechanismPoint(), true],
])('%s', (_what, tells, value) => {
  expect(tells()).toBe(value);
});

it('the giant boss is there in its hours only', () => {
  vi.stubGlobal('DZBossOnTime', false);
  expect(dungeons().getDzBossCount()).toBe(0);
});

it('links of machines are listed once, in their order', () => {
  // The rows have the types 2, 2 and 1; a set keeps the order of first appearance, so the result
  // is not sorted by number.
  expect(machines().getLinkType()).toEqual([2, 1]);
  // Both machines stand, but each needs more stars than the 0 given: the thrower has 1, the
  // crossbow 0, and one failure is enough.
  expect([
    machines().isItemLinkCanAct([GEAR.repeatingCrossbow, GEAR.stoneThrower]),
    machines().isItemLinkCanUp([GEAR.repeatingCrossbow, GEAR.stoneThrower], 0),
  ]).toEqual([true, false]);
});

it('tells where the own teams of the country war stand, and how they are', () => {
  const war = kivra.DataMgr.getDataInst('Battle');
  // Two teams on the map have the `uid` 2; the own role is 7, so its team counts, at city 20, and
  // not that of role 8 at city 12. Team 1 is not on the map and is expected in city 11.
  expect([undefined, 1, 2].map(team => war.getGroupCity(team))).toEqual([20, 11, 20]);
  expect([1, 2].map(team => war.isInMainCity(team))).toEqual([true, false]);
  expect([11, 12, 20].map(city => war.isOtherMainCity(city))).toEqual([false, true, false]);
  expect([1, 2].map(team => war.isTeamNowRecover(team))).toEqual([false, true]);
  expect([1, 2].map(team => war.isGroupOpen(team))).toEqual([true, false]);
  expect(war.getUidAllBlood(1)).toBe(1052);
  expect([war.isMeIsCityOwner(), war.getCityCamp(99), war.getCampCityLastTime(3)]).toEqual([true, undefined, 0]);
});
