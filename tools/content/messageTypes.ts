/*
 * Turns the resolved protobuf schema into the text of a TypeScript module, joining strings and
 * writing no file itself. Each model becomes a namespace of interfaces, and the lookup types after
 * it refer to these by full name, so both must spell names alike. What concerns records in general
 * is read from the root; what needs ids or facts comes from the list of messages.
 */
import type { Field, Namespace, Type } from 'protobufjs';
import { fullName, listTypes, type Message } from './schema';

const HEAD = `// Made from content/schema by tools/content.ts.
export type { Slices } from '../schema/slices';

// An empty list is not sent, so lists are optional. All else is typed as present: that spares readers a test of every
// number, and has senders think of every field. A sender that leaves some out writes a Sent<Message>.

/** Any part of a message. */
export type Sent<M> = M extends (infer One)[] ? Sent<One>[] : M extends Uint8Array ? M : { [K in keyof M]?: Sent<M[K]> };

/** An entry of the protocol map. M is the record that its message carries. */
export interface Descriptor<M = unknown> {
  id: number;
  /** Id of the reply that settles this request. */
  back?: number;
  /** Function button that must be open. */
  btnId?: number;
  /** Store keys the message fills, split by commas. */
  DataKey?: string;
  /** Never there; it lets M be inferred. */
  message?: M;
}
`;

/**
 * Field types that are not numbers. fieldType takes whatever is missing here for a number, 64-bit
 * integers included.
 */
const SCALARS: Record<string, string> = { string: 'string', bool: 'boolean', bytes: 'Uint8Array' };

/** The text of a module with the types of all messages, by model. */
export function messageTypes(root: Namespace, messages: Message[]): string {
  return [
    HEAD,
    ...root.nestedArray.map(model => namespace(model as Namespace)),
    protoMap(messages),
    fullNames(root),
    replies(messages),
    storeKeys(messages),
  ].join('\n');
}

/**
 * Calls itself for records declared within a record. TypeScript merges an interface and a
 * namespace of one name, so a record B inside A of model m can be written m.A.B, just as fullName
 * gives it.
 */
function namespace(scope: Namespace): string {
  const types = (scope.nestedArray as Type[]).map(type => {
    const fields = type.fieldsArray.map(
      field => `    ${field.name}${field.repeated ? '?' : ''}: ${fieldType(field)};\n`,
    );
    const comment = type.comment ? `  /** ${type.comment.replaceAll('\n', ' ')} */\n` : '';
    // An empty interface would take any record.
    if (!fields.length) return `${comment}  export type ${type.name} = Record<string, never>;\n`;
    const inner = type.nestedArray.length ? namespace(type) : '';
    return `${comment}  export interface ${type.name} {\n${fields.join('')}  }\n${inner}`;
  });
  return `export namespace ${scope.name} {\n${types.join('')}}\n`;
}

/**
 * Needs a resolved schema, since resolvedType is empty before. A repeated int32 gives number[], a
 * repeated record Item of model m gives m.Item[].
 */
function fieldType(field: Field): string {
  const record = field.resolvedType;
  const name = record ? fullName(record as Type) : (SCALARS[field.type] ?? 'number');
  return field.repeated ? `${name}[]` : name;
}

function protoMap(messages: Message[]): string {
  const rows: Record<string, string> = {};
  for (const { model, type } of messages) {
    rows[model] = `${rows[model] ?? ''}    ${type.name}: Descriptor<${fullName(type)}>;\n`;
  }
  const models = Object.entries(rows).map(([model, text]) => `  ${model}: {\n${text}  };\n`);
  return `/** The protocol map. */\nexport interface ProtoMap {\n${models.join('')}}\n`;
}

function fullNames(root: Namespace): string {
  const rows = listTypes(root).map(type => `  '${fullName(type)}': ${fullName(type)};\n`);
  return `/** Every record that can be encoded, by full name. */\nexport interface Messages {\n${rows.join('')}}\n`;
}

/**
 * Rows go by bare name, so equal names in two models share one: Info in a and in b gives Info:
 * a.Info | b.Info. Requests, known by the ending Req, are left out.
 */
function replies(messages: Message[]): string {
  const records: Record<string, string> = {};
  for (const { type } of messages) {
    if (type.name.endsWith('Req')) continue;
    const other = records[type.name];
    records[type.name] = other ? `${other} | ${fullName(type)}` : fullName(type);
  }
  const rows = Object.entries(records).map(([name, record]) => `  ${name}: ${record};\n`);
  return `/** What a listener of the store receives, by message name. */\nexport interface Replies {\n${rows.join('')}}\n`;
}

/**
 * A DataKey of "a,b" gives two keys, and the set drops repeats. Nothing is trimmed, so a space
 * after a comma would become part of the key.
 */
function storeKeys(messages: Message[]): string {
  const keys = new Set(messages.flatMap(({ facts }) => facts.DataKey?.split(',') ?? []));
  const list = [...keys].map(key => `  | '${key}'`).join('\n');
  return `/** Every store key that some message fills. */\nexport type StoreKey =\n${list};\n`;
}
