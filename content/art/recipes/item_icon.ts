import { heroes, portrait } from '../heroes';
import { icon, type Material } from '../icon';
import glyphs from '../itemicons.json';
import { piece } from '../kit';
import { NO_GROUND } from './folder';

const SIZE = 80;

/** The currencies that stand on every screen are drawn by hand. */
const DRAWN: Record<string, string> = {
  ingot: 'ico-ingot',
  'copper-coin': 'ico-coin',
  merit: 'ico-merit',
  'red-packet': 'ico-red-packet',
};

/** The icon of an item. A hero's is his portrait, without a ground: the cell's quality colour shows behind it. */
export function itemIcon(name: string): string | undefined {
  if (Object.hasOwn(heroes, name)) return portrait(heroes[name], SIZE, SIZE, NO_GROUND);
  if (Object.hasOwn(DRAWN, name)) return piece(DRAWN[name]);
  if (!Object.hasOwn(glyphs, name)) return undefined;
  const [glyph, material] = (glyphs as Record<string, string[]>)[name];
  return icon(glyph, material as Material, SIZE);
}
