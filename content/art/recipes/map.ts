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

/** Battlefields of their own, and their layers in the same order. */
const LANDS = ['river', 'pass', 'bamboo', 'camp', 'wall'];
const PARTS: Record<string, string> = { 1: 'far', 2: 'ground-top', 3: 'grove', 4: 'ground-mid', 5: 'ground-bot' };

/** The ground of the main city, from left to right. */
export const CITY = ['1', '2', '3', '4'];

/** A battlefield's folder is named after its season, after its land, or after both: "river-night". */
export function ground(folder: string, layer: string): string | undefined {
  if (folder === 'city' && CITY.includes(layer)) return piece(`city-ground-${layer}`);
  const [first, rest = 'spring'] = folder.split('-');
  const land = LANDS.includes(first) ? first : undefined;
  const season = land ? rest : folder;
  if (!Object.hasOwn(SEASONS, season) || !Object.hasOwn(LAYERS, layer)) return undefined;
  return repaint(land ? piece(`bg-${land}-${PARTS[layer]}`) : LAYERS[layer](), season as SeasonName);
}
