import { expect, test } from 'vitest';
import { pack, proto } from '../server/game/protocol';
import { loginBatch } from '../src/mgrs/login/login_batch';
import { ask, enter } from './link';
import { useWorld } from './world';

const stage = useWorld();

test('every request of the login batch is answered in one frame, for a new role and for one that comes back', async () => {
  globalThis.Proto_MAP = proto;
  const { socket } = await enter(stage.world, 'zhaoyun');
  await ask(socket, pack(proto.Login.MsgCreateRoleReq, { name: '子龙', job: 1, sex: 1 }));
  // a role id that is not the player's own makes no difference
  const batch = loginBatch(7);
  expect(batch).toHaveLength(103);
  const requests = batch.map(([descriptor, body]) => pack(descriptor!, body ?? {}));
  const names = new Map(
    Object.values(proto)
      .flatMap(Object.entries)
      .map(([name, { id }]) => [id, name]),
  );
  const expected = batch.map(([descriptor]) => names.get(descriptor!.back!));

  const first = await ask(socket, ...requests);
  expect(first.map(([name]) => name)).toEqual(expected);
  await stage.restart();
  const { socket: again } = await enter(stage.world, 'zhaoyun');
  expect(await ask(again, ...requests)).toEqual(first);
});
