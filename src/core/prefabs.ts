import type { Prefab } from '../engine';
import { pauseAfter } from '../lib/pause';

type Load = () => Promise<{ default: Prefab }>;

const ENDING = '.prefab.tsx';
/** Attempts to load a view's chunk. Together they last some seconds. */
const TRIES = 8;
const loads = new Map<string, Load>();
/** Those that are there: even a chunk that has been loaded costs time to ask for. */
const found = new Map<string, Prefab>();
/** Those on their way. Whoever asks meanwhile is served in turn, which a browser does not see to. */
const underway = new Map<string, Promise<Prefab>>();

/** Makes prefabs known by the names of their files, which are the names of their scripts. */
export function addPrefabs(modules: Record<string, Load>): void {
  for (const [path, load] of Object.entries(modules)) {
    loads.set(path.slice(path.lastIndexOf('/') + 1, -ENDING.length), load);
  }
}

/** Those that come with the page itself. */
export function keepPrefabs(prefabs: readonly { name: string }[]): void {
  for (const prefab of prefabs) found.set(prefab.name, prefab as Prefab);
}

export const prefabNames = (): string[] => [...loads.keys()];

export const hasPrefab = (name: string): boolean => loads.has(name);

export async function findPrefab(name: string): Promise<Prefab> {
  const known = found.get(name);
  if (known) return known;
  const load = loads.get(name);
  if (!load) throw new Error(`no prefab of the name "${name}"`);
  const coming = underway.get(name) ?? fetch(load).finally(() => underway.delete(name));
  underway.set(name, coming);
  const prefab = await coming;
  found.set(name, prefab);
  return prefab;
}

/** A moment without a network must not cost a view. */
async function fetch(load: Load): Promise<Prefab> {
  for (let failures = 1; failures < TRIES; failures++) {
    try {
      return await withPieces(load);
    } catch {
      await pauseAfter(failures);
    }
  }
  return withPieces(load);
}

/** Whatever is not on the first page may show any piece of the UI. */
async function withPieces(load: Load): Promise<Prefab> {
  const [{ default: prefab }, { openKit }] = await Promise.all([load(), import('./pictures/kit')]);
  openKit();
  return prefab;
}
