import { digits } from '../../content/art/digits';
import { atlasOf, dyed } from '../../content/art/dyed';
import { icon, type Material } from '../../content/art/icon';
import icons from '../../content/art/icons.json';
import { inside, kitFolders, piece } from '../../content/art/kit';
import { outcomes } from '../../content/art/outcomes';
import { itemIcon } from '../../content/art/recipes/item_icon';
import items from '../../content/tables/common/item.json';

/** SVG texts by the names of the pieces. */
type Drawings = Record<string, string>;

/** Where numbers are shown, by their looks; fights show all others. */
const DIGITS: Record<string, string> = { hud: 'main', rate: 'draws' };

/** What each atlas holds: a folder of the kit, the glyphs listed for it, and what is drawn by code. */
export function atlasPieces(): Map<string, Drawings> {
  const atlases = new Map<string, Drawings>();
  const add = (atlas: string, drawings: Drawings) => atlases.set(atlas, { ...atlases.get(atlas), ...drawings });
  for (const [folder, names] of Object.entries(kitFolders())) {
    for (const name of names) {
      add(folder, { [name]: piece(name) });
      for (const [look, svg] of Object.entries(dyed(name))) add(atlasOf(look) ?? folder, { [look]: svg });
    }
  }
  for (const [atlas, glyphs] of Object.entries(icons)) add(atlas, glyphIcons(glyphs));
  for (const [name, svg] of Object.entries(digits())) add(DIGITS[name.split('-')[0]] ?? 'fight', { [name]: svg });
  add('fight', outcomes());
  add('dialogs', { peaks: fadingPeaks() });
  for (const [kind, drawings] of itemIcons()) add(`items-${kind}`, drawings);
  return atlases;
}

function glyphIcons(glyphs: Record<string, string[]>): Drawings {
  const list = Object.entries(glyphs).map(([name, [glyph, material]]) => {
    const svg = icon(glyph, material as Material);
    if (!svg) throw new Error(`icons.json: no glyph "${glyph}" for "${name}"`);
    return [`icon-${name}`, svg];
  });
  return Object.fromEntries(list);
}

/** By the kind of the first item that has them; named as their addresses below art/. */
function itemIcons(): Map<string, Drawings> {
  const kinds = new Map<string, Drawings>();
  const known = new Set<string>();
  const rows: Record<string, { icon?: string; type?: string }> = items;
  for (const [id, { icon: name = id, type = 'other' }] of Object.entries(rows)) {
    const svg = !known.has(name) && itemIcon(name);
    if (!svg) continue;
    known.add(name);
    const kind = type.toLowerCase();
    kinds.set(kind, { ...kinds.get(kind), [`itemicon/${name}`]: svg });
  }
  return kinds;
}

/** Far hills for the lower end of a page on silk. */
function fadingPeaks(): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="560" height="168" viewBox="20 130 560 168">
<linearGradient id="fade" x2="0" y2="1"><stop offset="0" stop-color="#000"/><stop offset=".7" stop-color="#fff"/></linearGradient>
<mask id="fading"><rect x="20" y="130" width="560" height="168" fill="url(#fade)"/></mask>
<g mask="url(#fading)" opacity=".42">${inside(piece('bg-peaks-far'))}</g></svg>`;
}
