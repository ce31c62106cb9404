import {
  at,
  burst,
  crescent,
  disc,
  fade,
  fire,
  flat,
  gash,
  gleam,
  glow,
  gold,
  INK,
  jade,
  line,
  polar,
  polygon,
  slivers,
  steel,
} from './shapes';

// What a blow leaves where it strikes, by what struck. A heavier one shows larger.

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
