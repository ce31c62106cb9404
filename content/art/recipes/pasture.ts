import { repaint, type SeasonName } from '../landscape';
import { picture } from '../picture';

/** Where mounts graze, and in the evening divine weapons glow: the ground begins at the horizon. */
const pasture =
  (season: SeasonName, width: number, height: number, horizon: number, above = 0) =>
  () =>
    repaint(
      picture(
        [
          ['bg-heaven', -18, above + horizon - 699],
          ['bg-sky', -18, above + horizon - 380],
          ['bg-peaks-far', -18, above + horizon - 306],
          ['bg-peaks-near', -18, above + horizon - 222],
          ['bg-ground-mid', -18, above + horizon],
        ],
        width,
        height + above,
      ),
      season,
    );

/** The same place on pages of all sizes. */
const CUTS: Record<string, [width: number, height: number, horizon: number, above?: number]> = {
  '': [684, 464, 320, 240],
  '-low': [684, 348, 234, 310],
  '-small': [528, 258, 188],
};

export const pastures = Object.fromEntries(
  Object.entries(CUTS).flatMap(([cut, size]) => [
    [`pasture${cut}`, pasture('spring', ...size)],
    [`armoury${cut}`, pasture('dusk', ...size)],
  ]),
);
