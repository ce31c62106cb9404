import type { Hero } from '../figures/figure';
import { heroOf } from '../figures/heroes';
import { piece } from '../kit';

/** The pictures of one folder below art/: the SVG text for a name, nothing for a name it does not know. */
export type Folder = (name: string) => string | undefined;

/** Lets a portrait's frame show behind the head. */
export const NO_GROUND: [string, string] = ['transparent', 'transparent'];

/** A folder that lists its pictures. */
export function pictures(list: Record<string, () => string | undefined>): Folder {
  return name => (Object.hasOwn(list, name) ? list[name]() : undefined);
}

/** A folder with the same picture of every hero. */
export function ofHeroes(draw: (hero: Hero) => string): Folder {
  return name => {
    const hero = heroOf(name);
    return hero && draw(hero);
  };
}

/** A drawing of the kit. */
export function kit(name: string): () => string {
  return () => piece(name);
}
