import schema from '../../content/made/schema.json';
import map from '../../content/made/ProtoMap.json';
import type { Messages } from '../../content/made/messages';
import { Codec, packFrame, readFrame } from '../../content/schema/wire';

export type MessageName = keyof Messages;

/** A message on its way, by its full name. */
export interface Message<Name extends MessageName = MessageName> {
  name: Name;
  record: Messages[Name];
}

const BATCH_ID = 0;
const codec = new Codec(schema);
const names = new Map<number, MessageName>();
const ids = new Map<MessageName, number>();
for (const [model, messages] of Object.entries(map.protoMap)) {
  for (const [message, { id }] of Object.entries(messages)) {
    names.set(id, `${model}.${message}` as MessageName);
    ids.set(`${model}.${message}` as MessageName, id);
  }
}

/** The messages of a frame: one, or the members of a batch. Throws when anything in it can't be read. */
export function decode(frame: Uint8Array): Message[] {
  const { header, body } = readFrame(frame);
  if (idOf(header) !== BATCH_ID) return [member(header, body)];
  const { head = [], data = [] } = codec.decode('Head.MsgBatch', body) as Messages['Head.MsgBatch'];
  return head.map((bytes, position) => member(bytes, data[position]));
}

/** One frame for any number of messages: a plain one for a single message, else a batch. */
export function encode(messages: Message[]): Uint8Array {
  const heads = messages.map(({ name }) => header(ids.get(name)!));
  const bodies = messages.map(({ name, record }) => codec.encode(name, record));
  if (messages.length === 1) return packFrame(heads[0], bodies[0]);
  return packFrame(header(BATCH_ID), codec.encode('Head.MsgBatch', { head: heads, data: bodies }));
}

function header(protoId: number): Uint8Array {
  return codec.encode('Head.Msghead', { protoId });
}

function idOf(header: Uint8Array): number | undefined {
  return (codec.decode('Head.Msghead', header) as Messages['Head.Msghead']).protoId;
}

function member(header: Uint8Array, body: Uint8Array): Message {
  const id = idOf(header);
  const name = names.get(id!);
  if (!name) throw new Error(`no message has id ${id}`);
  return { name, record: codec.decode(name, body) };
}
