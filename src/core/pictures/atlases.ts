import { type Atlas, addFrames, load } from '../../engine';

const atlases = new Map<string, Promise<Atlas>>();

/** Loads an atlas besides the one that the start needs, once; its frames are then known by name. */
export function openAtlas(name: string): Promise<Atlas> {
  const open = atlases.get(name);
  if (open) return open;
  const atlas = load(`${RES_SERVER}atlas/${name}.json`, 'atlas').then(loaded => {
    addFrames(loaded);
    return loaded;
  });
  atlas.catch(() => atlases.delete(name));
  atlases.set(name, atlas);
  return atlas;
}
