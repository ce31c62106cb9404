/** The message's fields take the place of the slice's; lists and records are replaced whole. */
export function merge<S extends object, M extends object>(slice: S, message: M): S & M {
  return { ...slice, ...message };
}

/** Makes a reducer that keeps the whole message in one field of the slice. */
export function keepIn(field: string) {
  return (slice: object, message: object) => ({ ...slice, [field]: message });
}
