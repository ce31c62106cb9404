/*
 * Tests the build of the content and the refusals of its parsers. The first two tests run the real
 * build and look at the files that it leaves in `content/made`; each builds for itself, so their
 * order does not matter. The others pass small made-up inputs straight to one function and expect
 * an error. `toThrow` with a string looks for a part of the message, so an expected text may break
 * off early.
 */
import { readFile, stat } from 'node:fs/promises';
import { strFromU8, unzipSync } from 'fflate';
import protobuf from 'protobufjs';
import { expect, test } from 'vitest';
import { Codec, type Schema } from '../content/schema/wire';
import { buildContent } from './content';
import { gateRequests, listMessages, parseModel } from './content/schema';
import { checkTable } from './content/tables';
import { byName } from './content/views';

const MADE = 'content/made/';

/**
 * The files are zip archives despite their ending, and every entry in them must be JSON.
 */
async function archive(name: string): Promise<Record<string, unknown>> {
  const files = Object.entries(unzipSync(await readFile(MADE + name)));
  return Object.fromEntries(files.map(([file, bytes]) => [file, JSON.parse(strFromU8(bytes))]));
}

test('the archives hold the protocol map, the schema and the tables', async () => {
  await buildContent();
  const file = (await archive('comp.tif'))['ProtoMap.json'] as { protoMap: Record<string, object>; schema: Schema };
  const { Head, Bag, Corps, Drill, Kaiwu, RedPacket, Role } = file.protoMap;
  // Compares exactly: the id 0 must not get lost, and no other message may join this model.
  expect(Head).toEqual({ MsgBatch: { id: 0 } });
  expect(Bag).toMatchObject({ MsgRewardUpdate: { id: 4024 } });
  expect(RedPacket).toMatchObject({ MsgRemoveRedPacketRsp: { DataKey: 'RedPacket,RedPacketInfo' } });
  const { MsgRoleDataReq, MsgRoleDataRsp } = Role as Record<string, { id: number; back?: number }>;
  // Takes the ids from the map itself, so renumbering does not break the test, while any key
  // besides `id` and `back` does.
  expect(MsgRoleDataReq).toEqual({ id: MsgRoleDataReq.id, back: MsgRoleDataRsp.id });

  expect(Drill).toMatchObject({ MsgDrillInfoReq: { btnId: 1026 } });

  // Both models have a message of that name; the request means its own.
  const { MsgCorpsUpLvReq, MsgUpdateCorpslvRsp } = Corps as Record<string, { id: number; back?: number }>;
  expect(MsgCorpsUpLvReq.back).toBe(MsgUpdateCorpslvRsp.id);
  // Without the second message of that name, the check above would prove nothing.
  expect(Kaiwu).toHaveProperty('MsgUpdateCorpslvRsp');

  const codec = new Codec(file.schema);
  // Zero is the default in proto3 and may be left off the wire; decoding has to give the field
  // back all the same.
  const level = codec.encode('MainPass.MsgMainPassLvUpdate', { passLv: 0 });
  expect(codec.decode('MainPass.MsgMainPassLvUpdate', level)).toEqual({ passLv: 0 });

  const err = JSON.parse(await readFile('content/tables/common/err.json', 'utf8'));
  // The path is an array because a plain 'err.json' would be read as the property `json` within
  // `err`.
  expect(await archive('coma.tif')).toHaveProperty(['err.json'], err);
  expect(await archive('comb.tif')).toHaveProperty(['err.json'], err);
});

test('a build that changes nothing writes nothing', async () => {
  await buildContent();
  const before = await stat(`${MADE}coma.tif`);
  await buildContent();
  // The first build brings the files up to date, so only a write by the second could move the
  // time.
  expect((await stat(`${MADE}coma.tif`)).mtimeMs).toBe(before.mtimeMs);
});

test.each([
  ['message A { option (id) = 1; } message B { option (id) = 1; }', 'id 1 is used by M.A and M.B; 2 is free'],
  ['message A { option (id) = 1; option (back) = "C"; }', 'M.A: back names no message: C'],
])('refuses %s', (text, message) => {
  const { root } = protobuf.parse(`syntax = "proto3"; package M; ${text}`);
  expect(() => listMessages(root)).toThrow(message);
});

test('a file of messages without its head is refused', () => {
  // Gives back a function for `expect` to call. Each call has a fresh root, so nothing is left
  // over from the one before.
  const read = (text: string) => () => parseModel('Tea', text, new protobuf.Root());
  expect(read('message MsgDrinkReq { option (id) = 1; }')).toThrow('begins with syntax = "proto3"; package Tea;');
  // The same message with its head passes, which shows that the head alone made the difference.
  expect(read('syntax = "proto3"; package Tea; message MsgDrinkReq { option (id) = 1; }')).not.toThrow();
});

test.each([
  [{ 5: { protoid: [9] } }, 'buttonsort 5: no message has the id 9'],
  [{ 5: { protoid: [1] }, 6: { protoid: [1] } }, 'buttonsort 6: message 1 waits for 5 already'],
])('refuses the buttons %j', (buttons, message) => {
  // The only message has the id 1, so 9 is unknown. In the second case button 5 takes message 1
  // first, and 6 is the one refused.
  const { root } = protobuf.parse('syntax = "proto3"; package M; message A { option (id) = 1; }');
  expect(() => gateRequests(listMessages(root), buttons)).toThrow(message);
});

test.each([
  [['view/a/b/tea_pop', 'view/a/c/tea_pop'], 'two prefabs of one name: src/view/a/b/tea_pop.prefab.tsx, src/view/a/c/'],
  [['view/tea_pop'], 'src/view/tea_pop.prefab.tsx: no prefab is looked for in this folder'],
])('refuses the prefabs %j', (paths, message) => {
  expect(() => byName(paths.map(path => `${path}.prefab.tsx`))).toThrow(message);
});

test.each([
  ['{\n  "1": { "a": 1 },\n  "2": { "a": },\n  "3": {}\n}\n', 'row 2'],
  ['{\n  "1": { "a": 1 }\n  "2": {}\n}\n', 'row 1'],
])('names the row that is no JSON: %j', (text, row) => {
  // In the second case the comma is missing after row 1, so that row is to be named, although a
  // parser stumbles only at the key "2".
  expect(() => checkTable('item.json', text)).toThrow(`item.json, ${row}`);
});
