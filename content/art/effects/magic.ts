import {
  at,
  burst,
  cloud,
  disc,
  FEET,
  fade,
  fire,
  flame,
  flat,
  gleam,
  glow,
  gold,
  ice,
  jade,
  line,
  lying,
  polar,
  polygon,
  ring,
  shine,
  slivers,
  violet,
} from './shapes';

/** Of the eight trigrams from the top: whether a line is broken, the inner one first. */
const TRIGRAMS = ['000', '100', '010', '110', '111', '011', '101', '001'];

/** The eight trigrams turn around the feet, and a wind goes round the one who calls it. */
export function cast(): string[] {
  const octagon = polygon(Array.from({ length: 8 }, (_, i) => polar(118, i * 45 + 22.5)));
  const bars = TRIGRAMS.map((lines, i) => {
    const d = [...lines].map((broken, k) => {
      const y = -62 - k * 14;
      return broken === '1' ? `M-22 ${y}H-7M7 ${y}H22` : `M-22 ${y}H22`;
    });
    return at(0, 0, line(d.join(''), jade.core, 7), 1, i * 45);
  });
  const circle = (size: number, turn: number) =>
    lying(
      fade(0.55, flat(octagon, jade.rim)) +
        line(octagon, jade.rim, 20) +
        line(octagon, jade.light, 9) +
        bars.join('') +
        line(disc(42), jade.light, 6),
      size,
      turn,
    );
  /** A ribbon of air that climbs. */
  const wind = (y: number, radius: number, turn: number, width: number) => {
    const points = Array.from({ length: 9 }, (_, i) => polar(radius * (1 - i * 0.03), turn + i * 22, 0.34));
    const d = `M${points.map(([x, up], i) => `${Math.round(x)} ${Math.round(up + y - i * 3)}`).join('L')}`;
    return line(d, jade.rim, width + 7) + line(d, jade.core, width);
  };
  return [
    at(0, FEET, ring(44, 12, jade.rim) + ring(44, 5, jade.core)),
    circle(0.7, 0),
    circle(1, 11) + wind(30, 84, 10, 7),
    circle(1, 22) + wind(26, 84, 60, 8) + wind(-16, 74, 200, 7),
    circle(1, 33) + wind(8, 80, 110, 8) + wind(-46, 66, 260, 7) + shine(0, -70, 34, jade),
    circle(1, 44) + wind(-24, 72, 170, 6) + wind(-76, 54, 320, 5) + shine(0, -96, 20, jade),
    at(0, FEET, ring(112, 8, jade.rim) + ring(112, 3, jade.core)) + wind(-66, 58, 230, 4),
    at(0, FEET, ring(118, 3, jade.light)),
  ];
}

/** Tongues of fire, the tall ones behind. */
function blaze(tongues: readonly (readonly [x: number, width: number, height: number, lean: number])[]): string {
  const layer = (part: number) =>
    tongues.map(([x, width, height, lean]) => flame(x, FEET, width * part, height * part ** 1.3, lean * part)).join('');
  return glow(layer, fire, 5);
}

/** Fire breaks out under the enemy. */
export function burnDown(): string[] {
  const smoke = (heaps: [number, number, number][], colour = '#6b5a68') => flat(cloud(heaps), colour, '#3c2a44', 3);
  const sparks = (points: [number, number, number][]) => flat(cloud(points), fire.light, fire.rim, 2.5);
  return [
    at(0, FEET, ring(40, 14, fire.rim) + ring(40, 7, fire.light)) + blaze([[0, 30, 26, 0]]),
    blaze([
      [-34, 50, 84, -8],
      [34, 50, 78, 10],
      [0, 64, 124, 4],
    ]),
    sparks([
      [-74, -60, 6],
      [66, -96, 7],
    ]) +
      blaze([
        [-52, 62, 128, -20],
        [50, 64, 140, 18],
        [0, 88, 206, -8],
      ]),
    sparks([
      [-80, -98, 6],
      [76, -130, 6],
      [20, -176, 7],
    ]) +
      blaze([
        [-58, 60, 154, 14],
        [56, 62, 132, -14],
        [2, 92, 190, 20],
      ]),
    sparks([
      [-70, -130, 5],
      [64, -150, 5],
    ]) +
      blaze([
        [-56, 56, 108, -14],
        [54, 56, 124, 18],
        [0, 80, 150, -16],
      ]),
    smoke([
      [-30, -92, 17],
      [-8, -108, 23],
      [20, -96, 16],
    ]) +
      blaze([
        [-50, 44, 66, 10],
        [46, 46, 72, -10],
        [0, 60, 92, 12],
      ]),
    smoke([
      [-34, -116, 15],
      [-4, -136, 21],
      [24, -122, 14],
      [40, -60, 10],
    ]) +
      blaze([
        [-40, 32, 34, 4],
        [34, 34, 40, -4],
      ]),
    fade(
      0.7,
      smoke([
        [-30, -138, 10],
        [2, -160, 14],
        [30, -140, 8],
      ]),
    ),
  ];
}

/** A bolt comes down and breaks at the feet. */
export function lightning(): string[] {
  const TOP = -250;
  const bolt = (bends: number[], width: number): string => {
    const points = bends.map((x, i): [number, number] => [x, TOP + ((FEET - TOP) * i) / (bends.length - 1)]);
    const wide = (i: number) => (width / 2) * (1 - (0.75 * i) / (bends.length - 1));
    const side = (sign: number) =>
      points.map(([x, y], i): [number, number] => [x + sign * wide(i), y + sign * wide(i) * 0.7]);
    return polygon([...side(-1), ...side(1).reverse()]);
  };
  const strike = (bends: number[], width: number) =>
    flat(bolt(bends, width), violet.deep, violet.rim, 6) +
    flat(bolt(bends, width * 0.8), gold.light) +
    flat(bolt(bends, width * 0.4), gold.core);
  const splash = (radius: number, turn: number) =>
    lying(flat(slivers(14, radius * 1.4, 34, 11, turn), gold.light, violet.rim, 6)) +
    at(0, FEET - 6, flat(gleam(radius * 0.4), gold.core, gold.light, 4));
  const forked = (x: number, y: number, scale: number) =>
    at(x, y, flat('M0 0L26 18L14 24L44 52L6 34L18 26Z', gold.light, violet.rim, 4), scale);
  return [
    flat(bolt([18, -10, 14, -16, 4, -8], 9), violet.light, violet.rim, 3),
    strike([34, -22, 30, -26, 22, 0], 44) + forked(24, -120, 1) + splash(84, 0),
    strike([-20, 24, -26, 28, -14, 0], 52) + forked(-24, -170, -1) + splash(104, 20),
    strike([10, -16, 22, -20, 10, 0], 24) + splash(92, 8),
    lying(flat(slivers(70, 150, 18, 11, 8), gold.light, violet.rim, 5)),
    at(-44, 6, flat(gleam(20), gold.core, violet.rim, 3)) + at(52, 30, flat(gleam(16), gold.core, violet.rim, 3)),
  ];
}

/** Ice grows out of the ground, gleams and bursts. */
export function frost(): string[] {
  /** A crystal with a light and a dark side. */
  const crystal = (x: number, height: number, width: number, lean: number) => {
    const [tip, shoulder] = [
      [x + lean, FEET - height],
      [x + lean * 0.74, FEET - height * 0.76],
    ];
    const w = width / 2;
    const whole = polygon([
      [x - w * 0.7, FEET + 4],
      [shoulder[0] - w, shoulder[1]],
      [tip[0], tip[1]],
      [shoulder[0] + w, shoulder[1] + 8],
      [x + w * 0.7, FEET + 4],
    ]);
    const lit = polygon([
      [x - w * 0.7, FEET + 4],
      [shoulder[0] - w, shoulder[1]],
      [tip[0], tip[1]],
      [shoulder[0] - w * 0.1, shoulder[1] + 10],
      [x - w * 0.1, FEET + 4],
    ]);
    return flat(whole, ice.deep, ice.rim, 4) + flat(lit, ice.light);
  };
  const growth = (size: number) =>
    [
      [-62, 96, 34, -26],
      [62, 104, 36, 26],
      [-30, 150, 42, -14],
      [34, 138, 40, 14],
      [0, 186, 50, 0],
      [-46, 56, 28, -20],
      [48, 60, 28, 18],
    ]
      .map(([x, height, width, lean]) =>
        crystal(x * (0.5 + size / 2), height * size, width * (0.4 + size * 0.6), lean * size),
      )
      .join('');
  const shards = (distance: number, size: number) =>
    Array.from({ length: 9 }, (_, i) => {
      const [x, y] = polar(distance * (i % 2 ? 1 : 0.72), i * 40 + 10, 0.9);
      return at(x, y - 30, flat('M0-20L9 0L0 14L-9 0Z', ice.light, ice.rim, 4), size, i * 77);
    }).join('');
  const floor = (radius: number) => at(0, FEET, ring(radius, 12, ice.rim) + ring(radius, 6, ice.core));
  return [
    floor(48) + shine(0, 30, 24, ice),
    floor(84) + growth(0.42),
    growth(0.9),
    growth(1.04) + shine(-22, -92, 34, ice),
    growth(1) + shine(30, -60, 26, ice),
    shards(84, 1.5) + at(0, -30, flat(burst(84, 34, 9), ice.light, ice.rim, 4) + flat(burst(56, 26, 9), ice.core)),
    shards(106, 1.1),
    shards(128, 0.6),
  ];
}
