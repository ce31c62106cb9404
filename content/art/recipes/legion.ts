import { figure, type Hero } from '../figure';
import { heroOf } from '../heroes';
import { inside, view } from '../kit';
import { kit } from './folder';
import { type Layer, picture } from './recruitment';

/** Somebody in a picture: a scale below 0 looks to the left. */
type Person = [name: string, x: number, y: number, scale: number];

/** A piece of land with people on it. */
function inhabited(layers: Layer[], people: Person[], height: number, traits: Partial<Hero> = {}): string {
  const figures = people.map(([name, x, y, scale]) => {
    const drawn = figure({ ...heroOf(name)!, ...traits });
    return `<g transform="translate(${x} ${y}) scale(${scale} ${Math.abs(scale)})">${drawn}</g>`;
  });
  return view(`<svg>${inside(picture(layers, 688, height))}${figures.join('')}</svg>`, [0, 0, 688, height]);
}

/** The fort of a legion with its sentries. */
const fort = () =>
  inhabited(
    [
      ['bg-sky', 0, -226],
      ['bg-peaks-far', 0, -50],
      ['bg-peaks-near', 0, 0],
      ['bg-ground-top', 0, 150],
      ['city-watchtower', 372, 182, 0.5],
      ['city-camp', 656, 182, 0.42],
      ['city-pass', 516, 186, 0.78],
      ['city-camp', 318, 192, 0.44],
    ],
    [
      ['tiejia', 448, 192, 0.15],
      ['tiejia', 584, 192, -0.15],
    ],
    244,
  );

/** Three who look for others to join them. */
const camp = () =>
  inhabited(
    [
      ['bg-sky', 0, -240],
      ['bg-peaks-far', 0, -90],
      ['bg-peaks-near', 0, -56],
      ['bg-ground-top', 0, 90],
      ['city-camp', 110, 150, 0.6],
      ['city-camp', 610, 150, 0.6],
      ['empty-drum', 462, 92, 0.44],
    ],
    [
      ['guanyu', 244, 172, 0.28],
      ['zhangfei', 448, 172, -0.28],
      ['liubei', 346, 178, 0.29],
    ],
    188,
  );

/** Who guards the treasures, and where. */
const guards: [land: Layer[], guard: Person][] = [
  [
    [
      ['bg-bamboo-far', 0, -440],
      ['bg-bamboo-grove', 0, 0],
      ['bg-bamboo-ground-top', 0, 200],
    ],
    ['tiger', 144, 252, 0.46],
  ],
  [
    [
      ['bg-sky', 0, -180],
      ['bg-peaks-far', 0, -40],
      ['bg-peaks-near', 0, 20],
      ['bg-grove', 0, 30],
      ['bg-ground-top', 0, 180],
    ],
    ['bandit', 146, 252, 0.46],
  ],
  [
    [
      ['bg-camp-far', 0, -440],
      ['bg-camp-grove', 0, 0],
      ['bg-camp-ground-top', 0, 200],
    ],
    ['ghost-general', 146, 252, 0.42],
  ],
];

export const legionScenes = {
  'legion-fort': fort,
  'legion-camp': camp,
  ...Object.fromEntries(guards.map(([land, guard], i) => [`guard-${i + 1}`, () => inhabited(land, [guard], 282)])),
  ...Object.fromEntries([1, 2, 3].map(way => [`donate-${way}`, kit(`donate-${way}`)])),
};
