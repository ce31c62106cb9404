import glyphs from '../buttonicons.json';
import { icon, type Material } from '../icon';
import inAtlas from '../icons.json';
import { piece } from '../kit';

const SIZE = 64;

/** Those of the bottom bar are drawn by hand. */
const DRAWN = new Set(['city', 'dungeon', 'hero', 'legion', 'welfare']);

const all: Record<string, string[]> = Object.assign({}, glyphs, ...Object.values(inAtlas));

export function buttonIcon(name: string): string | undefined {
  if (DRAWN.has(name)) return piece(`ico-${name}`);
  if (!Object.hasOwn(all, name)) return undefined;
  const [glyph, material] = all[name];
  return icon(glyph, material as Material, SIZE);
}
