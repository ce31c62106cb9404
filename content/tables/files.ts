import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';

const TABLES = 'content/tables';

/** Where each table lies, by its name. */
export function tableFiles(): Map<string, string> {
  const files = new Map<string, string>();
  for (const file of readdirSync(TABLES, { recursive: true, encoding: 'utf8' }).sort()) {
    if (!file.endsWith('.json')) continue;
    const name = basename(file, '.json');
    if (files.has(name)) throw new Error(`two tables of the name ${name}`);
    files.set(name, join(TABLES, file));
  }
  return files;
}
