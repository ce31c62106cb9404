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
  /** The same when a request comes again. */
  number?: number;
}

const codec = new Codec(schema);
const names = new Map<number, [model: string, name: string]>();
const descriptors = new Map<number, Descriptor>();
for (const [model, messages] of Object.entries(proto)) {
  for (const [name, descriptor] of Object.entries<Descriptor>(messages)) {
    names.set(descriptor.id, [model, name]);
    descriptors.set(descriptor.id, descriptor);
  }
}

export const descriptorOf = (id: number): Descriptor | undefined => descriptors.get(id);

/** The messages of a frame: one, or the members of a batch. Throws when any of them can't be read, or there are more. */
export function decode(frame: Uint8Array, most = Number.POSITIVE_INFINITY): Incoming[] {
  const { header, body } = readFrame(frame);
  const message = decodeOne(header, body);
  if (message.name !== 'MsgBatch') return [message];
  const { head = [], data = [] } = message.fields as Head.MsgBatch;
  if (head.length > most) throw new RangeError(`it holds ${head.length} messages`);
  return head.map((bytes, position) => decodeOne(bytes, data[position]));
}

function decodeOne(header: Uint8Array, body: Uint8Array): Incoming {
  const { protoId, number } = codec.decode('Head.Msghead', header) as { protoId: number; number?: number };
  const [model, name] = nameOf(protoId);
  return { id: protoId, model, name, fields: codec.decode(`${model}.${name}`, body), number };
}

/** A message as it travels: its encoded header and body. */
export type Packed = [head: Uint8Array, body: Uint8Array];

/** Throws when the fields are not the message's. */
export function pack<M>({ id }: Descriptor<M>, fields: M, number?: number): Packed {
  return [codec.encode('Head.Msghead', { protoId: id, number }), codec.encode(nameOf(id).join('.'), fields as object)];
}

/** A message whose body is encoded already. */
export const packAgain = (id: number, body: Uint8Array): Packed => [
  codec.encode('Head.Msghead', { protoId: id }),
  body,
];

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
