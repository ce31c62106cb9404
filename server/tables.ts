import { existsSync, readFileSync } from 'node:fs';
import type { Tables } from '../content/tables/rows';

const tables = new Map<string, unknown>();

/** A table of the content: its rows by id, none as long as nobody has written it. */
export function table<Name extends keyof Tables>(name: Name): Record<string, Tables[Name]> {
  const path = `content/tables/${name}.json`;
  if (!tables.has(name)) tables.set(name, existsSync(path) ? JSON.parse(readFileSync(path, 'utf8')) : {});
  return tables.get(name) as Record<string, Tables[Name]>;
}
