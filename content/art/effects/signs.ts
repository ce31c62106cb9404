import {
  at,
  burst,
  disc,
  fade,
  fire,
  flame,
  flat,
  gleam,
  glow,
  gold,
  type Hue,
  INK,
  line,
  polar,
  shine,
  slivers,
  violet,
} from './shapes';

/** A sword with its point up; it turns about its hilt's end. */
const SWORD =
  flat('M-7-24V-92L0-106L7-92V-24Z', '#c9e0ea', INK, 4) +
  flat('M0-24V-106L7-92V-24Z', '#f6fdff') +
  flat('M-18-26H18V-18H-18Z', '#e8b850', INK, 4) +
  flat('M-5-18H5V2H-5Z', '#a3241f', INK, 4) +
  flat(disc(6, 0, 5), '#e8b850', INK, 4);

function swords(angle: number, apart: number): string {
  return at(-34 - apart, 40, SWORD, 1, angle) + at(34 + apart, 40, SWORD, 1, -angle);
}

/** Two swords meet, again and again. */
function clash(): string[] {
  return [
    swords(8, 10),
    swords(0, 14),
    swords(30, 2) + shine(0, -18, 30, fire),
    at(0, -18, flat(burst(64, 27), fire.light, fire.rim, 4)) + swords(40, 0) + at(0, -18, flat(gleam(34), fire.core)),
    at(0, -18, flat(slivers(40, 74, 12), fire.light, fire.rim, 3)) + swords(36, 0),
    at(0, -18, flat(slivers(62, 76, 6), fire.light, fire.rim, 2)) + swords(32, 2),
    swords(26, 4),
    swords(18, 7),
  ];
}

/** The swords beckon the player back to the battle. */
export const lure = () => clash().map(frame => at(0, 0, frame, 0.72));

/** A city under attack: swords over flames. */
export function siege(): string[] {
  return clash().map((frame, i) => {
    const tongues = [-52, -20, 16, 50].map((x, k) => {
      const beat = ((i + k * 3) / 8) * 2 * Math.PI;
      return [x, 58 + 16 * Math.sin(beat), 10 * Math.cos(beat)];
    });
    const layer = (part: number) =>
      tongues.map(([x, height, lean]) => flame(x, 56, 46 * part, height * part, lean * part)).join('');
    return glow(layer, fire) + at(0, -10, frame);
  });
}

/** Half the side of what shines. */
const HALF = 52;

/** Light runs round a square picture, with gleams on its way. */
function shining(hue: Hue): string[] {
  const FRAMES = 8;
  const side = 2 * HALF;
  const place = (way: number): [number, number] => {
    const along = (((way % 1) + 1) % 1) * 4;
    const part = (along % 1) * side - HALF;
    return (
      [
        [part, -HALF],
        [HALF, part],
        [-part, HALF],
        [-HALF, -part],
      ] as const
    )[Math.floor(along)] as [number, number];
  };
  /** The way that a light has come, up to `head`. */
  const trail = (head: number, length: number) => {
    const points = Array.from({ length: 25 }, (_, i) => place(head - length * (1 - i / 24)));
    return `M${points.map(point => point.map(Math.round).join(' ')).join('L')}`;
  };
  const light = (head: number) => {
    const [thin, thick] = [trail(head, 0.24), trail(head, 0.11)];
    const rim = line(thin, hue.rim, 7) + line(thick, hue.rim, 11);
    return rim + line(thin, hue.light, 2.5) + line(thick, hue.light, 6) + shine(...place(head), 19, hue);
  };
  return Array.from({ length: FRAMES }, (_, frame) => light(frame / FRAMES / 2) + light(frame / FRAMES / 2 + 0.5));
}

export const shineGold = () => shining(gold);
export const shineViolet = () => shining(violet);

/** A finger taps: it comes down, a ring spreads, it lifts. The finger's end is 30 left of and above the middle. */
export function tap(): string[] {
  const TIP = -30;
  const hand = (lift: number, scale = 1) =>
    at(
      TIP + lift,
      TIP + lift,
      flat(
        'M-2 4C-8-6 4-16 12-8L36 18C40 8 50 10 52 18C58 10 68 14 69 23C76 18 84 24 84 32C86 50 84 62 74 74L56 90L30 70C20 64 8 56 4 48C2 40 12 36 18 40L26 44Z',
        '#ffe0bd',
        INK,
        4.5,
      ) +
        line('M36 18L44 28M52 19L58 29M69 24L73 32', INK, 3.5) +
        flat('M50 92L80 66L94 80L64 108Z', '#c9362c', INK, 4.5) +
        line('M58 92L80 73', '#ffd56a', 4),
      scale,
    );
  const wave = (radius: number, width: number) =>
    at(
      TIP,
      TIP,
      `<circle r="${radius}" fill="none" stroke="${gold.rim}" stroke-width="${width + 5}"/><circle r="${radius}" fill="none" stroke="${gold.core}" stroke-width="${width}"/>`,
    );
  return [
    hand(16),
    hand(8),
    wave(14, 8) + hand(0, 0.95),
    wave(28, 7) + hand(0, 0.95),
    wave(40, 5) + hand(6),
    wave(50, 2) + hand(14),
  ];
}

/** A drawn card announces itself. */
export function sparkle(): string[] {
  const small = (distance: number, radius: number, turn: number) =>
    [0, 1, 2, 3, 4]
      .map(i => {
        const [x, y] = polar(distance, turn + i * 72);
        return shine(x, y, radius * (i % 2 ? 0.7 : 1), gold);
      })
      .join('');
  return [
    shine(0, 0, 18, gold),
    shine(0, 0, 46, gold),
    flat(slivers(20, 76, 16, 8), gold.light, gold.rim, 3) + shine(0, 0, 70, gold),
    small(40, 20, 0) + shine(0, 0, 50, gold),
    small(58, 22, 14) + shine(0, 0, 26, gold),
    small(70, 16, 26),
    small(78, 9, 34),
  ];
}

/** Dots of the sides of a die, in its own square from -1 to 1. */
const DOTS: Record<number, [number, number][]> = {
  1: [[0, 0]],
  2: [
    [-0.5, -0.5],
    [0.5, 0.5],
  ],
  3: [
    [-0.55, -0.55],
    [0, 0],
    [0.55, 0.55],
  ],
  4: [
    [-0.5, -0.5],
    [0.5, -0.5],
    [-0.5, 0.5],
    [0.5, 0.5],
  ],
  5: [
    [-0.55, -0.55],
    [0.55, -0.55],
    [0, 0],
    [-0.55, 0.55],
    [0.55, 0.55],
  ],
  6: [
    [-0.5, -0.6],
    [0.5, -0.6],
    [-0.5, 0],
    [0.5, 0],
    [-0.5, 0.6],
    [0.5, 0.6],
  ],
};

/** A die with three sides to see. */
function die(top: number, left: number, right: number): string {
  const side = (value: number, matrix: number[], fill: string) => {
    const dots = DOTS[value].map(([x, y]) => disc(value === 1 ? 11 : 6.5, x * 24, y * 24)).join('');
    const square = 'M-40-40H40V40H-40Z';
    return `<g transform="matrix(${matrix.join(' ')})">${flat(square, fill)}${flat(dots, value === 1 || value === 4 ? '#c9362c' : INK)}</g>`;
  };
  return (
    flat('M0-72L44-46V0L0 26L-44 0V-46Z', '#fffaec', INK, 5) +
    side(top, [0.55, 0.325, -0.55, 0.325, 0, -46], '#fffaec') +
    side(left, [0.55, 0.325, 0, 0.575, -22, -10], '#efdcb4') +
    side(right, [0.55, -0.325, 0, 0.575, 22, -10], '#d9bd88')
  );
}

/** The die is thrown, hops, and comes to rest before the result is told. */
export function dice(): string[] {
  const shadow = (width: number) => `<ellipse cy="62" rx="${width}" ry="${width * 0.3}" fill="${INK}" opacity=".28"/>`;
  const thrown = (x: number, y: number, turn: number, sides: [number, number, number]) =>
    at(x, 0, shadow(44 - Math.max(0, -y) * 0.16)) + at(x, y + 22, die(...sides), 1, turn);
  const dust = (size: number) =>
    fade(
      0.9,
      flat(
        disc(size, -62, 58) + disc(size * 0.7, -78, 60) + disc(size, 62, 58) + disc(size * 0.7, 78, 60),
        '#fbf1d8',
        '#8a6242',
        2.5,
      ),
    );
  return [
    thrown(-50, -110, -70, [2, 3, 1]),
    thrown(-34, -46, -20, [3, 6, 2]),
    dust(9) + thrown(-20, 4, 30, [6, 5, 3]),
    thrown(-8, -58, 100, [5, 4, 6]),
    thrown(0, -76, 170, [4, 1, 5]),
    thrown(4, -30, 230, [1, 2, 4]),
    dust(7) + thrown(4, 2, 300, [2, 6, 1]),
    // the view puts the number that was thrown in its place
    thrown(2, -18, 340, [6, 3, 2]) + shine(2, 4, 54, gold),
    at(0, 4, flat(burst(96, 42), gold.light, gold.rim, 4) + flat(burst(70, 34), gold.core)),
    at(0, 4, flat(slivers(56, 104, 14), gold.light, gold.rim, 3)),
  ];
}
