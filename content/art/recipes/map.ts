import { piece } from '../kit';
import { repaint, SEASONS, type SeasonName, stacked } from '../landscape';

/** Mountains up to the horizon. */
const far = () =>
  stacked(
    [
      ['bg-sky', 0],
      ['bg-peaks-far', 130],
      ['bg-peaks-near', 210],
    ],
    700,
  );

/** The layers of a battlefield, from back to front. */
const LAYERS: Record<string, () => string> = {
  1: far,
  2: () => piece('bg-ground-top'),
  3: () => piece('bg-grove'),
  4: () => piece('bg-ground-mid'),
  5: () => piece('bg-ground-bot'),
};

/** The ground of the main city, from left to right. */
const CITY = ['1', '2', '3', '4'];

/** A battlefield's folder is named after its season. */
export function ground(folder: string, layer: string): string | undefined {
  if (folder === 'city' && CITY.includes(layer)) return piece(`city-ground-${layer}`);
  if (!Object.hasOwn(SEASONS, folder) || !Object.hasOwn(LAYERS, layer)) return undefined;
  return repaint(LAYERS[layer](), folder as SeasonName);
}
