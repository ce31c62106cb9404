import { readFile } from 'node:fs/promises';
import { tableFiles } from '../../content/tables/files';

/** Reads every table: its name and its JSON text. */
export async function readTables(): Promise<Map<string, string>> {
  const tables = new Map<string, string>();
  for (const [name, path] of tableFiles()) {
    const text = await readFile(path, 'utf8');
    checkTable(`${name}.json`, text);
    tables.set(name, text);
  }
  return tables;
}

/** Throws when the text is no JSON. Rows stand on lines of their own, so the one at fault can be named. */
export function checkTable(file: string, text: string): void {
  const error = syntaxError(text);
  if (!error) return;
  const rows = text.trim().split('\n').slice(1, -1);
  const bad = rows.findIndex((row, index) => {
    const comma = index < rows.length - 1;
    return row.endsWith(',') !== comma || syntaxError(`{${comma ? row.slice(0, -1) : row}}`);
  });
  throw new Error(`${file}${bad < 0 ? '' : `, row ${rows[bad].split('"')[1]}`}: ${error}`);
}

function syntaxError(text: string): string | undefined {
  try {
    JSON.parse(text);
    return undefined;
  } catch (error) {
    return (error as Error).message;
  }
}

/** A module that compiles only when all rows fit their types: a misspelt column is an error of tsc. */
export function tableCheck(tables: Map<string, string>): string {
  const checks = [...tables].map(([name, text]) => `export const ${name}: Rows<'${name}'> = ${text.trim()};\n`);
  return `// Made from content/tables by tools/content.ts; compiled by the check, never loaded.
import type { ViewNumber } from '../tables/forms';
import type { Tables } from '../tables/rows';

/** A row as it is written: numbers have no marks there. */
type Written<Value> = Value extends ViewNumber
  ? number
  : Value extends object
    ? { [Key in keyof Value]: Written<Value[Key]> }
    : Value;
type Rows<Name extends keyof Tables> = Record<string, Written<Tables[Name]>>;

${checks.join('\n')}`;
}
