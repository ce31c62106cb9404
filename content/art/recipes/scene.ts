import { repaint, SEASONS, type SeasonName, stacked } from '../landscape';
import { pictures } from './folder';

/** A part of the landscape, as the background of a podium. */
const meadow = (season: SeasonName) => () =>
  repaint(
    stacked(
      [
        ['bg-sky', -150],
        ['bg-peaks-far', 10],
        ['bg-peaks-near', 80],
        ['bg-ground-top', 300],
      ],
      430,
    ),
    season,
  );

const seasons = Object.keys(SEASONS) as SeasonName[];

/** Backgrounds of scenes in a frame. */
export const scene = pictures(Object.fromEntries(seasons.map(season => [`meadow-${season}`, meadow(season)])));
