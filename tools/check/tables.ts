import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { TaskViewNum } from '../../src/global/views';
import { readTables } from '../content/tables';
import { nameOf, parse, type Syntax } from './syntax';
import { membersOf, parametersOf, readTypes } from './types';

const TABLES = 'content/tables';

type Row = Record<string, unknown>;
type Tables = ReadonlyMap<string, Record<string, Row>>;
type Thing = { type: string; value?: string | number; id?: number };

export async function loadTables(): Promise<Tables> {
  return new Map([...(await readTables())].map(([name, text]) => [name, JSON.parse(text)]));
}

/** Ids in tables that name nothing. Where ids stand is said by the types of the columns. */
export function tableFaults(tables: Tables): string[] {
  const files = readdirSync(TABLES, { recursive: true, encoding: 'utf8' }).filter(file => file.endsWith('.ts'));
  const modules = files.map(file => parse(basename(file), readFileSync(join(TABLES, file), 'utf8')));
  return referenceFaults(modules, tables);
}

export function referenceFaults(modules: readonly Syntax[], tables: Tables): string[] {
  const types = readTypes(modules);
  const lists = [...types].filter(([name]) => name.endsWith('Tables')).flatMap(([, type]) => membersOf(type));
  return lists.flatMap(({ name: table, type }) =>
    Object.entries(tables.get(table) ?? {}).flatMap(([id, row]) =>
      [...new Set(lost(type, row, { types, tables }))].map(name => `${table}.json, row ${id}: there is no ${name}`),
    ),
  );
}

interface Known {
  types: ReadonlyMap<string, Syntax>;
  tables: Tables;
}

/** What a value names, as its type tells, and nobody has. */
function lost(type: Syntax, value: unknown, known: Known): string[] {
  if (value === undefined || value === null) return [];
  const each = (parts: unknown, of: (place: number) => unknown) =>
    (parts as Syntax[]).flatMap((part, place) => lost(part, of(place), known));
  switch (type.type) {
    case 'TSTypeReference':
      return named(type, value, known);
    case 'TSArrayType':
      return [value].flat().flatMap(item => lost(type.elementType as Syntax, item, known));
    case 'TSTupleType':
      return each(type.elementTypes, place => (value as unknown[])[place]);
    case 'TSNamedTupleMember':
      return lost(type.elementType as Syntax, value, known);
    case 'TSUnionType':
      return each(type.types, () => value);
    case 'TSInterfaceDeclaration':
      return [
        ...(type.extends as { expression: Syntax }[]).flatMap(({ expression }) =>
          ofType(nameOf(expression), value, known),
        ),
        ...ofMembers(type, value, known),
      ];
    case 'TSTypeLiteral':
      return ofMembers(type, value, known);
    default:
      return [];
  }
}

function named(type: Syntax, value: unknown, known: Known): string[] {
  const name = nameOf(type.typeName);
  const [first, second] = parametersOf(type);
  switch (name) {
    case 'Id':
      return typeof value === 'number' ? missing((first.literal as { value: string }).value, value, known) : [];
    case 'ViewNumber':
      return Number(value) in TaskViewNum ? [] : missing('view', value, known);
    case 'RewardName':
      return missing('reward', String(value).split(':').at(-1), known);
    case 'Rewards':
      return things(value).flatMap(thing => lostThing(thing, known));
    case 'Record':
      return Object.values(value as Row).flatMap(item => lost(second, item, known));
    default:
      return ofType(name, value, known);
  }
}

const missing = (table: string, id: unknown, { tables }: Known) =>
  Object.hasOwn(tables.get(table) ?? {}, String(id)) ? [] : [`${table} ${id}`];

const things = (rewards: unknown): Thing[] =>
  (typeof rewards === 'string' ? JSON.parse(rewards || '[]') : rewards) as Thing[];

/** Currencies are also known by their names. */
function lostThing({ type, value, id }: Thing, known: Known): string[] {
  const [thing] = String(id ?? value).split(':');
  if (type === 'item') return missing('item', thing, known);
  if (type !== 'currency') return [];
  const names = Object.values(known.tables.get('currency') ?? {}).map(({ name }) => name);
  return names.includes(thing) ? [] : missing('currency', thing, known);
}

function ofType(name: string, value: unknown, known: Known): string[] {
  const type = known.types.get(name);
  return type ? lost(type, value, known) : [];
}

const ofMembers = (type: Syntax, value: unknown, known: Known) =>
  membersOf(type).flatMap(({ name, type: column }) => lost(column, (value as Row)[name], known));
