import type { Tables } from '../../content/tables/rows';

type Table<N extends keyof Tables> = Record<string, Tables[N]>;

/** Where tables are read from, one JSON text each. */
interface TableSource {
  text(member: string): string | null;
}

/** Parsed tables by name; absent before any archive was asked for. */
let tables: Map<string, unknown> | undefined;
let source: TableSource | null = null;

/**
 * A table of the game's configuration: its rows by id, or null when it is not there (yet).
 * Everybody gets the same object: change no row.
 */
export function Config<N extends keyof Tables>(name: N): Table<N> | null {
  if (!tables) return null;
  if (!tables.has(name)) {
    const text = source?.text(`${name}.json`);
    if (!text) console.log(`表不存在==>>${name}`);
    const table = text ? JSON.parse(text) : null;
    if (table?.null) delete table.null;
    tables.set(name, table);
  }
  return tables.get(name) as Table<N> | null;
}

/** From now on a missing table is worth a word: somebody has asked for an archive. */
export function expectTables(): void {
  tables ??= new Map();
}

/** Reads all tables from another archive. */
export function useTables(archive: TableSource): void {
  source = archive;
  tables = new Map();
}
