/** Storage may be forbidden, as in private windows, or absent: then this device remembers nothing. */
function attempt<T>(use: (storage: Storage) => T): T | null {
  try {
    return use(localStorage);
  } catch {
    return null;
  }
}

/** What this device remembers under a name; null for nothing. */
export function recall<T>(name: string): T | null {
  return attempt(storage => JSON.parse(storage.getItem(name) ?? 'null'));
}

export function remember(name: string, value: unknown): void {
  attempt(storage => storage.setItem(name, JSON.stringify(value)));
}

export function forget(name: string): void {
  attempt(storage => storage.removeItem(name));
}
