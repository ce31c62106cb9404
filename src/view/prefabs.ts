import type { Prefab } from '../engine';

/** Every prefab as a chunk of its own, by the name of its file, which is the name of its script. */
const modules = import.meta.glob<{ default: Prefab }>('./*/*.prefab.tsx');

const byName = new Map(
  Object.entries(modules).map(([path, load]) => [path.slice(path.lastIndexOf('/') + 1, -'.prefab.tsx'.length), load]),
);

export const prefabNames = [...byName.keys()];

export const hasPrefab = (name: string): boolean => byName.has(name);

/** Those that are there: even a chunk that has been loaded costs time to ask for. */
const found = new Map<string, Prefab>();

export async function findPrefab(name: string): Promise<Prefab> {
  const known = found.get(name);
  if (known) return known;
  const load = byName.get(name);
  if (!load) throw new Error(`no prefab of the name "${name}"`);
  const prefab = (await load()).default;
  found.set(name, prefab);
  return prefab;
}
