import { createRequire } from 'node:module';

/** Two tones, light from above, for single-colour icons. */
const MATERIALS = {
  gold: ['#fff6d6', '#e9ac42'],
  steel: ['#f2fbff', '#9dbccd'],
  jade: ['#d2ffe6', '#34a07e'],
  cinnabar: ['#ffd0b0', '#e2422c'],
  silk: ['#e4d0ff', '#9a5ae0'],
  wood: ['#ffe0b0', '#a8703a'],
  azure: ['#c9f5ff', '#3d9ad0'],
  stone: ['#eee8e0', '#958a80'],
};
export type Material = keyof typeof MATERIALS;

interface GlyphSet {
  icons: Record<string, { body: string }>;
}
let glyphs: GlyphSet['icons'] | undefined;

/** The path data of a game-icons glyph, drawn in 512 x 512. */
function glyphPath(name: string): string | undefined {
  // required, not imported: the set is some megabytes, too much for the compiler to type
  glyphs ??= (createRequire(import.meta.url)('@iconify-json/game-icons/icons.json') as GlyphSet).icons;
  return Object.hasOwn(glyphs, name) ? glyphs[name].body.match(/ d="([^"]+)"/)?.[1] : undefined;
}

/** A game-icons glyph in the house treatment, thick ink rim and two-tone fill; nothing when the set has no such glyph. */
export function icon(glyph: string, material: Material = 'gold', size = 64): string | undefined {
  const path = glyphPath(glyph);
  if (!path) return undefined;
  const [light, dark] = MATERIALS[material];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="-18 -18 548 548">
<defs><linearGradient id="tone" x2="0" y2="1"><stop offset=".1" stop-color="${light}"/><stop offset=".9" stop-color="${dark}"/></linearGradient></defs>
<path d="${path}" fill="#192041" stroke="#192041" stroke-width="34" stroke-linejoin="round"/><path d="${path}" fill="url(#tone)"/></svg>`;
}
