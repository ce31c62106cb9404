import { readFileSync } from 'node:fs';
import { tableFiles } from '../../content/tables/files';
import type { Tables } from '../../content/tables/rows';

const files = tableFiles();
const tables = new Map<string, unknown>();

/** A table of the content: its rows by id, none as long as nobody has written it. */
export function table<Name extends keyof Tables>(name: Name): Record<string, Tables[Name]> {
  const file = files.get(name);
  if (!tables.has(name)) tables.set(name, file ? JSON.parse(readFileSync(file, 'utf8')) : {});
  return tables.get(name) as Record<string, Tables[Name]>;
}

/** The values in a row of `configvalue`; none without one. */
export const setting = (row: number): string[] => table('configvalue')[row]?.content.split('|') ?? [];

/** The same where all of them are numbers. */
export const numbersIn = (row: number): number[] => setting(row).map(Number);
