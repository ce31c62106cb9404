import { dye, figure, type Hero, part } from './figure';
import list from './heroes.json';
import { view } from './kit';
import players from './players.json';
import { type Clip, posesOf } from './poses';
import { boundsOf } from './render';

/** The recipes of all heroes by name, with the player's own for each job and sex. */
export const heroes = { ...list, ...players } as Record<string, Hero>;

/** The rows of a frame sheet. */
const ROWS: Clip[][] = [['idle', 'hit'], ['walk'], ['attack'], ['die']];
const COLUMNS = 4;
/** A frame in the space of the parts, where the feet stand at (0, 0). */
const FRAME = { left: -400, top: -560, width: 870, height: 696 };
/** Makes a frame 290 x 232 units with the feet at (133, 187). */
const SHEET_SCALE = 1 / 3;

/** All frames of a hero on one sheet, four to a row: idle 2 and hit 1; walk 4; attack 4; die 2. */
export function sheet(hero: Hero): string {
  const { left, top, width, height } = FRAME;
  const used = new Set<string>();
  const draw = (name: string) => {
    used.add(name);
    return `<use href="#${name}"/>`;
  };
  const cells = ROWS.flatMap((clips, row) =>
    clips
      .flatMap(clip => posesOf(clip, hero.weapon).map((_, frame) => figure(hero, clip, frame, { draw })))
      .map((svg, column) => {
        const place = `x="${column * width}" y="${row * height}" width="${width}" height="${height}"`;
        return `<svg ${place} viewBox="${left} ${top} ${width} ${height}">${svg}</svg>`;
      }),
  );
  const defs = [...used].map(name => `<g id="${name}">${dye(part(name), hero.dye)}</g>`);
  const [w, h] = [width * COLUMNS, height * ROWS.length];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${w * SHEET_SCALE}" height="${h * SHEET_SCALE}" viewBox="0 0 ${w} ${h}">
<defs>${defs.join('')}</defs>
${cells.join('\n')}
</svg>`;
}

/** Head and shoulders, filling `width` x `height`, without weapon and flags. */
export function portrait(hero: Hero, width = 92, height = 98, [light, dark] = ['#ffe0a0', '#cf6a12']): string {
  const bare = { ...hero, weapon: undefined, off: undefined, flags: false };
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="-130 -486 268 286" preserveAspectRatio="xMidYMid slice">
<defs><radialGradient id="lit" cy=".4" r=".7"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></radialGradient></defs>
<path d="M-400-700H400V200H-400Z" fill="url(#lit)"/>${figure(bare, 'idle', 0, { shadow: false })}</svg>`;
}

/** Room below the feet of a standing hero, for the shadow and the end of a bow. */
export const BELOW_FEET = 64;

/**
 * A hero with weapon in a tight box. The feet stand in the middle of its width,
 * `BELOW_FEET` x `scale` above its lower edge.
 */
export function standing(hero: Hero, scale = 0.7): string {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg">${figure(hero)}</svg>`;
  const { x, y, width } = boundsOf(svg);
  const side = Math.ceil(Math.max(-x, x + width));
  const top = Math.floor(y);
  return view(svg, [-side, top, side * 2, BELOW_FEET - top], scale);
}
