import type { SeasonName } from '../landscape';
import { type Layer, picture } from '../picture';
import bargains from './bargains.json';
import draws from './draws.json';
import feasts from './feasts.json';
import festivals from './festivals.json';
import heroes from './heroes.json';
import legion from './legion.json';
import moments from './moments.json';
import places from './places.json';
import tournament from './tournament.json';
import war from './war.json';
import welfare from './welfare.json';

interface Scene {
  size: [width: number, height: number];
  /** What it goes on with above that, for high windows. */
  above?: number;
  /** Of the land; what stands on it keeps its colours. */
  season?: SeasonName;
  layers: Layer[];
}

const all: object = {
  ...bargains,
  ...draws,
  ...feasts,
  ...festivals,
  ...heroes,
  ...legion,
  ...moments,
  ...places,
  ...tournament,
  ...war,
  ...welfare,
};
const scenes = all as Record<string, Scene>;

export const sceneNames = Object.keys(scenes);

export const layersOf = (name: string): Layer[] => scenes[name].layers;

const LAND = /^bg-/;

/** A scene by its name in one of the lists beside this file. */
export function composed(name: string): string | undefined {
  if (!Object.hasOwn(scenes, name)) return undefined;
  const { size, above = 0, season, layers } = scenes[name];
  const inSeason = (layer: Layer): Layer => {
    const [what, x, y, scale, own = LAND.test(what) ? season : undefined] = layer;
    return [what, x, y + above, scale, own];
  };
  return picture(layers.map(inSeason), size[0], size[1] + above);
}
