import type { Tables } from '../../content/tables/rows';
import { table } from './tables';

/** Finds the rows of a table by some of their columns, as quickly as by their ids. */
export function rowsBy<Name extends keyof Tables, Column extends keyof Tables[Name]>(name: Name, ...columns: Column[]) {
  const keyOf = (row: Tables[Name]) => columns.map(column => row[column]).join();
  const rows = new Map(Object.values(table(name)).map(row => [keyOf(row), row]));
  return (...values: number[]): Tables[Name] | undefined => rows.get(values.join());
}
