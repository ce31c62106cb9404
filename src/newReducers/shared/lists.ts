import { dataOf, isAlike } from '../../helpers/data';

/** What a message does to a list with the records it brings. */
export const Opt = { ADD: 1, REPLACE: 2, REMOVE: 3 } as const;

type Field<T> = keyof T & string;

/** Puts a record in the place of the one with the same key, or behind all others. */
export function replaceOrAdd<T>(list: T[], record: T, key: Field<T>): void {
  const place = list.findIndex(old => isAlike(old[key], record[key]));
  if (place < 0) list.push(record);
  else list[place] = record;
}

/** Changes a list the way most messages mean it: nothing is added by a replacement that finds no old record. */
export function changeList<T>(list: T[], opt: number, record: T, key: Field<T>): void {
  if (opt === Opt.ADD) list.push(record);
  if (opt !== Opt.REPLACE && opt !== Opt.REMOVE) return;
  for (let place = list.length - 1; place >= 0; place--) {
    if (!isAlike(list[place][key], record[key])) continue;
    if (opt === Opt.REPLACE) list[place] = record;
    else list.splice(place, 1);
  }
}

/** Changes fields of the first record with the same key; false when there is none. */
export function changeRecord<T>(list: T[] | undefined, changes: Partial<T>, key: Field<T>): boolean {
  const record = dataOf(list, key, changes[key]);
  if (record) Object.assign(record, changes, { [key]: record[key] });
  return !!record;
}
