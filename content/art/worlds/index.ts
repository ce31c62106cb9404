import patrol from './patrol.json';
import war from './war.json';
import { drawWorld, mapFileOf, type World } from './world';

/** Large maps by their names, as they lie below map/ on the content server. */
const worlds = { patrol, war } as unknown as Record<string, World>;

/** Of the coarse picture that shows the whole map until its pictures are there. */
const COARSE = 0.1;

const worldOf = (name: string) => (Object.hasOwn(worlds, name) ? worlds[name] : undefined);

export function mapFile(name: string) {
  const world = worldOf(name);
  return world && mapFileOf(world);
}

const picturesIn = ({ size, picture: side }: World) => (size[0] / side) * (size[1] / side);

/** The paths of all their pictures. */
export const mapPictures = Object.entries(worlds).flatMap(([name, world]) =>
  Array.from({ length: picturesIn(world) }, (_, number) => `map/${name}/${number}`),
);

/** One of the pictures of a map by its number, or "small" for the whole of it. */
export function mapPicture(name: string, picture: string): string | undefined {
  const world = worldOf(name);
  if (!world) return undefined;
  if (picture === 'small') return drawWorld(world, undefined, COARSE);
  const { size, picture: side } = world;
  const columns = size[0] / side;
  const number = Number(picture);
  if (!/^\d+$/.test(picture) || number >= picturesIn(world)) return undefined;
  return drawWorld(world, [(number % columns) * side, Math.floor(number / columns) * side, side, side]);
}
