/*
 * Reads the tables and the types of their columns, and finds the ids in the rows that lead
 * nowhere. `referencesIn` lets `leavesOf` walk each row along its type and adds the table and row
 * to every leaf. `referenceFaults` then looks up each reference by its form, taking rewards and
 * prices apart into their things first.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { TaskViewNum } from '../../src/global/views';
import { readTables } from '../content/tables';
import { type Leaf, leavesOf } from './leaves';
import { parse, type Syntax } from './syntax';
import { membersOf, readTypes } from './types';

const TABLES = 'content/tables';

type Row = Record<string, unknown>;
export type Tables = ReadonlyMap<string, Record<string, Row>>;
type Thing = { type: string; value?: string | number; id?: number };

/** What a row of a table names. */
export interface Reference extends Leaf {
  table: string;
  row: string;
}

export async function loadTables(): Promise<Tables> {
  return new Map([...(await readTables())].map(([name, text]) => [name, JSON.parse(text)]));
}

/** The types of all columns. */
export function readColumns(): Syntax[] {
  const files = readdirSync(TABLES, { recursive: true, encoding: 'utf8' }).filter(file => file.endsWith('.ts'));
  return files.map(file => parse(basename(file), readFileSync(join(TABLES, file), 'utf8')));
}

/** All that tables name. Where it stands is said by the types of the columns. */
export function referencesIn(modules: readonly Syntax[], tables: Tables): Reference[] {
  const types = readTypes(modules);
  // Each member of a type named `…Tables` stands for one table: its name is the table's, its type
  // that of a row. All modules share one map of types, so of two declarations with the same name
  // the later one counts.
  const lists = [...types].filter(([name]) => name.endsWith('Tables')).flatMap(([, type]) => membersOf(type));
  return lists.flatMap(({ name: table, type }) =>
    Object.entries(tables.get(table) ?? {}).flatMap(([row, value]) =>
      leavesOf(type, value, types).map(leaf => ({ ...leaf, table, row })),
    ),
  );
}

/** Ids in tables that name nothing. */
export function referenceFaults(references: readonly Reference[], tables: Tables): string[] {
  const faults = references.flatMap(({ table, row, ...leaf }) =>
    lost(leaf, tables).map(name => `${table}.json, row ${row}: there is no ${name}`),
  );
  // A row that names the same lost id in two columns gives the same sentence twice, so repeats are
  // dropped.
  return [...new Set(faults)];
}

function lost({ form, of, value }: Leaf, tables: Tables): string[] {
  // Row keys are strings, so the id 7 is looked up as "7". In a table that does not exist, every
  // id is missing.
  const missing = (table: string, id: unknown) =>
    Object.hasOwn(tables.get(table) ?? {}, String(id)) ? [] : [`${table} ${id}`];
  switch (form) {
    case 'ViewNumber':
      return Number(value) in TaskViewNum ? [] : missing('view', value);
    case 'RewardName':
      return missing('reward', rowOf(value));
    case 'Rewards':
    case 'Price':
      return thingsIn(value, tables).flatMap(({ type, id }) => missing(type, id));
    default:
      // Only numbers are looked up; an id written as text passes.
      return typeof value === 'number' ? missing(of!, value) : [];
  }
}

/** The row of `reward` in "reward:7". */
export const rowOf = (name: unknown) => Number(String(name).split(':').at(-1));

/** The things of a reward or a price. Currencies are also known by their names. */
export function thingsIn(rewards: unknown, tables: Tables): { type: string; id: string }[] {
  const things = (typeof rewards === 'string' ? JSON.parse(rewards || '[]') : rewards) as Thing[];
  const currencies = Object.entries(tables.get('currency') ?? {});
  return things.flatMap(({ type, value, id }) => {
    // `id` goes before `value`, and what follows a colon is cut off: "7:3" means row 7.
    const [thing] = String(id ?? value).split(':');
    if (type === 'item') return { type, id: thing };
    if (type === 'times' || type === 'count') return [];
    // With a currency row "2" named `gold`, the thing `gold` becomes "2". An unknown name stays as
    // it is, so that the lookup reports it.
    return { type, id: currencies.find(([, { name }]) => name === thing)?.[0] ?? thing };
  });
}
