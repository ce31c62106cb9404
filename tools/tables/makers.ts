import { readdirSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { tableFiles } from '../../content/tables/files';
import { withWays } from './ways';

/** Rows by id, or as a list that is numbered from 1. */
type Rows = object[] | Record<string, object>;

const MAKERS = new URL('.', import.meta.url);
const TABLES = 'content/tables';

/**
 * The text of every table that is made by rule, by its file: one for each export of the files in the folders here, and
 * the items with the ways to them.
 */
export async function madeTables(): Promise<Map<string, string>> {
  const tables = new Map<string, string>();
  for (const folder of readdirSync(MAKERS, { withFileTypes: true })) {
    if (!folder.isDirectory()) continue;
    for (const file of readdirSync(new URL(folder.name, MAKERS))) {
      const made: Record<string, Rows> = await import(`./${folder.name}/${basename(file, '.ts')}.ts`);
      for (const [name, rows] of Object.entries(made)) {
        const file = `${TABLES}/${folder.name}/${name}.json`;
        const written = tableFiles().get(name) ?? file;
        tables.set(
          written,
          text(written === file ? rows : joined(tables.get(written) ?? readFileSync(written, 'utf8'), rows)),
        );
      }
    }
  }
  const all = [...tableFiles()].map(([name, file]) => {
    return [name, JSON.parse(tables.get(file) ?? readFileSync(file, 'utf8'))] as const;
  });
  return tables.set(tableFiles().get('item')!, text(withWays(new Map(all))));
}

/** Tables that are made by rule, and do not stand as their makers make them. */
export async function madeFaults(): Promise<string[]> {
  const changed = [...(await madeTables())].filter(([file, made]) => readFileSync(file, 'utf8') !== made);
  return changed.map(([file]) => `${file}: it is made by a rule of tools/tables; change that, then run npm run tables`);
}

/** In a table of another folder, made rows take the place of all between the first and the last of them. */
function joined(table: string, made: Rows): Rows {
  const ids = Object.keys(made).map(Number);
  const [first, last] = [Math.min(...ids), Math.max(...ids)];
  const others = Object.entries<object>(JSON.parse(table)).filter(([id]) => Number(id) < first || Number(id) > last);
  return { ...Object.fromEntries(others), ...made };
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
