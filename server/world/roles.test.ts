/*
 * Each test enters an account through `enter`, sends packed requests with `ask` and compares the
 * messages that come back as pairs of name and content. All go through `stage.world`, also after
 * `stage.restart()`, which shows what outlasts a restart.
 */
import { expect, test } from 'vitest';
import { DAY, SECOND } from '../../content/rules/time';
import { ask, enter } from '../../test/link';
import { useWorld } from '../../test/world';
import { pack, proto } from '../game/protocol';
import { ErrorId } from '../game/refusal';

const stage = useWorld();
const ROLE_DATA = pack(proto.Role.MsgRoleDataReq, { roleId: 0 });
const creation = (name: string) => pack(proto.Login.MsgCreateRoleReq, { name, job: 3, sex: 2 });

test('a role needs a name of its own', async () => {
  const { socket: liubei, heard } = await enter(stage.world, 'liubei');
  expect(heard).toEqual([['MsgLoginRsp', { roleId: 0 }]]);
  const refused = [
    ['备', -1],
    ['刘玄德刘玄德刘玄', -1],
    ['刘 备', -1],
    ['代充王', -1],
    // somebody is called so in every world
    ['糖醋小鱼', 0],
  ] as const;
  // A refusal is the only answer and leaves the account without a role, so the same link can try
  // one name after another. Here -1 turns down the name itself, 0 one that somebody already has.
  for (const [name, msg] of refused) {
    expect(await ask(liubei, creation(name)), name).toEqual([['MsgCreateRoleRsp', { msg }]]);
  }
  // Any number passes as `msg`, so it is the messages after it that show the role was made: a
  // refused name gets none.
  const [[, created], ...greetings] = await ask(liubei, creation('玄德'));
  expect(created).toEqual({ msg: expect.any(Number) });
  expect(greetings.map(([name]) => name)).toContain('MsgUpdateCardDataRsp');

  const { socket: zhangfei } = await enter(stage.world, 'zhangfei');
  expect(await ask(zhangfei, creation('玄德'))).toEqual([['MsgCreateRoleRsp', { msg: 0 }]]);
});

test('a role and its settings are there again after a restart, and the day it is', async () => {
  const { clock } = stage.world;
  // Moved before the role is made, so that whatever depends on the day has to match after the
  // restart as well.
  clock.set(clock.now() + DAY * SECOND);
  const { socket: guanyu } = await enter(stage.world, 'guanyu');
  await ask(guanyu, creation('云长'));
  const [[, own]] = await ask(guanyu, ROLE_DATA);
  expect(own).toMatchObject({ name: '云长', job: 3, sex: 2, lv: 1, head: 10007, aid: 0, coin: 100_000, medal: 0 });
  const change = (value: number) => pack(proto.Setting.MsgChangeSettingReq, { list: [{ id: 12, value }] });
  const changed = { list: [{ id: 12, value: 0 }] };
  expect(await ask(guanyu, change(0))).toEqual([['MsgSettingUpdate', changed]]);
  // 101 is refused and must leave the 0 from before in place, which the list after the restart
  // confirms.
  expect(await ask(guanyu, change(101))).toEqual([['MsgError', { errorId: ErrorId.Unmet }]]);

  await stage.restart();
  const { socket: back } = await enter(stage.world, 'guanyu');
  expect(await ask(back, ROLE_DATA)).toEqual([['MsgRoleDataRsp', own]]);
  const [[, settings]] = await ask(back, pack(proto.Setting.MsgGetSettingListReq, { roleId: 0 }));
  expect(settings).toEqual({ list: expect.arrayContaining(changed.list) });
});

test('the world channel is heard by all on the server and remembered', async () => {
  const { socket: caocao } = await enter(stage.world, 'caocao');
  await ask(caocao, creation('孟德'));
  const { socket: sunquan } = await enter(stage.world, 'sunquan');
  await ask(sunquan, creation('仲谋'));
  // Listens before the speech is sent: a message that came earlier would be missed, and `said`
  // would never resolve.
  const said = new Promise(resolve => sunquan.once('message', resolve));
  const speech = pack(proto.Chat.MsgSendWorldChatReq, { channel: 1, msg: '唯使君<size=99>与操耳', key: 0 });
  const [[, line]] = await ask(caocao, speech);
  await said;
  expect(line).toMatchObject({ msgList: [{ msg: { name: '孟德', str: ['唯使君<size=99>与操耳'] } }] });
  await stage.restart();
  const { heard } = await enter(stage.world, 'sunquan');
  // the world's people talk, too
  const { msgList } = line as { msgList: unknown[] };
  // Compares with the line as the speaker got it, among whatever else the channel remembers.
  expect(heard).toContainEqual(['MsgLoginWorldChat', { msgList: expect.arrayContaining(msgList) }]);
});
