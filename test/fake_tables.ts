import { useTables } from '../src/tables/config';

/** The game's tables for a test: rows by id, by the name of the table. All others are missing. */
export function fakeTables(tables: Record<string, object>): void {
  useTables({ text: member => JSON.stringify(tables[member.replace('.json', '')]) ?? null });
}
