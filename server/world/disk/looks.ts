/** Names of the parts that somebody looks at right now. */
let parts: Set<string> | undefined;

/**
 * Looks at roles and other records without changing them: nothing has to be copied, however many they are. The parts of
 * roles that it takes are named in `found`.
 */
export function reading<Found>(look: () => Found, found = parts ?? new Set<string>()): Found {
  const before = parts;
  parts = found;
  try {
    return look();
  } finally {
    parts = before;
  }
}

export const isReading = (): boolean => !!parts;

export function lookAt(part: string): void {
  parts?.add(part);
}

const news = new WeakMap<object, Set<string>>();

/** Names of the pieces of a record that have changed since whoever keeps what follows from them emptied this. */
export function newsOf(record: object): Set<string> {
  const names = news.get(record) ?? new Set();
  news.set(record, names);
  return names;
}

/** A piece has changed, or consists of new objects. */
export function tellChange(record: object, piece: string): void {
  news.get(record)?.add(piece);
}
