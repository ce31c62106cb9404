import type { Prefab } from '../engine';

/** Every prefab as a chunk of its own, by the name of its file, which is the name of its script. */
const modules = import.meta.glob<{ default: Prefab }>('./*/*.prefab.tsx');

const byName = new Map(
  Object.entries(modules).map(([path, load]) => [path.slice(path.lastIndexOf('/') + 1, -'.prefab.tsx'.length), load]),
);

export const prefabNames = [...byName.keys()];

export const hasPrefab = (name: string): boolean => byName.has(name);

export async function findPrefab(name: string): Promise<Prefab> {
  const load = byName.get(name);
  if (!load) throw new Error(`no prefab of the name "${name}"`);
  return (await load()).default;
}
