import { at, cloud, FEET, fade, flat, gash, gleam, gold, INK, polar, polygon, ring } from './shapes';

// What feet and falling bodies stir up.

const SAND = '#fbf1d8';
const SHADE = '#8a745c';

const puff = (heaps: readonly (readonly [number, number, number])[]) =>
  flat(cloud(heaps.map(([x, y, radius]) => [x, FEET + 4 - y, radius])), SAND, SHADE, 3);

/** Dust where somebody sets off, brakes or is pushed back: it drifts to the left. */
export function dust(): string[] {
  return [
    puff([
      [-6, 5, 8],
      [8, 3, 6],
    ]),
    puff([
      [-22, 9, 12],
      [-4, 7, 10],
      [12, 3, 6],
    ]),
    puff([
      [-40, 13, 12],
      [-20, 8, 9],
      [0, 5, 5],
    ]),
    puff([[-54, 18, 9]]) + puff([[-32, 8, 5]]),
    fade(0.7, puff([[-62, 22, 5]])),
  ];
}

/** The ground feels a heavy blow: a wave runs over it and pebbles jump. */
export function shock(): string[] {
  const wave = (radius: number, width: number) =>
    at(0, FEET + 2, ring(radius, width + 7, SHADE, 0.3) + ring(radius, width, SAND, 0.3));
  const pebbles = (way: number, size: number) =>
    [-164, -142, -118, -62, -38, -16]
      .map((angle, i) => {
        const [x, y] = polar(132 * way * (i % 2 ? 0.8 : 1), angle, 0.9);
        const stone = polygon([0, 70, 150, 215, 290].map(turn => polar(size * (i % 2 ? 0.8 : 1.1), turn + i * 33)));
        return at(x, FEET + y + 74 * way * way, flat(stone, '#d8b98a', INK, 3));
      })
      .join('');
  return [
    wave(36, 14),
    wave(74, 13) + pebbles(0.4, 9),
    wave(104, 9) + pebbles(0.7, 9),
    wave(126, 5) + pebbles(0.95, 8),
    wave(138, 2) + pebbles(1.12, 6),
    pebbles(1.22, 3),
  ];
}

/** Strength gathers around whoever begins a great deed. */
export function gather(): string[] {
  const BEAMS: readonly (readonly [x: number, height: number])[] = [
    [-62, 90],
    [-36, 150],
    [-8, 110],
    [22, 170],
    [50, 120],
    [70, 70],
  ];
  const beams = (rise: number, length: number, width: number) =>
    BEAMS.map(([x, height]) => {
      const beam = flat(gash(height * length * 0.5, width), gold.light, gold.rim, 3);
      return at(x, FEET - height * rise, beam, 1, 90);
    }).join('');
  const circle = (radius: number, width: number) =>
    at(0, FEET, ring(radius, width + 8, gold.rim) + ring(radius, width, gold.light));
  return [
    circle(112, 4) + beams(0.1, 0.3, 8),
    circle(92, 8) + beams(0.3, 0.5, 12),
    circle(70, 10) + beams(0.55, 0.6, 14),
    circle(52, 12) + beams(0.85, 0.5, 12) + flat(gleam(30, 0, -112), gold.core, gold.rim, 3),
    circle(40, 8) + beams(1.1, 0.3, 8) + flat(gleam(46, 0, -112), gold.core, gold.rim, 3),
    flat(gleam(20, 0, -112), gold.core, gold.rim, 3),
  ];
}
