import type { Tables } from '../../content/tables/rows';
import { Config } from './config';

type Index = Map<string, unknown>;

/** By table, then by the names of the columns. */
const indexes = new WeakMap<object, Map<string, Index>>();

const keyOf = (values: readonly unknown[]) => values.join('|');

/**
 * The first row whose columns have these values. Long tables are looked through once only; a number equals its decimal
 * text.
 */
export function rowWith<Name extends keyof Tables>(
  name: Name,
  values: { [Column in keyof Tables[Name]]?: unknown },
): Tables[Name] | undefined {
  const rows = Config(name);
  if (!rows) return undefined;
  const columns = Object.keys(values) as (keyof Tables[Name])[];
  const made = indexes.get(rows) ?? new Map<string, Index>();
  indexes.set(rows, made);
  let index = made.get(keyOf(columns));
  if (!index) {
    const entries = Object.values(rows).map(row => [keyOf(columns.map(column => row[column])), row] as const);
    // of rows that are alike the first one stays
    index = new Map(entries.reverse());
    made.set(keyOf(columns), index);
  }
  return index.get(keyOf(Object.values(values))) as Tables[Name] | undefined;
}
