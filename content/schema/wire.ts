import { decoder, encoder, type Field, type INamespace, Reader, Root, Type, util, Writer } from 'protobufjs/light';

/** Place of the eighth byte, seven bits each: no plain number holds more exactly. */
const LAST_UNIT = 2 ** 49;

/** Reads 64-bit numbers as plain numbers. The library makes an object of each and types it so, hence the "never". */
class NumberReader extends Reader {
  override int64(): never {
    let { pos } = this;
    let value = 0;
    for (let unit = 1; unit <= LAST_UNIT && pos < this.len; unit *= 128) {
      const byte = this.buf[pos++];
      value += (byte & 127) * unit;
      if (byte < 128) {
        this.pos = pos;
        return value as never;
      }
    }
    const large = Number(super.int64());
    if (!Number.isSafeInteger(large)) throw new RangeError('no plain number holds it');
    return large as never;
  }
}

type Compiled = (scope: object) => never;

/**
 * Gives a type, and the types of its fields, a decoder that makes plain records of just what was sent.
 * The library's own set-up makes instances full of defaults, and three functions more that nobody calls.
 */
function compile(type: Type): Type {
  if (Object.hasOwn(type, 'decode')) return type;
  const types = type.fieldsArray.map(field => field.resolve().resolvedType);
  type.decode = (decoder(type) as Compiled)({ Reader, types, util, C: Object });
  type.encode = (encoder(type) as Compiled)({ Writer, types, util });
  for (const nested of types) if (nested instanceof Type) compile(nested);
  return type;
}

function fits(field: Field, value: unknown): boolean {
  if (field.resolvedType instanceof Type) {
    if (typeof value !== 'object' || value === null) return false;
    checkRecord(field.resolvedType, value);
    return true;
  }
  switch (field.type) {
    case 'string':
      return typeof value === 'string';
    case 'bool':
      return typeof value === 'boolean';
    case 'bytes':
      return value instanceof Uint8Array;
    default:
      return Number.isSafeInteger(value);
  }
}

/** The encoder skips fields it does not know and writes nonsense for a wrong type, so both are refused here. */
function checkRecord(type: Type, record: object): void {
  for (const [name, value] of Object.entries(record)) {
    const field = type.fields[name];
    if (!field) throw new TypeError(`${type.fullName.slice(1)}.${name}: no such field`);
    if (value === undefined) continue;
    if (field.repeated ? Array.isArray(value) && value.every(one => fits(field, one)) : fits(field, value)) continue;
    const expected = field.repeated ? `${field.type}[]` : field.type;
    throw new TypeError(`${type.fullName.slice(1)}.${name}: ${expected} expected, got ${value}`);
  }
}

/** What schema.json holds: the fields of every message. */
export type Schema = INamespace;

/** Turns records into message bytes and back, by the full name of the message. */
export class Codec {
  private readonly root: Root;
  private readonly types = new Map<string, Type>();

  constructor(schema: Schema) {
    this.root = Root.fromJSON(schema);
  }

  /** Throws, naming message and field, when the record does not fit the schema. */
  encode(name: string, record: object): Uint8Array {
    const type = this.type(name);
    checkRecord(type, record);
    return type.encode(record, new Writer()).finish();
  }

  /** The record has exactly the fields that were sent. */
  decode(name: string, bytes: Uint8Array): Record<string, unknown> {
    return this.type(name).decode(new NumberReader(bytes)) as unknown as Record<string, unknown>;
  }

  private type(name: string): Type {
    let type = this.types.get(name);
    if (!type) {
      type = compile(this.root.lookupType(name));
      this.types.set(name, type);
    }
    return type;
  }
}

const WORD = 4;

/** A frame: its length without this word, header length, header, body length, body; all words little-endian. */
export function packFrame(header: Uint8Array, body: Uint8Array): Uint8Array {
  const frame = new Uint8Array(3 * WORD + header.length + body.length);
  const words = new DataView(frame.buffer);
  words.setUint32(0, frame.length - WORD, true);
  words.setUint32(WORD, header.length, true);
  frame.set(header, 2 * WORD);
  words.setUint32(2 * WORD + header.length, body.length, true);
  frame.set(body, 3 * WORD + header.length);
  return frame;
}

/** Header and body are views into the frame, plain ones even of a Node buffer. The first word is not checked. */
export function readFrame(frame: Uint8Array): { header: Uint8Array; body: Uint8Array } {
  const words = new DataView(frame.buffer, frame.byteOffset, frame.byteLength);
  const part = (at: number): Uint8Array => {
    const length = words.getUint32(at, true);
    const start = at + WORD;
    if (start + length > frame.length) throw new RangeError(`frame of ${frame.length} bytes breaks off`);
    return new Uint8Array(frame.buffer, frame.byteOffset + start, length);
  };
  const header = part(WORD);
  return { header, body: part(2 * WORD + header.length) };
}
