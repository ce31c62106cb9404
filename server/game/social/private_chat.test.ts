import { expect, test } from 'vitest';
import { refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const stage = useWorld();

test('a private line reaches both sides, and waits for who is away', async () => {
  const [zhou, lu] = [await stage.startRole('周瑜'), await stage.startRole('鲁肃')];
  const idOf = async (role: typeof zhou) => (await role.ask(proto.Role.MsgRoleDataReq)).MsgRoleDataRsp!.roleId!;
  const [zhouId, luId] = [await idOf(zhou), await idOf(lu)];
  const write = (msg: string, roleId = luId) => zhou.ask(proto.Chat.MsgSendPMReq, { roleId, msg });
  const heard = lu.next();
  const line = { roleId: zhouId, name: '周瑜', msg: '借粮' };
  expect(await write('借粮')).toMatchObject({ MsgPMUpdate: line });
  expect(await heard).toMatchObject({ MsgPMUpdate: line });
  lu.leave();
  await stage.restart();
  const back = await stage.startRole('周瑜');
  await back.ask(proto.Chat.MsgSendPMReq, { roleId: luId, msg: '人呢' });
  const { greeting } = await stage.startRole('鲁肃');
  const lines = greeting.MsgPMLogin!.list!.map(({ msg, read, toId }) => [msg, !!read, toId]);
  expect(lines).toEqual([
    ['借粮', true, luId],
    ['人呢', false, luId],
  ]);
  expect(await back.ask(proto.Chat.MsgSendPMReq, { roleId: zhouId, msg: '自言自语' })).toEqual(
    refused(ErrorId.NoPerson),
  );
});
