/** The records of several files in one. Two files that have the same key are a mistake: nothing starts then. */
export function collect<T>(files: Record<string, Record<string, T>>): Record<string, T> {
  const owners = new Map<string, string>();
  const all: Record<string, T> = {};
  for (const [file, records] of Object.entries(files)) {
    for (const [key, record] of Object.entries(records)) {
      if (owners.has(key)) throw new Error(`"${key}" stands in ${owners.get(key)} and in ${file}`);
      owners.set(key, file);
      all[key] = record;
    }
  }
  return all;
}
