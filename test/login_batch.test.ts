/*
 * Sends the client's login batch to a test world and looks at the answers from two sides. The
 * first test compares them with the requests, then restarts the world and expects the same answers
 * again. The second feeds them into the client's store and looks for fields that its readers need
 * but did not get; it creates no role of its own and signs in with the account that the first test
 * used.
 */
import { expect, test, vi } from 'vitest';
import { pack, proto } from '../server/game/protocol';
import { ProtoTool } from '../src/3rdpart/prototool';
import '../src/global';
import { loginBatch } from '../src/mgrs/login/login_batch';
import { type Message, NewStore } from '../src/newStore';
import { readSlices } from '../tools/check/slices';
import { describeSchema, listTypes, readSchema } from '../tools/content/schema';
import { fakeKivra } from './fake_kivra';
import { ask, enter } from './link';
import { useWorld } from './world';

// others grow from second to second
vi.useFakeTimers({ toFake: ['Date', 'performance'] });
const stage = useWorld();

test('every request of the login batch is answered in one frame, for a new role and for one that comes back', async () => {
  globalThis.Proto_MAP = proto;
  const { socket } = await enter(stage.world, 'zhaoyun');
  await ask(socket, pack(proto.Login.MsgCreateRoleReq, { name: '子龙', job: 1, sex: 1 }));
  // a role id that is not the player's own makes no difference
  const batch = loginBatch(7);
  expect(batch).toHaveLength(103);
  const requests = batch.map(([descriptor, body]) => pack(descriptor!, body ?? {}));
  // A descriptor knows its answer only by id, in `back`, so the messages of all modules go into
  // one map from id to name.
  const names = new Map(
    Object.values(proto)
      .flatMap(Object.entries)
      .map(([name, { id }]) => [id, name]),
  );
  const expected = batch.map(([descriptor]) => names.get(descriptor!.back!));

  // `ask` takes out the answer to its own tick, so what is left has to match the batch one to one
  // and in the same order.
  const first = await ask(socket, ...requests);
  expect(first.map(([name]) => name)).toEqual(expected);
  await stage.restart();
  const { socket: again } = await enter(stage.world, 'zhaoyun');
  expect(await ask(again, ...requests)).toEqual(first);
});

test('after a login no slice lacks a field that its readers count on', async () => {
  InitChatDatas();
  const store = new NewStore();
  fakeKivra({ NewStore: store });
  const schema = await readSchema();
  const names: Record<number, string> = {};
  new ProtoTool().loadJsonFinish(() => {}, names, { protoMap: proto, schema: describeSchema(schema) });
  // Turns `names` round and drops the module: 5 → 'Login.MsgLoginRsp' would become 'MsgLoginRsp' →
  // 5, because `ask` gives bare names while `dispatchData` takes ids.
  const ids = new Map(Object.entries(names).map(([id, name]) => [name.split('.')[1], Number(id)]));

  const { socket, heard } = await enter(stage.world, 'zhaoyun');
  const told = await ask(socket, ...loginBatch(7).map(([descriptor, body]) => pack(descriptor!, body ?? {})));
  for (const [name, fields] of [...heard, ...told]) store.dispatchData(ids.get(name)!, fields as Message);

  const missing: string[] = [];
  for (const [key, fields = []] of readSlices(listTypes(schema))) {
    const slice = store.getData(key);
    // an empty list is not sent
    const needed = fields.filter(([, form]) => !form?.endsWith('[]')).map(([name]) => name);
    // A slice without a single field is passed over; one that was filled in part has to be
    // complete.
    if (Object.keys(slice).length)
      missing.push(...needed.filter(name => !(name in slice)).map(name => `${key}.${name}`));
  }
  expect(missing).toEqual([]);
});
