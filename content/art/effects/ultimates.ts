import {
  at,
  cloud,
  crescent,
  disc,
  FEET,
  fade,
  fire,
  flat,
  gleam,
  glow,
  gold,
  type Hue,
  INK,
  ice,
  jade,
  line,
  lying,
  polar,
  polygon,
  ring,
  shine,
  slivers,
  star,
  steel,
  violet,
} from './shapes';

/** A ring that runs outwards over the ground. */
const wave = (radius: number, width: number, hue: Hue) =>
  at(0, FEET, ring(radius, width + 7, hue.rim) + ring(radius, width, hue.light));

// ---- blades and spears

/** A blade as wide as the moon goes round twice. */
export function moon(): string[] {
  const sweep = (from: number, to: number, width: number, radius = 178) =>
    glow(part => crescent(radius, from, to, width * part, 0.86), jade, 5);
  const echo = (from: number, to: number, width: number) => fade(0.75, sweep(from, to, width, 128));
  return [
    shine(-60, -130, 44, jade),
    sweep(-170, -60, 52),
    echo(-190, -70, 30) + sweep(-160, 20, 96),
    echo(-150, 30, 46) + sweep(-120, 80, 104) + shine(52, 140, 40, jade),
    echo(-90, 80, 34) + sweep(-50, 96, 60) + shine(20, 150, 26, jade),
    echo(-10, 90, 14) + sweep(20, 100, 24),
    sweep(60, 104, 10),
  ];
}

const SPEARS: readonly (readonly [x: number, height: number, lean: number])[] = [
  [-30, 150, -7],
  [34, 160, 8],
  [-68, 116, -17],
  [72, 108, 18],
  [0, 196, 0],
];

/** Spears shoot out of the ground, as many as a whole troop has. */
export function spears(): string[] {
  const spear = (height: number) =>
    line(`M0 0V${-height + 40}`, INK, 15) +
    line(`M0 0V${-height + 40}`, '#c8763a', 7) +
    flat(`M-13 ${-height + 46}H13L8 ${-height + 66}L0 ${-height + 56}L-8 ${-height + 66}Z`, '#e2422c', INK, 3) +
    flat(`M0 ${-height - 12}L14 ${-height + 26}L0 ${-height + 44}L-14 ${-height + 26}Z`, steel.core, INK, 4) +
    flat(`M0 ${-height - 2}L6 ${-height + 24}L0 ${-height + 36}Z`, steel.deep);
  const troop = (part: number) =>
    SPEARS.map(([x, height, lean]) => (height * part > 50 ? at(x, FEET, spear(height * part), 1, lean) : '')).join('');
  return [
    wave(40, 12, gold),
    wave(66, 12, gold) + troop(0.55),
    wave(92, 9, gold) + troop(1.08) + shine(0, -166, 40, gold),
    wave(112, 5, gold) + troop(1),
    troop(1) + shine(-58, -96, 24, gold) + shine(62, -104, 22, gold),
    troop(0.8),
    fade(0.6, troop(0.5)),
  ];
}

/** Three claws tear downwards. */
export function claws(): string[] {
  const tear = (from: number, to: number, width: number) =>
    [-46, 0, 46]
      .map((x, i) => {
        const [top, bottom] = [from + Math.abs(i - 1) * 16, to - Math.abs(i - 1) * 16];
        const middle = (top + bottom) / 2;
        const mark = (part: number) =>
          `M${x + 34} ${top}Q${x - width * part} ${middle} ${x - 34} ${bottom}Q${x + width * part} ${middle} ${x + 34} ${top}Z`;
        return glow(mark, fire, 5);
      })
      .join('');
  return [
    tear(-118, -50, 16),
    tear(-124, 30, 36),
    tear(-122, 76, 44) + flat(slivers(84, 128, 12, 9, 20), fire.light, fire.rim, 3),
    tear(-110, 80, 28) + flat(slivers(106, 134, 7, 9, 20), fire.light, fire.rim, 2),
    tear(-80, 82, 14),
    fade(0.6, tear(-30, 80, 7)),
  ];
}

// ---- earth and water

const ROCKS: readonly (readonly [angle: number, size: number])[] = [
  [-150, 17],
  [-118, 13],
  [-92, 20],
  [-62, 14],
  [-28, 18],
];

/** The ground breaks, and pieces of it fly. */
export function quake(): string[] {
  const [STONE, SHADE] = ['#d8b98a', '#8a6448'];
  const cracks = (length: number, width: number) =>
    lying(flat(slivers(12, length, width + 14, 9, 14), INK) + flat(slivers(14, length - 12, width, 9, 14), fire.light));
  const rocks = (way: number) =>
    ROCKS.map(([angle, size], i) => {
      const [x, y] = polar(190 * way, angle);
      const stone = polygon([0, 62, 130, 195, 280].map(turn => polar(size, turn + i * 40)));
      return at(x, FEET - 10 + y + 90 * way * way, flat(stone, STONE, INK, 4) + flat(disc(size * 0.36, 4, 4), SHADE));
    }).join('');
  const dust = (size: number, rise = 0) => {
    const heaps = [-2.2, -1.3, -0.4, 0.5, 1.4, 2.3].map((x, i): [number, number, number] => {
      const radius = size * (i % 2 ? 1 : 0.7);
      return [x * size, FEET + 6 - radius * 0.8 - rise, radius];
    });
    return flat(cloud(heaps), '#fbf1d8', '#5a4a58', 4);
  };
  return [
    cracks(70, 16) + flat(gleam(50, 0, FEET - 8), gold.core, gold.rim, 4),
    cracks(130, 26) + rocks(0.35) + dust(22),
    cracks(170, 28) + wave(100, 12, gold) + rocks(0.68) + dust(30),
    cracks(180, 24) + wave(140, 8, gold) + rocks(0.95) + dust(34, 4),
    cracks(180, 16) + fade(0.7, dust(32, 12)) + rocks(1.15),
    fade(0.7, cracks(176, 9)),
    fade(0.35, cracks(170, 5)),
  ];
}

/** A wave breaks over the enemy, and two blades cross in it. */
export function tide(): string[] {
  const crest = (side: number, height: number, reach: number) => {
    const d = (part: number) => {
      const [h, r] = [height * part, reach * part];
      return `M${side * 118 * part} ${FEET + 8}C${side * 108 * part} ${FEET - h * 0.7} ${side * 70} ${FEET - h} ${side * (70 - r)} ${FEET - h}C${side * (96 - r)} ${FEET - h * 0.84} ${side * 48} ${FEET - h * 0.5} ${side * 20} ${FEET + 8}Z`;
    };
    return glow(d, ice, 5) + flat(disc(9, side * (70 - reach), FEET - height), ice.core, ice.rim, 3);
  };
  const spray = (way: number, size: number) =>
    [-164, -140, -112, -90, -66, -42, -18]
      .map((angle, i) => polar(way * (i % 2 ? 1 : 0.78), angle))
      .map(([x, y]) => flat(disc(size, x, y + 10), ice.light, ice.rim, 3))
      .join('');
  const blades = (to: number, width: number) =>
    [1, -1].map(side => {
      const blade = glow(part => crescent(132, -150, to, width * part, 0.5), steel, 5);
      return `<g transform="scale(${side} 1) rotate(34)">${blade}</g>`;
    });
  return [
    wave(70, 12, ice),
    crest(-1, 84, 12) + crest(1, 84, 12),
    crest(-1, 150, 40) + crest(1, 150, 40) + spray(90, 7),
    crest(-1, 176, 76) + crest(1, 176, 76) + blades(-60, 24)[0] + spray(130, 9),
    crest(-1, 120, 60) + crest(1, 120, 60) + blades(0, 34).join('') + spray(156, 8),
    crest(-1, 60, 20) + crest(1, 60, 20) + blades(20, 14).join('') + spray(170, 6),
    wave(112, 8, ice) + spray(176, 4),
    wave(128, 3, ice),
  ];
}

// ---- stars

/** Seven of them, as they stand in the sky. */
const DIPPER: readonly (readonly [x: number, y: number])[] = [
  [-112, -104],
  [-70, -134],
  [-32, -128],
  [6, -112],
  [20, -72],
  [82, -76],
  [92, -124],
];

/** The stars of the Dipper light up over the one who calls them. */
export function dipper(): string[] {
  const way = (count: number) =>
    `M${DIPPER.slice(0, count)
      .map(point => point.join(' '))
      .join('L')}`;
  const sky = (count: number, size: number) =>
    line(way(count), violet.rim, 11) +
    line(way(count), violet.light, 4) +
    DIPPER.slice(0, count)
      .map(([x, y], i) => at(x, y, flat(star(i === count - 1 ? size * 1.4 : size, i * 20), gold.core, violet.rim, 4)))
      .join('');
  const circle = (radius: number, turn: number) =>
    lying(line(disc(radius), violet.rim, 18) + line(disc(radius), violet.light, 8)) +
    lying(flat(star(radius * 0.86, turn), violet.deep, violet.rim, 5));
  return [
    circle(50, 0) + sky(2, 12),
    circle(84, 12) + sky(4, 14),
    circle(108, 24) + sky(6, 15),
    circle(116, 36) + sky(7, 17),
    circle(116, 48) + sky(7, 21) + shine(6, -112, 60, violet),
    circle(116, 60) + sky(7, 17) + shine(6, -112, 34, violet),
    fade(0.6, sky(7, 12)),
  ];
}
