import { picture } from './recruitment';

/** Mountains and clouds, in front of which a hero can stand. */
const mountains = () =>
  picture(
    [
      ['bg-sky', -30, -130],
      ['bg-peaks-far', -60, -10],
      ['bg-peaks-near', -10, 10],
      ['bg-cloud', 120, 130, 1.2],
      ['bg-cloud', 420, 40, 1],
    ],
    664,
    180,
  );

/** A wooden ox brings provisions to the camp. */
const provisions = () =>
  picture(
    [
      ['bg-sky', -30, -120],
      ['bg-peaks-far', -40, 20],
      ['bg-peaks-near', -10, 60],
      ['bg-camp-ground-top', -10, 196],
      ['city-camp', 130, 196, 0.95],
      ['machine-wooden-ox', 520, 168, 0.9],
    ],
    664,
    290,
  );

export const welfareScenes = { mountains, provisions };
