import { readdirSync } from 'node:fs';
import { basename } from 'node:path';

/** Rows by id, or as a list that is numbered from 1. */
type Rows = object[] | Record<string, object>;

const MAKERS = new URL('.', import.meta.url);
const TABLES = 'content/tables';

/** The text of every table that is made by rule, by its file: one for each export of the files in the folders here. */
export async function madeTables(): Promise<Map<string, string>> {
  const tables = new Map<string, string>();
  for (const folder of readdirSync(MAKERS, { withFileTypes: true })) {
    if (!folder.isDirectory()) continue;
    for (const file of readdirSync(new URL(folder.name, MAKERS))) {
      const made: Record<string, Rows> = await import(`./${folder.name}/${basename(file, '.ts')}.ts`);
      for (const [name, rows] of Object.entries(made)) tables.set(`${TABLES}/${folder.name}/${name}.json`, text(rows));
    }
  }
  return tables;
}

function text(rows: Rows): string {
  const entries = Array.isArray(rows) ? rows.map((row, index) => [index + 1, row]) : Object.entries(rows);
  return `{\n${entries.map(([id, row]) => `  "${id}": ${spaced(row)}`).join(',\n')}\n}\n`;
}

/** JSON as people write it on one line. */
function spaced(value: unknown): string {
  if (Array.isArray(value)) return `[${value.map(spaced).join(', ')}]`;
  if (typeof value !== 'object' || !value) return JSON.stringify(value);
  const members = Object.entries(value).filter(([, member]) => member !== undefined);
  return `{ ${members.map(([name, member]) => `${JSON.stringify(name)}: ${spaced(member)}`).join(', ')} }`;
}
