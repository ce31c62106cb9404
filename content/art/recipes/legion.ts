import { type Layer, picture } from '../picture';

const WIDTH = 688;

/** The fort of a legion with its sentries. */
const fort = () =>
  picture(
    [
      ['bg-sky', 0, -226],
      ['bg-peaks-far', 0, -50],
      ['bg-peaks-near', 0, 0],
      ['bg-ground-top', 0, 150],
      ['city-watchtower', 372, 182, 0.5],
      ['city-camp', 656, 182, 0.42],
      ['city-pass', 516, 186, 0.78],
      ['city-camp', 318, 192, 0.44],
      ['@tiejia', 448, 192, 0.15],
      ['@tiejia', 584, 192, -0.15],
    ],
    WIDTH,
    244,
  );

/** Three who look for others to join them. */
const camp = () =>
  picture(
    [
      ['bg-sky', 0, -240],
      ['bg-peaks-far', 0, -90],
      ['bg-peaks-near', 0, -56],
      ['bg-ground-top', 0, 90],
      ['city-camp', 110, 150, 0.6],
      ['city-camp', 610, 150, 0.6],
      ['empty-drum', 462, 92, 0.44],
      ['@guanyu', 244, 172, 0.28],
      ['@zhangfei', 448, 172, -0.28],
      ['@liubei', 346, 178, 0.29],
    ],
    WIDTH,
    188,
  );

/** Who guards the treasures, and where. */
const guards: Layer[][] = [
  [
    ['bg-bamboo-far', 0, -440],
    ['bg-bamboo-grove', 0, 0],
    ['bg-bamboo-ground-top', 0, 200],
    ['@tiger', 144, 252, 0.46],
  ],
  [
    ['bg-sky', 0, -180],
    ['bg-peaks-far', 0, -40],
    ['bg-peaks-near', 0, 20],
    ['bg-grove', 0, 30],
    ['bg-ground-top', 0, 180],
    ['@bandit', 146, 252, 0.46],
  ],
  [
    ['bg-camp-far', 0, -440],
    ['bg-camp-grove', 0, 0],
    ['bg-camp-ground-top', 0, 200],
    ['@ghost-general', 146, 252, 0.42],
  ],
];

export const legionScenes = {
  'legion-fort': fort,
  'legion-camp': camp,
  ...Object.fromEntries(guards.map((guard, i) => [`guard-${i + 1}`, () => picture(guard, WIDTH, 282)])),
};
