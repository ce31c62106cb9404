import { readFileSync } from 'node:fs';
import type { Field, Type } from 'protobufjs';
import { fullName } from '../content/schema';
import { nameOf, parse, type Syntax, within } from './syntax';

const SLICES = 'content/schema/slices.ts';

type Fields = [name: string, form?: string][];

/**
 * The fields that each slice always has, by its key, with their forms where they come from messages; nothing for a slice
 * that is a collection.
 */
export type SliceFields = ReadonlyMap<string, Fields | undefined>;

/** What a field of a message holds. */
export function formOf({ type, resolvedType, repeated }: Field): string {
  const name = resolvedType?.fullName ?? type;
  return repeated ? `${name}[]` : name;
}

/** Reads the slices from their types: messages, records of their own, and both together. */
export function readSlices(types: readonly Type[], text = readFileSync(SLICES, 'utf8')): SliceFields {
  const messages = new Map(
    types.map(type => [fullName(type), type.fieldsArray.map((field): Fields[0] => [field.name, formOf(field)])]),
  );
  const module = parse(SLICES, text);
  const own = new Map(
    within(module)
      .filter(({ type }) => /^TS(TypeAlias|Interface)/.test(type))
      .map(named),
  );

  const fieldsOf = (type: Syntax): Fields | undefined => {
    if (type.type === 'TSTypeLiteral') return keysIn(type.members);
    if (type.type === 'TSIntersectionType') return (type.types as Syntax[]).flatMap(part => fieldsOf(part) ?? []);
    if (type.type !== 'TSTypeReference') return undefined;
    const name = text.slice(...spanOf(type.typeName));
    if (name === 'Partial') return [];
    const alias = own.get(name);
    if (!alias) return messages.get(name.replace('msg.', ''));
    return alias.type === 'TSInterfaceDeclaration'
      ? keysIn((alias.body as Syntax).body)
      : fieldsOf(alias.typeAnnotation as Syntax);
  };

  const slices = own.get('Slices')?.typeAnnotation as { typeArguments: { params: [{ members: Syntax[] }] } };
  const [{ members }] = slices.typeArguments.params;
  return new Map(
    members.map(({ key, typeAnnotation }) => [
      nameOf(key),
      fieldsOf((typeAnnotation as { typeAnnotation: Syntax }).typeAnnotation),
    ]),
  );
}

const named = (node: Syntax): [string, Syntax] => [nameOf(node.id), node];
const spanOf = (node: unknown) => [(node as { start: number }).start, (node as { end: number }).end] as const;
const keysIn = (members: unknown) =>
  (members as Syntax[]).filter(({ optional }) => !optional).map(({ key }): Fields[0] => [nameOf(key)]);
