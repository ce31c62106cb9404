/** The message's fields take the place of the slice's; lists and records are replaced whole. */
export function merge<S extends object, M extends object>(slice: S, message: M): S & M {
  return { ...slice, ...message };
}

/**
 * Makes a reducer that merges a message which tells the whole state anew. Lists that may have run empty since the last
 * time are named: an empty list is not sent.
 */
export function mergeWhole(...lists: string[]) {
  const emptied = Object.fromEntries(lists.map(list => [list, undefined]));
  return (slice: object, message: object) => ({ ...slice, ...emptied, ...message });
}

/** Makes a reducer that keeps the whole message in one field of the slice. */
export function keepIn(field: string) {
  return (slice: object, message: object) => ({ ...slice, [field]: message });
}

/** Changes fields of the slice in its place: who holds it sees them. */
export function change<S extends object>(slice: S, fields: Partial<S>): S {
  return Object.assign(slice, fields);
}

/** Makes a reducer that copies these fields of the message into the slice. */
export function copy<F extends string>(...fields: F[]) {
  return (slice: object, message: { [field in F]?: unknown }) =>
    Object.assign(slice, Object.fromEntries(fields.map(field => [field, message[field]])));
}

/** The fields that hold something: no 0, and no empty text. */
export function filled<F extends object>(fields: F): Partial<F> {
  return Object.fromEntries(Object.entries(fields).filter(([, value]) => value)) as Partial<F>;
}

/** Keeps records in a slice that has them by their ids. */
export function keepById<T extends { id: number }>(slice: Record<number, T>, records: readonly T[] = []) {
  return change(slice, Object.fromEntries(records.map(record => [record.id, record])));
}
