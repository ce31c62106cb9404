import {
  at,
  burst,
  cloud,
  crescent,
  disc,
  FEET,
  fade,
  fire,
  flame,
  flat,
  gleam,
  glow,
  gold,
  INK,
  jade,
  line,
  polar,
  polygon,
  ring,
  slivers,
  steel,
} from './shapes';

// What a blow leaves where it strikes, by what struck. A heavier one shows larger.

/** A long gash, pointed at both ends. */
const gash = (length: number, width: number) =>
  polygon([
    [-length, 0],
    [-length * 0.2, -width / 2],
    [length, 0],
    [length * 0.1, width / 2],
  ]);

/** Drops of light that fly off to both sides of a cut. */
const sparks = (way: number, size: number) =>
  [-158, -128, -60, -24, 18, 44, 128, 152]
    .map((angle, i) => {
      const [x, y] = polar(way * (i % 2 ? 0.72 : 1), angle);
      return at(x, y, flat(gash(size * (i % 2 ? 0.8 : 1.2), size * 0.5), gold.light, fire.rim, 2.5), 1, angle);
    })
    .join('');

/** A blade has gone through. */
export function cut(): string[] {
  const mark = (length: number, width: number) =>
    glow(part => gash(length * (0.7 + part * 0.3), width * part), steel, 4);
  const tilted = (svg: string) => at(0, 0, svg, 1, 42);
  return [
    tilted(mark(74, 12)) + flat(gleam(34), steel.core, steel.rim, 3),
    tilted(mark(118, 40)) + flat(gleam(52), gold.core, fire.rim, 3),
    tilted(mark(124, 26)) + sparks(58, 17),
    tilted(mark(112, 12)) + sparks(84, 14),
    sparks(102, 9),
    sparks(112, 4),
  ];
}

/** A point has gone in: a star along the way of the spear, and a ring of air. */
export function pierce(): string[] {
  const star = (length: number, height: number) => {
    const d = (part: number) =>
      polygon([
        [-length * part, 0],
        [-height * 0.2 * part, -height * 0.2 * part],
        [0, -height * part],
        [height * 0.2 * part, -height * 0.2 * part],
        [length * part, 0],
        [height * 0.2 * part, height * 0.2 * part],
        [0, height * part],
        [-height * 0.2 * part, height * 0.2 * part],
      ]);
    return glow(d, gold, 4);
  };
  const air = (radius: number, width: number) =>
    `<g transform="scale(.42 1)">${line(disc(radius), gold.rim, width + 8)}${line(disc(radius), gold.core, width)}</g>`;
  return [
    star(60, 22),
    air(40, 10) + star(116, 64),
    air(62, 8) + star(126, 46),
    air(80, 5) + star(96, 24) + sparks(78, 12),
    air(92, 2) + sparks(98, 8),
    sparks(110, 4),
  ];
}

/** An arrow stays in whom it has struck, and trembles. */
export function pinned(): string[] {
  const arrow = (turn: number) =>
    at(
      12,
      -4,
      line('M-66 0H-6', INK, 13) +
        line('M-66 0H0', '#f0d9a0', 5) +
        flat('M-84-13H-58L-46 0L-58 13H-84L-72 0Z', '#e2422c', INK, 4),
      0.86,
      turn,
    );
  const flash = (radius: number, inner: number) =>
    flat(burst(radius, inner, 9, 12), gold.light, fire.rim, 4) +
    flat(burst(radius * 0.6, inner * 0.6, 9, 12), gold.core);
  return [
    flash(46, 18),
    flash(76, 28) + arrow(-2),
    flat(slivers(36, 90, 13, 9, 12), gold.light, fire.rim, 3) + arrow(9),
    flat(slivers(62, 94, 8, 9, 12), gold.light, fire.rim, 2) + arrow(-5),
    arrow(4),
    arrow(0),
    fade(0.5, arrow(0)),
  ];
}

/** Wind that a fan has called turns around its victim. */
export function gale(): string[] {
  const turn = (radius: number, from: number, width: number, height: number) =>
    at(
      0,
      height,
      glow(part => crescent(radius, from, from + 210, width * part, 0.42), jade, 4),
    );
  const leaf = (radius: number, angle: number) => {
    const [x, y] = polar(radius, angle, 0.6);
    return at(x, y, flat('M-13 0Q0-11 13 0Q0 9-13 0Z', jade.light, jade.rim, 3), 1, angle + 50);
  };
  const leaves = (radius: number, from: number) => [0, 95, 190, 275].map(angle => leaf(radius, from + angle)).join('');
  return [
    turn(44, -160, 16, 30),
    turn(66, -120, 26, 30) + turn(52, 40, 18, -4),
    turn(84, -60, 32, 32) + turn(68, 100, 26, -6) + turn(48, -20, 16, -42) + leaves(78, 20),
    turn(92, 10, 26, 32) + turn(80, 170, 26, -6) + turn(60, 60, 18, -44) + leaves(96, 60),
    turn(96, 80, 12, 30) + turn(86, 230, 14, -8) + turn(68, 130, 12, -46) + leaves(110, 100),
    turn(90, 290, 6, -10) + leaves(120, 136),
    fade(0.6, leaves(126, 160)),
  ];
}

// What a spell sends to whom it strikes. It flies to the right.

/** A gust that a fan has sent. */
export function gust(): string[] {
  const blade = (turn: number) =>
    at(
      6,
      0,
      glow(part => crescent(46, -74 + turn, 74, 34 * part), jade, 4),
    ) +
    [-22, 2, 24]
      .map((y, i) =>
        flat(gash(26 + (i % 2) * 12, 7), jade.light, jade.rim, 3).replace(
          '<path',
          `<path transform="translate(${-26 - (i % 2) * 14} ${y})"`,
        ),
      )
      .join('');
  return [blade(0), blade(8), blade(-6)];
}

/** A flame on its way, with its tail behind it. */
export function ember(): string[] {
  const ball = (lean: number, length: number) =>
    at(
      18,
      0,
      glow(part => flame(0, 22 * part, 54 * part, length * part, lean), fire, 4),
      1,
      -90,
    );
  return [ball(6, 110), ball(-8, 124), ball(3, 100)];
}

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
      const y = FEET - height * rise;
      return flat(gash(height * length * 0.5, width), gold.light, gold.rim, 3).replace(
        '<path',
        `<path transform="translate(${x} ${Math.round(y)}) rotate(90)"`,
      );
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
