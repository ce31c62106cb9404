import {
  at,
  disc,
  FEET,
  fade,
  fire,
  flat,
  gold,
  type Hue,
  ice,
  jade,
  line,
  polar,
  polygon,
  ring,
  shine,
  slivers,
} from './shapes';

const halo = (radius: number, hue: Hue, width = 7) =>
  at(0, FEET, ring(radius, width + 8, hue.rim) + ring(radius, width, hue.light));

/** Shafts of light that stand on the ground, the tallest in the middle. */
function rays(width: number, height: number, hue: Hue, opacity: number): string {
  const shaft = (place: number, tall: number, wide: number) => {
    const [x, w, top] = [place * width, (wide * width) / 2, FEET - height * tall];
    const foot = FEET + 10 - Math.abs(place) * 24;
    return `M${x - w} ${foot}Q${x - w} ${top + height * 0.4} ${x} ${top}Q${x + w} ${top + height * 0.4} ${x + w} ${foot}Q${x} ${foot + w * 0.4} ${x - w} ${foot}Z`;
  };
  const outer = [shaft(-0.5, 0.62, 0.26), shaft(0.5, 0.7, 0.26), shaft(-0.27, 0.86, 0.3), shaft(0.26, 0.8, 0.3)];
  return fade(opacity, flat([...outer, shaft(0, 1, 0.42)].join(''), hue.light) + flat(shaft(0, 0.84, 0.2), hue.core));
}

/** A leaf of the healing tree. */
const leaf = (x: number, y: number, scale: number, turn: number) =>
  at(
    x,
    y,
    flat('M0 16C-14 6-12-10 0-20C12-10 14 6 0 16Z', jade.light, jade.rim, 4) + line('M0 12V-10', jade.deep, 3),
    scale,
    turn,
  );

/** Leaves and sparks rise in a jade light. */
export function heal(): string[] {
  return [
    halo(46, jade),
    halo(76, jade) + rays(96, 70, jade, 0.5) + leaf(-34, 20, 0.7, -20) + leaf(30, 30, 0.6, 24),
    halo(84, jade) +
      rays(110, 170, jade, 0.55) +
      leaf(-44, -16, 1, -30) +
      leaf(38, 2, 0.9, 20) +
      shine(4, 10, 24, jade),
    halo(86, jade) +
      rays(104, 190, jade, 0.55) +
      leaf(-36, -54, 1.1, -6) +
      leaf(46, -34, 1.1, 38) +
      leaf(-8, 6, 0.8, 10) +
      shine(16, -60, 32, jade),
    halo(88, jade, 5) +
      rays(80, 190, jade, 0.5) +
      leaf(-46, -88, 1.1, 18) +
      leaf(36, -72, 1.1, 8) +
      leaf(6, -34, 1, -24) +
      shine(-16, -20, 28, jade),
    halo(92, jade, 3) +
      rays(44, 180, jade, 0.4) +
      leaf(-34, -118, 0.9, 40) +
      leaf(44, -106, 0.9, -18) +
      leaf(-6, -76, 1, 4) +
      shine(24, -24, 20, jade),
    leaf(-42, -138, 0.6, 60) + leaf(34, -132, 0.6, -40) + leaf(4, -112, 0.7, 24) + shine(-20, -70, 16, jade),
    shine(0, -136, 14, jade) + shine(36, -110, 10, jade),
  ];
}

/** A shell of light in front of the figure, no wider than leaves its bar to read; a gleam wanders over it. */
export function shield(): string[] {
  const [WIDTH, HEIGHT, MIDDLE] = [64, 100, -26];
  /** The way of the light inside the shell. */
  const [INNER, TALL] = [52, 86];
  const shell = `M${-WIDTH} 0C${-WIDTH}-70-38 ${-HEIGHT} 0 ${-HEIGHT}S${WIDTH}-70 ${WIDTH} 0S38 ${HEIGHT} 0 ${HEIGHT}S${-WIDTH} 70 ${-WIDTH} 0Z`;
  return Array.from({ length: 8 }, (_, i) => {
    const angle = 200 + i * 45;
    const [from, to] = [angle, angle + 44].map(end =>
      polar(INNER, end, TALL / INNER)
        .map(Math.round)
        .join(' '),
    );
    const [x, y] = polar(WIDTH, angle + 22, HEIGHT / WIDTH);
    return at(
      0,
      MIDDLE,
      fade(0.26, flat(shell, ice.light)) +
        line(shell, ice.rim, 9) +
        line(shell, ice.light, 4) +
        line(`M${from}A${INNER} ${TALL} 0 0 1 ${to}`, ice.core, 7) +
        shine(x, y, 18, ice),
    );
  });
}

/** Drops of light run together in the figure, which flares up. */
export function energy(): string[] {
  const drops = (distance: number, length: number, turn: number) =>
    Array.from({ length: 7 }, (_, i) => {
      const angle = turn + i * (360 / 7);
      const [x, y] = polar(distance, angle);
      return at(
        x,
        y - 20,
        flat(
          `M${length} 0C${length * 0.3}-9 0-10-6-8A8 8 0 0 0-6 8C0 10 ${length * 0.3} 9 ${length} 0Z`,
          ice.light,
          ice.rim,
          4,
        ),
        1,
        angle,
      );
    }).join('');
  const heart = (radius: number) =>
    at(0, -20, flat(disc(radius), ice.light, ice.rim, 4) + flat(disc(radius * 0.6), ice.core));
  return [
    drops(112, 26, 0),
    drops(84, 44, 16),
    drops(50, 46, 32) + heart(12),
    drops(26, 26, 48) + heart(24),
    at(0, -20, flat(slivers(20, 116, 26, 11), ice.light, ice.rim, 4)) + heart(36),
    at(0, -20, flat(slivers(62, 124, 14, 11, 8), ice.light, ice.rim, 3)) + shine(0, -20, 40, ice),
    at(0, -20, flat(slivers(98, 126, 6, 11, 8), ice.light, ice.rim, 2)),
  ];
}

/** Signs climb around the figure, one after the other, without end. */
function rising(sign: string, hue: Hue): string[] {
  const FRAMES = 8;
  const lanes = [-60, 58, -40, 38];
  const HEIGHT = 130;
  return Array.from({ length: FRAMES }, (_, frame) => {
    const signs = lanes.map((x, lane) => {
      const way = (frame / FRAMES + [0, 0.5, 0.72, 0.25][lane]) % 1;
      // they grow at the feet and vanish at the head
      const size = Math.min(1, way * 5, (1 - way) * 4) * (lane < 2 ? 0.95 : 0.75);
      return size > 0.15 ? at(x, FEET - 10 - way * HEIGHT, sign, size) : '';
    });
    return halo(62 + 4 * Math.sin((frame / FRAMES) * 2 * Math.PI), hue, 5) + signs.join('');
  });
}

/** Sharp signs for the attack. */
export const attackUp = () =>
  rising(
    flat('M0-24L18-2H8V8H-8V-2H-18Z', fire.light, fire.rim, 4) + flat('M-8 14H8V21H-8Z', fire.light, fire.rim, 4),
    fire,
  );

/** Small shields for the defence. */
export const defenceUp = () =>
  rising(
    flat('M0-22C7-16 13-15 18-15V0C18 12 8 20 0 24C-8 20-18 12-18 0V-15C-13-15-7-16 0-22Z', ice.deep, ice.rim, 4) +
      flat('M0-14C4-10 8-9 11-9V0C11 8 5 13 0 16Z', ice.core),
    ice,
  );

/** A feather that floats. */
const feather = (x: number, y: number, turn: number, scale = 1) =>
  at(
    x,
    y,
    flat('M0 22C-12 10-14-8-2-26C12-14 14 4 0 22Z', gold.core, gold.rim, 4) + line('M0 24C2 8 0-6-2-16', gold.deep, 3),
    scale,
    turn,
  );

/** The fallen stand up in a golden light. It is put at the feet. */
export function revive(): string[] {
  const frames = [
    halo(40, gold) + shine(0, FEET, 26, gold),
    halo(78, gold) + rays(50, 120, gold, 0.7),
    halo(96, gold, 9) + rays(112, 250, gold, 0.75) + feather(-56, 10, -30, 0.8),
    halo(104, gold, 9) +
      rays(130, 260, gold, 0.75) +
      feather(-62, -44, 10) +
      feather(58, -10, 40) +
      shine(0, -110, 46, gold),
    halo(104, gold, 8) +
      rays(120, 260, gold, 0.7) +
      feather(-50, -92, 34) +
      feather(64, -60, 4) +
      feather(4, 4, -24) +
      shine(26, -140, 34, gold),
    halo(106, gold, 7) +
      rays(100, 260, gold, 0.65) +
      feather(-62, -132, 4) +
      feather(50, -108, -24) +
      feather(14, -48, 16) +
      shine(-30, -70, 30, gold),
    halo(108, gold, 5) +
      rays(70, 260, gold, 0.6) +
      feather(-48, -166, -24) +
      feather(62, -146, 14) +
      feather(-2, -96, 38) +
      shine(20, -30, 26, gold),
    halo(112, gold, 4) +
      rays(36, 250, gold, 0.5) +
      feather(50, -176, 34, 0.8) +
      feather(10, -138, 8) +
      shine(-34, -120, 20, gold),
    halo(116, gold, 2) + feather(0, -172, -16, 0.7) + shine(34, -90, 14, gold),
  ];
  return frames.map(frame => at(0, -FEET, frame));
}

/** A fan of gold opens behind the figure, and the word stands over it. */
export function levelUp(): string[] {
  const word = (size: number, y: number) =>
    at(
      0,
      y,
      `<text y="22" font-family="ZCOOL XiaoWei" font-size="66" text-anchor="middle" fill="${fire.core}" stroke="${fire.rim}" stroke-width="11" stroke-linejoin="round" paint-order="stroke">升级</text>` +
        `<text y="22" font-family="ZCOOL XiaoWei" font-size="66" text-anchor="middle" fill="${gold.light}" stroke="${gold.light}" stroke-width="1.5">升级</text>`,
      size,
    );
  const splinters = (from: number, to: number, width: number, turn: number) =>
    at(0, -30, flat(slivers(from, to, width, 12, turn), gold.light, gold.rim, 3));
  const arrows = (y: number) =>
    [-70, 70]
      .map(x =>
        at(
          x,
          y,
          flat(
            polygon([
              [0, -26],
              [24, 0],
              [10, 0],
              [10, 22],
              [-10, 22],
              [-10, 0],
              [-24, 0],
            ]),
            gold.light,
            gold.rim,
            4,
          ),
        ),
      )
      .join('');
  return [
    halo(50, gold),
    halo(90, gold, 9) + rays(80, 130, gold, 0.7),
    halo(104, gold, 9) + rays(120, 210, gold, 0.6) + splinters(30, 110, 26, 0) + word(0.6, -60),
    halo(108, gold, 8) + rays(124, 230, gold, 0.55) + splinters(60, 138, 24, 6) + arrows(10) + word(1.16, -92),
    halo(110, gold, 7) + rays(110, 230, gold, 0.5) + splinters(84, 142, 18, 10) + arrows(-20) + word(1, -96),
    halo(110, gold, 6) + rays(90, 230, gold, 0.45) + arrows(-46) + word(1, -98) + shine(62, -126, 24, gold),
    halo(112, gold, 5) + rays(60, 220, gold, 0.4) + word(1, -100) + shine(-64, -82, 24, gold),
    halo(114, gold, 3) + word(1, -102) + shine(24, -130, 18, gold),
    fade(0.6, word(0.96, -112)),
  ];
}
