import { readFileSync } from 'node:fs';
import type { Tables } from '../content/tables/rows';

const tables = new Map<string, unknown>();

/** A table of the content: its rows by id. */
export function table<Name extends keyof Tables>(name: Name): Record<string, Tables[Name]> {
  if (!tables.has(name)) tables.set(name, JSON.parse(readFileSync(`content/tables/${name}.json`, 'utf8')));
  return tables.get(name) as Record<string, Tables[Name]>;
}
