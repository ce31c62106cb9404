import { at, cloud, disc, FEET, fade, fire, flat, gold, INK, line, polar, ring, steel } from './shapes';

/** Where arrows strike, one after the other. */
const MARKS: readonly (readonly [x: number, y: number])[] = [
  [-6, -26],
  [-62, FEET - 4],
  [50, FEET + 4],
  [30, -58],
  [-34, 16],
  [78, 20],
  [-84, -10],
];
/** They come from the upper left, so many units a frame. */
const FALL = { angle: 62, way: 150 };

const arrow = (feathers: string) =>
  line('M-92 0H-8', INK, 13) +
  line('M-92 0H-8', '#f0d9a0', 5) +
  flat('M-16-12L18 0L-16 12L-8 0Z', steel.core, INK, 4) +
  flat('M-110-13H-84L-72 0L-84 13H-110L-98 0Z', feathers, INK, 4);

/** What is to be seen of a volley after so many frames. `strike` is drawn where an arrow has come down. */
function volley(frame: number, feathers: string, strike: (age: number) => string): string {
  return MARKS.map(([x, y], i) => {
    const left = i * 0.5 + 1 - frame;
    if (left > 1) return '';
    const [dx, dy] = polar(Math.max(0, left) * FALL.way, FALL.angle);
    return at(x, y, left > 0 ? '' : strike(-left)) + at(x - dx, y - dy, arrow(feathers), 0.9, FALL.angle);
  }).join('');
}

const LAST = 7;

function frames(feathers: string, strike: (age: number) => string): string[] {
  const flying = Array.from({ length: LAST }, (_, frame) => volley(frame, feathers, strike));
  return [
    ...flying,
    fade(
      0.5,
      volley(LAST, feathers, () => ''),
    ),
  ];
}

/** Arrows come down like rain. */
export function arrowRain(): string[] {
  const strike = (age: number) =>
    age < 2 ? ring(16 + age * 14, 9 - age * 3, gold.rim, 0.5) + ring(16 + age * 14, 4 - age, gold.core, 0.5) : '';
  return frames('#3a86c8', strike);
}

/** Red arrows, and a plum blossom opens where each of them strikes. */
export function blossoms(): string[] {
  const [PETAL, RIM] = ['#ff7f9a', '#8e1d3d'];
  const flower = (size: number) => {
    const petals = [0, 72, 144, 216, 288].map((angle): [number, number, number] => {
      const [x, y] = polar(size, angle - 90);
      return [x, y, size * 0.72];
    });
    return flat(cloud(petals), PETAL, RIM, 4) + flat(disc(size * 0.5), gold.light, fire.rim, 2);
  };
  return frames('#e2422c', age => at(0, -age * 7, flower(Math.min(19, 10 + age * 6)), 1, age * 24));
}
