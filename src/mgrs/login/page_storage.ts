/** What this device remembers before a role is known. Storage may be forbidden: then it remembers nothing. */
function attempt<T>(use: (storage: Storage) => T): T | null {
  try {
    return use(localStorage);
  } catch {
    return null;
  }
}

export function recall<T>(key: string): T | null {
  return attempt(storage => JSON.parse(storage.getItem(key) ?? 'null'));
}

export function remember(key: string, value: unknown): void {
  attempt(storage => storage.setItem(key, JSON.stringify(value)));
}

export function forget(key: string): void {
  attempt(storage => storage.removeItem(key));
}
