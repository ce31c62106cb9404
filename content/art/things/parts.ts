import { type Dyes, dye } from '../dye';
import { inside, piece } from '../kit';

type Name = string | false | undefined;

/** Parts one upon the other, in the colours of a recipe. */
export const stack = (names: Name[], colours?: Dyes): string =>
  names.map(name => (name ? dye(inside(piece(name)), colours) : '')).join('');

export const turn = (angle: number, svg: string, x = 0, y = 0): string =>
  `<g transform="rotate(${angle} ${x} ${y})">${svg}</g>`;

export const at = (x: number, y: number, scale: number, svg: string): string =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${svg}</g>`;
