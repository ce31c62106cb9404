import type { Descriptor, Head, ProtoMap } from '../../content/made/messages';
import map from '../../content/made/ProtoMap.json';
import schema from '../../content/made/schema.json';
import { Codec, packFrame, readFrame } from '../../content/schema/wire';

/** Every message by model and name, as the client knows them too. */
export const proto: ProtoMap = map.protoMap;

/** A message that arrived. */
export interface Incoming {
  id: number;
  model: string;
  name: string;
  fields: object;
}

const codec = new Codec(schema);
const names = new Map<number, [model: string, name: string]>();
for (const [model, messages] of Object.entries(proto)) {
  for (const [name, { id }] of Object.entries<Descriptor>(messages)) names.set(id, [model, name]);
}

/** The messages of a frame: one, or the members of a batch. Throws when any of them can't be read. */
export function decode(frame: Uint8Array): Incoming[] {
  const { header, body } = readFrame(frame);
  const message = decodeOne(header, body);
  if (message.name !== 'MsgBatch') return [message];
  const { head = [], data = [] } = message.fields as Head.MsgBatch;
  return head.map((bytes, position) => decodeOne(bytes, data[position]));
}

function decodeOne(header: Uint8Array, body: Uint8Array): Incoming {
  const { protoId } = codec.decode('Head.Msghead', header) as unknown as Head.Msghead;
  const [model, name] = nameOf(protoId);
  return { id: protoId, model, name, fields: codec.decode(`${model}.${name}`, body) };
}

/** A message as it travels: its encoded header and body. */
export type Packed = [head: Uint8Array, body: Uint8Array];

/** Throws when the fields are not the message's. */
export function pack<M>({ id }: Descriptor<M>, fields: M): Packed {
  return [codec.encode('Head.Msghead', { protoId: id }), codec.encode(nameOf(id).join('.'), fields as object)];
}

/** One frame: a plain one for a single message, else a batch. */
export function frame(messages: Packed[]): Uint8Array {
  if (messages.length === 1) return packFrame(...messages[0]);
  const [head, data] = [0, 1].map(part => messages.map(message => message[part]));
  return packFrame(...pack(proto.Head.MsgBatch, { head, data }));
}

function nameOf(id: number): [model: string, name: string] {
  const name = names.get(id);
  if (!name) throw new Error(`no message has id ${id}`);
  return name;
}
