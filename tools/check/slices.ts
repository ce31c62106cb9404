import { readFileSync } from 'node:fs';
import type { Field, Type } from 'protobufjs';
import { fullName } from '../content/schema';
import { parse, type Syntax } from './syntax';
import { membersOf, parametersOf, readTypes } from './types';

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
  const own = readTypes([parse(SLICES, text)]);

  const fieldsOf = (type: Syntax): Fields | undefined => {
    if (type.type === 'TSIntersectionType') return (type.types as Syntax[]).flatMap(part => fieldsOf(part) ?? []);
    if (type.type !== 'TSTypeReference') return required(type);
    const { start, end } = type.typeName as { start: number; end: number };
    const name = text.slice(start, end);
    if (name === 'Partial') return [];
    const alias = own.get(name);
    return alias ? fieldsOf(alias) : messages.get(name.replace('msg.', ''));
  };

  const [slices] = parametersOf(own.get('Slices') as Syntax);
  return new Map(membersOf(slices).map(({ name, type }) => [name, fieldsOf(type)]));
}

const required = (type: Syntax) =>
  membersOf(type)
    .filter(({ optional }) => !optional)
    .map(({ name }): Fields[0] => [name]);
