import { drawing } from './dyed';
import { figure } from './figures/figure';
import { heroOf } from './figures/heroes';
import { inside, view } from './kit';
import { repaint, type SeasonName } from './landscape';
import { itemIcon } from './recipes/item_icon';
import { type Mount, mountFigure } from './things/mount';
import mounts from './things/mounts.json';

/**
 * Something in a picture, and where: a drawing, "@name" for somebody with his feet there, "^mount name" for somebody in
 * the saddle, "=name" for the icon of an item around that point. People with "unarmed" behind their name leave their
 * weapons at home. "#colour opacity from to" is a veil, which may fade away from left to right between two places; a
 * quotation mark writes words with a rim of some colour. A scale below 0 turns a layer round, a season repaints it.
 */
export type Layer = readonly [what: string, x: number, y: number, scale?: number, season?: SeasonName];

/** Of an item, 80 wide. */
const MIDDLE = -40;

const kinds: Record<string, (name: string, ...more: string[]) => string | undefined> = {
  '@': person,
  '^': (mount, rider) => mountFigure((mounts as Record<string, Mount>)[mount], rider ? heroOf(rider) : undefined),
  '#': veil,
  '"': title,
  '=': name => itemIcon(name)?.replace('<svg', `<svg x="${MIDDLE}" y="${MIDDLE}"`),
};

function person(name: string, arms?: string): string | undefined {
  const hero = heroOf(name);
  return hero && figure(arms === 'unarmed' ? { ...hero, weapon: undefined, off: undefined } : hero);
}

function veil(colour: string, opacity: string, from = '0', to = from): string {
  const stops = `<stop stop-color="#${colour}"/><stop offset="1" stop-color="#${colour}" stop-opacity="0"/>`;
  const fade = `<linearGradient id="veil" gradientUnits="userSpaceOnUse" x1="${from}" x2="${to}">${stops}</linearGradient>`;
  const fill = to === from ? `#${colour}` : 'url(#veil)';
  return `<defs>${fade}</defs><path d="M0 0H1000V1280H0Z" fill="${fill}" fill-opacity="${opacity}"/>`;
}

function title(words: string, rim: string): string {
  const text = `<text font-family="ZCOOL XiaoWei" font-size="54" letter-spacing="5">${words}</text>`;
  // the font has one weight, which a line of its own colour makes bolder
  return `<g stroke="${rim}" stroke-width="14" stroke-linejoin="round">${text}</g><g fill="#fff8e2" stroke="#fff8e2" stroke-width="2">${text}</g>`;
}

/** The markup of what a layer names; an empty text when nobody has drawn it. */
export function drawn(what: string): string {
  const kind = Object.hasOwn(kinds, what[0]) && kinds[what[0]];
  if (!kind) return inside(drawing(what));
  const [name, ...more] = what.slice(1).split(' ');
  return kind(name, ...more) ?? '';
}

/** A window on drawings that lie one over the other. */
export function picture(layers: readonly Layer[], width: number, height: number): string {
  const parts = layers.map(([what, x, y, scale = 1, season = 'spring'], at) => {
    const svg = withOwnIds(repaint(drawn(what), season), `l${at}-`);
    return `<g transform="translate(${x} ${y}) scale(${scale} ${Math.abs(scale)})">${svg}</g>`;
  });
  return view(`<svg>${parts.join('')}</svg>`, [0, 0, width, height]);
}

/** Drawings of different hands may give the same names to what they define. */
const withOwnIds = (svg: string, mark: string) => svg.replace(/( id="|url\(#|href="#)/g, `$1${mark}`);
