/*
 * Checks what a single new role gets to see of others: rank lists, looks, legions, arena, mines,
 * search and recommendations. The role is started once and shared, so levels, items and the clock
 * carry over from one test to the next. Expected people come from the world itself, as no other
 * role is started here.
 */
import { beforeAll, expect, test } from 'vitest';
import { GEAR } from '../../../content/names';
import { HOUR, SECOND } from '../../../content/rules/time';
import { type Role, refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const stage = useWorld({ testers: ['孟起'] });
let player: Role;

beforeAll(async () => {
  player = await stage.startRole('孟起');
});

const look = (roleId: number) => player.ask(proto.OtherPeople.MsgOtherPeopleDataReq, { roleId });

test.each([10, 11, 104])('list %i ranks the people of the server, and each can be looked at', async type => {
  const { MsgGetRankListRsp: { list = [] } = {} } = await player.ask(proto.RankList.MsgGetRankListReq, { type });
  // Ranks run from 1 without gaps, and people with equal values still get different ranks.
  expect(list.map(({ rank }) => rank)).toEqual(list.map((_, index) => index + 1));
  const values = list.map(({ rankValue = [] }) => rankValue[0]);
  // Sorting makes a copy, so this compares the order sent with a descending one.
  expect(values).toEqual(values.toSorted((one, other) => other - one));

  const { roleId, name, lv, head } = list[0];
  const { MsgOtherPeopleDataRsp: seen } = await look(roleId);
  expect(seen).toMatchObject({ roleId, name, lv });
  // The head shown is the first hero of the group, and both groups have six places.
  expect([seen!.group![0].id, seen!.group!.length, seen!.fightGroup!.length]).toEqual([head, 6, 6]);
  expect(seen!.Equip!.map(({ equipPos }) => equipPos?.length)).toEqual([4, 4, 4, 4, 4, 4]);
});

test('a look at a role shows what its heroes wear', async () => {
  const { MsgRoleDataRsp: role } = await player.ask(proto.Role.MsgRoleDataReq);
  await player.command('setrolelv 30');
  const { MsgUpdateEquipBagRsp: bag } = await player.command(`additem ${GEAR.dragonSword} 1`);
  await player.ask(proto.Equip.MsgEquipCardReq, { uid: bag!.list![0].uid, cardPos: 1, equipPos: 1 });
  // One's own id works too, so roles are found the same way as the world's people.
  const { MsgOtherPeopleDataRsp: seen } = await look(role!.roleId!);
  // Arrays have to match in length, so a card that wears nothing must not be listed.
  expect(seen!.Equip).toMatchObject([{ cardPos: 1, equipPos: [{ id: GEAR.dragonSword, equipIndex: 1 }] }]);
});

test('the server is full of life before a new player has done anything', async () => {
  const { MsgAllianceListRsp: legions } = await player.ask(proto.Alliance.MsgAllianceListReq);
  expect(legions?.list).toHaveLength(12);
  expect(legions!.list!.every(({ num, lv }) => num > 10 && lv >= 1 && lv <= 10)).toBe(true);

  const { MsgArenaInfoRsp: arena } = await player.ask(proto.Arena.MsgArenaInfoReq);
  expect([arena?.point, arena?.arenaList?.length]).toEqual([0, 5]);
  const { MsgRankListRsp: board } = await player.ask(proto.Arena.MsgRankListReq, { type: 1 });
  expect(board!.list![0].point).toBeGreaterThan(board!.list!.at(-1)!.point);

  // Taken before the requests, while the upper bound below reads the clock afterwards. A second
  // that passes in between therefore breaks neither check.
  const now = stage.world.clock.seconds();
  const { MsgTongQueInfoRsp: terrace } = await player.ask(proto.TongQueTan.MsgTongQueInfoReq);
  const { MsgOreInfoRsp: mines } = await player.ask(proto.DigOre.MsgOreInfoReq);
  expect([terrace?.tarList?.length, mines?.tarList?.length]).toEqual([8, 5]);
  for (const { expired } of [...terrace!.tarList!, ...mines!.tarList!]) {
    expect(expired).toBeGreaterThan(now);
    expect(expired).toBeLessThanOrEqual(stage.world.clock.seconds() + 8 * HOUR);
  }
});

test('nobody can be looked at who does not exist', async () => {
  expect(await look(5)).toEqual(refused(ErrorId.NoPerson));
});

test('others are found by a part of their name, oneself never', async () => {
  const search = async (roleName: string) => {
    const { MsgCommendFriendListRsp: found } = await player.ask(proto.Friend.MsgSearchRoleReq, { roleName });
    return found!.list?.map(({ name }) => name);
  };
  expect(await search('糖醋小')).toEqual(['糖醋小鱼']);
  // The full own name would match, but the searcher is left out, and an empty result comes without
  // a list.
  expect(await search('孟起')).toBeUndefined();
});

test('others are recommended at any hour, and not always the same', async () => {
  const recommended = async () => {
    const { MsgCommendFriendListRsp: found } = await player.ask(proto.Friend.MsgCommendFriendListReq);
    return found!.list!.map(({ name }) => name);
  };
  const { clock } = stage.world;
  // Four in the morning of the next day. HOUR counts seconds, and SECOND turns them into the unit
  // of the clock.
  clock.set(clock.midnight(clock.day() + 1) + 4 * HOUR * SECOND);
  // The second request starts after the first is answered, so these are two separate draws. Ten
  // names in another order would count as different as well.
  const [first, second] = [await recommended(), await recommended()];
  expect([first.length, second.length]).toEqual([10, 10]);
  expect(first).not.toEqual(second);
});
