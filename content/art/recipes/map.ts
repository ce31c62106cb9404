import { inside, piece } from '../kit';
import { repaint, SEASONS, type SeasonName } from '../landscape';

const HORIZON = 700;

/** Mountains and trees up to the horizon, as one picture; upper edges from the top of the screen. */
const FAR: [piece: string, top: number][] = [
  ['bg-sky', 0],
  ['bg-peaks-far', 130],
  ['bg-peaks-near', 210],
  ['bg-grove', 300],
];

function far(): string {
  const layers = FAR.map(([name, top]) => `<g transform="translate(0 ${top})">${inside(piece(name))}</g>`);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="720" height="${HORIZON}">${layers.join('')}</svg>`;
}

/** The layers of a battlefield, from back to front. */
const LAYERS: Record<string, () => string> = {
  1: far,
  2: () => piece('bg-ground-top'),
  4: () => piece('bg-ground-mid'),
  5: () => piece('bg-ground-bot'),
};

/** A battlefield's folder is named after its season. */
export function battlefield(folder: string, layer: string): string | undefined {
  if (!Object.hasOwn(SEASONS, folder) || !Object.hasOwn(LAYERS, layer)) return undefined;
  return repaint(LAYERS[layer](), folder as SeasonName);
}
