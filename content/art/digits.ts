import outlines from './digits.json';
import { boundsOf, PIXELS_PER_UNIT } from './render';

interface Look {
  weight: keyof typeof outlines;
  fontSize: number;
  fill: string;
  /** Visible width. */
  rim: number;
  rimColor: string;
  /** How far each unit upwards leans to the right. */
  slant: number;
  /** When it has no others. */
  characters?: string;
}

const INK = '#192041';
const EM = 1000;
/** What lies above and below the baseline, in parts of the em. Chinese units are drawn as high as the digits. */
const ABOVE = 780;
const BELOW = 40;

/** Looks of numbers over scenes; the first part of their frames' names. */
const LOOKS: Record<string, Look> = {
  hud: { weight: '700', fontSize: 24, fill: '#fff3d0', rim: 2, rimColor: INK, slant: 0 },
  damage: { weight: '900', fontSize: 34, fill: '#fff', rim: 3, rimColor: INK, slant: 0.18 },
  critical: { weight: '900', fontSize: 46, fill: '#ffd23c', rim: 4.5, rimColor: '#8e1d1d', slant: 0.18 },
  heal: { weight: '900', fontSize: 34, fill: '#7dff6a', rim: 3, rimColor: INK, slant: 0.18 },
  rate: {
    weight: '900',
    fontSize: 104,
    fill: '#ffd23c',
    rim: 6,
    rimColor: '#5c1418',
    slant: 0,
    characters: '0123456789',
  },
};

/** What the name of a frame ends with, where it is not the character itself. */
const SUFFIXES: Record<string, string> = { '/': 'xg', ':': 'm', '.': 'd', '-': 'g', 千: 'q', 万: 'w', 亿: 'y' };

/** The SVG text of each character in each look, by the name of its frame. */
export function digits(): Record<string, string> {
  return Object.fromEntries(
    Object.entries(LOOKS).flatMap(([name, look]) =>
      Object.entries(outlines[look.weight])
        .filter(([character]) => look.characters?.includes(character) ?? true)
        .map(([character, path]) => [`${name}-${SUFFIXES[character] ?? character}`, draw(path, look)]),
    ),
  );
}

function draw(path: string, { fontSize, fill, rim, rimColor, slant }: Look): string {
  const scale = fontSize / EM;
  const { x, y, width, height } = boundsOf(svg(EM, EM, `<path d="${path}"/>`));
  const shrink = Math.min(1, (ABOVE + BELOW) / height);
  const sink = shrink < 1 ? BELOW - (y + height) * shrink : 0;
  const lean = slant * (ABOVE + BELOW);
  const place = [shrink, 0, -slant * shrink, shrink, -x * shrink + slant * BELOW, ABOVE + sink];
  const [w, h] = [width * shrink + lean, ABOVE + BELOW].map(size => wholePixels(size * scale + 2 * rim));
  return svg(
    w,
    h,
    `<g transform="translate(${rim} ${rim}) scale(${scale}) matrix(${place})">
<path d="${path}" fill="${fill}" stroke="${rimColor}" stroke-width="${(2 * rim) / scale / shrink}" stroke-linejoin="round" paint-order="stroke"/></g>`,
  );
}

const wholePixels = (units: number) => Math.ceil(units * PIXELS_PER_UNIT) / PIXELS_PER_UNIT;

function svg(width: number, height: number, content: string): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${content}</svg>`;
}
