/*
 * Plays the ore war with two roles of different legions, one of them made strong, by sending
 * protocol messages and reading the answers. The tests share the roles, the chosen city, the
 * counters and the clock, and have to run in this order: the fight leaves 60 troops, for instance,
 * and the test of buying starts from them. Tester commands move the time, so that days of digging
 * pass at once.
 */
import { beforeAll, expect, test } from 'vitest';
import { ITEM } from '../../../../content/names';
import { MIGHT } from '../../../../test/might';
import { type Role, refused } from '../../../../test/role';
import { useWorld } from '../../../../test/world';
import { strengthen } from '../../heroes/strength';
import { proto } from '../../protocol';
import { ErrorId } from '../../refusal';

// The fights below count on this side winning; the rival gets no extra strength.
strengthen(({ name }) => (name === '甘宁' ? MIGHT : []));

const { AllianceOreWar: Ore } = proto;
const [SUPPLY, ORDERS, TROOPS] = [26, 27, 28];
/**
 * Has to equal Power.Truce on the server, the fourth member of an enum that counts from 0.
 */
const TRUCE = 3;
const stage = useWorld({ testers: ['甘宁', '凌统'] });
let [own, rival]: Role[] = [];
/** A small city in which nothing is special today. */
let id = 0;

const ids = new Map<Role, number>();
const infoFor = async (role: Role) => (await role.ask(Ore.MsgOreCityInfoReq)).MsgOreCityInfoRsp!;
const garrison = async () => (await own.ask(Ore.MsgCityRoleDataReq, { id })).MsgUpRoledataRsp!.list!;
/**
 * The default is read at each call, so it follows when a test picks another city.
 */
const enter = (role: Role, city = id) => role.ask(Ore.MsgEnterOreCityReq, { id: city });
const attack = (by: Role, target: number, count: number) =>
  by.ask(Ore.MsgOreWarBattleReq, { roleId: target, count, cityId: id });
const left = async (role: Role, type: number) =>
  (await role.ask(proto.Count.MsgAllCountReq)).MsgAllCountRsp!.data!.find(counter => counter.type === type)!.today;

beforeAll(async () => {
  own = await stage.startRole('甘宁');
  rival = await stage.startRole('凌统');
  for (const [place, role] of [own, rival].entries()) {
    ids.set(role, (await role.ask(proto.Role.MsgRoleDataReq)).MsgRoleDataRsp!.roleId!);
    await role.command('setpass 199');
    // The legion is asked for before the stage: 199 is too low as well, yet NoLegion comes first.
    // Once the role has joined, the same stage gives Closed.
    expect(await enter(role, 1)).toEqual(refused(ErrorId.NoLegion));
    await role.ask(proto.Alliance.MsgJoinAllianceReq, { allianceId: 1 + place });
    expect(await enter(role, 1)).toEqual(refused(ErrorId.Closed));
    await role.command('setpass 200');
  }
  const { list } = await infoFor(own);
  // A city with a multiplied yield would break the bounds on the gold dug below, and one under
  // truce allows no attack.
  id = list!.find(({ powerStatus, proStatus }) => powerStatus !== TRUCE && !proStatus)!.id!;
});

test('the legions of the world hold the cities, and leave room for players', async () => {
  const { list } = await infoFor(own);
  expect(list).toHaveLength(9);
  expect(list!.filter(({ powerStatus }) => powerStatus === TRUCE)).toHaveLength(1);
  for (const city of list!) expect(city).toMatchObject({ peoStatus: 0, roleNum: expect.toSatisfy(num => num > 0) });
});

test('who enters a city digs there until midnight, and has to fetch the gold before going elsewhere', async () => {
  expect(await enter(own)).toMatchObject({ MsgOreCityInfoRsp: { cityId: id, roleData: [{ getGlod: 0 }] } });
  expect([await left(own, SUPPLY), await left(own, TROOPS)]).toEqual([80, 100]);
  expect(await enter(own)).toEqual(refused(ErrorId.Busy));
  expect(await own.ask(Ore.MsgGetProfitReq)).toEqual(refused(ErrorId.NoReward));

  await own.command('settime 18:00');
  const [{ getGlod: dug }] = (await infoFor(own)).roleData!;
  expect(dug).toBeGreaterThanOrEqual(3);
  // The next city, and after the last the first: 4 gives 5, and 9 gives 1, so it is never the one
  // already entered.
  const other = 1 + (id % 9);
  expect(await enter(own, other)).toEqual(refused(ErrorId.Busy));
  expect(await own.ask(Ore.MsgGetProfitReq)).toMatchObject({
    MsgRoleAttrUpdate: { data: [{ name: 'gold' }] },
    MsgOreCityInfoRsp: { roleData: [{ getGlod: 0 }] },
  });
  await own.command('zerorefresh 9');
  const { cityId, roleData } = await infoFor(own);
  expect(cityId).toBe(0);
  // Dug between 18:00 and midnight. The stay ended with the day, but its gold waits to be fetched.
  expect(roleData![0].getGlod).toBeGreaterThanOrEqual(2);
  expect(roleData![0].getGlod).toBeLessThanOrEqual(6);
  // Without this, entering in the next test would be refused as Busy.
  await own.ask(Ore.MsgGetProfitReq);
});

test('members of two legions fight in the same city until one has no troops', async () => {
  const { list } = await infoFor(own);
  id = list!.find(({ powerStatus }) => powerStatus !== TRUCE)!.id!;
  await enter(own);
  // The rival has not entered yet, so nobody in the garrison has this id.
  expect(await attack(own, ids.get(rival)!, 1)).toEqual(refused(ErrorId.Gone));
  await enter(rival);
  // Attacks come singly or by five. Another count is refused without an error id of its own, hence
  // the loose check.
  expect(await attack(own, ids.get(rival)!, 3)).toHaveProperty('MsgError');
  expect(await attack(own, ids.get(own)!, 1)).toEqual(refused(ErrorId.Gone));

  // Each defeat takes 25 troops from the rival: 100, 75, 50, 25, 0. Four attacks at 10 troops each
  // leave the winner 60, and orders are paid for four as well.
  const { MsgUpRoledataRsp } = await attack(own, ids.get(rival)!, 5);
  expect(MsgUpRoledataRsp!.list!.map(({ roleId }) => roleId)).not.toContain(ids.get(rival));
  // the fifth attack found nobody any more
  expect([await left(own, TROOPS), await left(own, ORDERS)]).toEqual([60, 6]);
  expect([await left(rival, TROOPS), (await infoFor(rival)).cityId]).toEqual([0, 0]);
  expect(await enter(rival)).toEqual(refused(ErrorId.UsedUp));
  for (const role of [own, rival]) {
    const { list: fights } = (await role.ask(Ore.MsgLogDataReq)).MsgLogDataRsp!;
    // Both legions keep the same entry, told from the attacker's side, so the loser reads result 1
    // too.
    expect(fights!.at(-1)).toMatchObject({ tarName: '凌统', tarTroops: 0, otherTroops: 60, result: 1 });
  }
});

test('supply buys troops up to all, and so do lamps', async () => {
  const buy = (count: number) => own.ask(proto.Count.MsgCountBuyReq, { groupId: TROOPS, count });
  // 60 and 41 would make 101, one more than the full 100.
  expect(await buy(41)).toEqual(refused(ErrorId.AtMost));
  await buy(35);
  expect([await left(own, TROOPS), await left(own, SUPPLY)]).toEqual([95, 10]);
  const { MsgMapBagItemDataUpdate: lamps } = await own.command(`additem ${ITEM.minersLamp} 2`);
  const burn = (count: number) =>
    own.ask(proto.Bag.MsgUseMapBagItemReq, { list: [{ id: lamps!.list![0].item!.uid, count }] });
  // Room is left for 5 troops. One lamp fills that already, so a second would be wasted and both
  // are refused; a single one is cut to the 5 that fit.
  expect(await burn(2)).toEqual(refused(ErrorId.AtMost));
  await burn(1);
  expect([await left(own, TROOPS), await burn(1)]).toEqual([100, refused(ErrorId.AtMost)]);
});

test('the world lives on for weeks: cities stay contested, and nobody is too strong to be met', async () => {
  await own.command('zerorefresh 14');
  await own.command('settime 22:00');
  const members = await garrison();
  expect(members.length).toBeGreaterThan(1);
  expect(new Set((await infoFor(own)).list!.map(({ aname }) => aname)).size).toBeGreaterThan(3);
  expect((await own.ask(Ore.MsgLogDataReq)).MsgLogDataRsp!.list!.length).toBeLessThanOrEqual(50);
});

test('who leaves the legion leaves the city as well, and keeps what was dug for it', async () => {
  await own.command('zerorefresh 1');
  await enter(own);
  await own.command('settime 10:00');
  await own.ask(proto.Alliance.MsgQuitReq);
  await own.ask(proto.Alliance.MsgJoinAllianceReq, { allianceId: 3 });
  const { cityId, roleData } = await infoFor(own);
  expect([cityId, (await garrison()).some(({ roleId }) => roleId === ids.get(own))]).toEqual([0, false]);
  // Thirteen more hours add nothing, since digging ended with the membership, and joining another
  // legion does not resume it.
  await own.command('settime 23:00');
  expect((await infoFor(own)).roleData).toEqual(roleData);
  expect(roleData![0].getGlod).toBeGreaterThan(0);
});
