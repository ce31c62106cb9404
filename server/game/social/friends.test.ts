/*
 * Plays friendship through the protocol, first between two players and then between a player and
 * people of the world. The first test follows one request across a departure and a restart to the
 * removal on both sides. The second moves the clock by hand to reach the delayed consents and
 * return gifts.
 */
import { expect, test } from 'vitest';
import type { Friend } from '../../../content/made/messages';
import { HOUR, SECOND } from '../../../content/rules/time';
import type { Role } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { proto } from '../protocol';

const stage = useWorld();

const idOf = async (role: Role) => (await role.ask(proto.Role.MsgRoleDataReq)).MsgRoleDataRsp!.roleId!;
const namesOf = (list: Friend.Friend[] = []) => list.map(({ name }) => name);
const friendsOf = async (role: Role) => namesOf((await role.ask(proto.Friend.MsgFriendListReq)).MsgFriendListRsp!.list);
const requestsOf = async (role: Role) => namesOf((await role.ask(proto.Friend.MsgApplyListReq)).MsgApplyListRsp!.list);

test('friends are asked, accepted and removed on both sides, whoever is away', async () => {
  const [liu, guan] = [await stage.startRole('刘玄德'), await stage.startRole('关云长')];
  const [liuId, guanId] = [await idOf(liu), await idOf(guan)];
  // The asker's own id and 5 go along to be dropped: the answer names guanId alone.
  const ask = () => liu.ask(proto.Friend.MsgAddApplyReq, { roleId: [guanId, liuId, 5] });
  // Listening starts before the request, so that the update it sets off is not missed.
  const heard = guan.next();
  expect(await ask()).toMatchObject({ MsgAddApplyRsp: { result: true, roleId: [guanId] } });
  expect(await heard).toMatchObject({ MsgApplyListUpdate: { list: [{ opt: 1, role: { name: '刘玄德' } }] } });
  // The second request finds the first still open and is filtered out, which is why one name is
  // listed below.
  expect((await ask()).MsgAddApplyRsp!.roleId ?? []).toEqual([]);
  expect(await requestsOf(guan)).toEqual(['刘玄德']);

  // With the asker away, the later consent has to be kept as news for him.
  liu.leave();
  await stage.restart();
  const back = await stage.startRole('关云长');
  await back.ask(proto.Friend.MsgAddFriendReq, { onekey: 1 });
  expect([await requestsOf(back), await friendsOf(back)]).toEqual([[], ['刘玄德']]);

  const again = await stage.startRole('刘玄德');
  const news = async () => (await again.ask(proto.Friend.MsgNewAddListReq)).MsgNewAddListRsp!.list ?? [];
  // The calls run in order: the first look at the news empties it, so the second gets nothing.
  expect([await friendsOf(again), await news(), await news()]).toEqual([['关云长'], ['关云长'], []]);
  const { MsgCommendFriendListRsp: found } = await again.ask(proto.Friend.MsgSearchRoleReq, { roleName: '关云长' });
  expect(found!.list![0].applyRes).toBe(2);
  await again.ask(proto.Friend.MsgRemoveFriendReq, { roleId: guanId });
  expect([await friendsOf(again), await friendsOf(back)]).toEqual([[], []]);
});

test('people of the world agree after a while, and answer gifts', async () => {
  const { clock } = stage.world;
  clock.set(clock.midnight(clock.day() + 1) + 4 * HOUR * SECOND);
  const zhang = await stage.startRole('张翼德');
  const { MsgGetRankListRsp: best } = await zhang.ask(proto.RankList.MsgGetRankListReq, { type: 11 });
  const people = best!.list!.slice(0, 5);
  await zhang.ask(proto.Friend.MsgAddApplyReq, { roleId: people.map(({ roleId }) => roleId) });
  // Nobody has agreed at once, as `ask` would have let those do who have no `lastlogout`.
  expect(await friendsOf(zhang)).toEqual([]);
  // In milliseconds, this is exactly the PATIENCE of 120 seconds.
  clock.set(clock.now() + 120_000);
  expect((await friendsOf(zhang)).toSorted()).toEqual(people.map(({ name }) => name).toSorted());
  const give = (roleId: number) => zhang.ask(proto.Friend.MsgSendGiftReq, { roleId });
  for (const { roleId } of people.slice(0, 3)) expect(await give(roleId)).toMatchObject({ MsgSendGiftRsp: { roleId } });
  // Place 0 has had its gift today, and place 3 would be the fourth receiver.
  for (const place of [0, 3]) expect(await give(people[place].roleId)).toMatchObject({ MsgError: {} });
  clock.set(clock.now() + 120_000);
  zhang.leave();
  const back = await stage.startRole('张翼德');
  const { MsgMailListRsp: box } = await back.ask(proto.Mail.MsgMailListReq);
  // One return gift for each of the three that went through, none for the two refused.
  expect(box!.list!.filter(({ titleStr }) => titleStr === '好友赠礼')).toHaveLength(3);
});
