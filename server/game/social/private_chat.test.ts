/*
 * Follows private lines between two friends, from sending through a restart of the world to the
 * greeting at the next login, and then checks directly how many lines a role keeps.
 */
import { expect, test } from 'vitest';
import { fakePlayer } from '../../../test/fake_player';
import { refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';
import { keep, lines } from './private_chat';

const stage = useWorld();

test('a private line reaches both sides, and waits for who is away', async () => {
  const [zhou, lu] = [await stage.startRole('周瑜'), await stage.startRole('鲁肃')];
  const idOf = async (role: typeof zhou) => (await role.ask(proto.Role.MsgRoleDataReq)).MsgRoleDataRsp!.roleId!;
  const [zhouId, luId] = [await idOf(zhou), await idOf(lu)];
  const write = (msg: string, roleId = luId) => zhou.ask(proto.Chat.MsgSendPMReq, { roleId, msg });
  expect(await write('借粮')).toEqual(refused(ErrorId.NoFriend));
  await zhou.ask(proto.Friend.MsgAddApplyReq, { roleId: [luId] });
  await lu.ask(proto.Friend.MsgAddFriendReq, { roleId: zhouId });
  // Starts listening before the line is written; the promise is awaited once the writer has his
  // answer.
  const heard = lu.next();
  const line = { roleId: zhouId, name: '周瑜', msg: '借粮' };
  expect(await write('借粮')).toMatchObject({ MsgPMUpdate: line });
  expect(await heard).toMatchObject({ MsgPMUpdate: line });
  lu.leave();
  // After this the history can no longer come from the running world's memory.
  await stage.restart();
  const back = await stage.startRole('周瑜');
  await back.ask(proto.Chat.MsgSendPMReq, { roleId: luId, msg: '人呢' });
  const { greeting } = await stage.startRole('鲁肃');
  const lines = greeting.MsgPMLogin!.list!.map(({ msg, read, toId }) => [msg, !!read, toId]);
  // The first line was heard at once and counts as read; the second came while the hearer was
  // away.
  expect(lines).toEqual([
    ['借粮', true, luId],
    ['人呢', false, luId],
  ]);
});

test('what one friend writes makes room for nothing but the own words', () => {
  const { role } = fakePlayer();
  const line = (roleId: number, msg: string) => ({ roleId, name: '', msg, toId: role.roleId, read: true });
  keep(role, line(2, '借粮'));
  for (let count = 0; count < 100; count++) keep(role, line(3, `${count}`));
  const kept = lines(role).map(({ msg }) => msg);
  expect([kept[0], kept[1], kept.at(-1)]).toEqual(['借粮', '50', '99']);
});
