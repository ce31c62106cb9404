import {
  at,
  burst,
  crescent,
  disc,
  fire,
  flat,
  gleam,
  glow,
  gold,
  type Hue,
  line,
  polygon,
  shine,
  slivers,
  steel,
} from './shapes';

/** Steel meets steel: a flash, the burst, splinters. */
export function hit(): string[] {
  const frames = [
    flat(gleam(52), fire.light, fire.rim, 3) + flat(disc(15), fire.core),
    flat(burst(104, 44), fire.deep, fire.rim, 5) + flat(burst(80, 34), fire.light) + flat(disc(30), fire.core),
    flat(burst(122, 50, 11, 9), fire.deep, fire.rim, 5) +
      flat(burst(96, 42, 11, 9), fire.light) +
      flat(burst(62, 30, 11, 9), fire.core),
    flat(slivers(44, 128, 20, 11, 9), fire.light, fire.rim, 4) + flat(gleam(40), fire.core, fire.light, 3),
    flat(slivers(80, 132, 12, 11, 9), fire.light, fire.rim, 3),
    flat(slivers(108, 134, 6, 11, 9), fire.light, fire.rim, 2),
  ];
  return frames.map(frame => at(0, 0, frame, 0.66));
}

/** What a blade leaves in the air, three layers thick. */
function sweep(radius: number, from: number, to: number, width: number, hue: Hue): string {
  return glow(part => crescent(radius, from, to, width * part, 0.82), hue);
}

/** A blade swung down and forward. */
export function slash(): string[] {
  const moved = (svg: string) => at(-16, -8, svg, 0.86, -6);
  return [
    moved(sweep(112, -150, -70, 22, steel)),
    moved(sweep(128, -160, 22, 58, steel)),
    moved(sweep(136, -130, 74, 70, steel)) + shine(46, 96, 30, steel),
    moved(sweep(140, -70, 84, 34, steel)) + shine(36, 104, 20, steel),
    moved(sweep(142, -10, 88, 14, steel)),
    moved(sweep(143, 40, 90, 7, steel)),
  ];
}

/** A long point of light. */
function lance(tail: number, head: number, width: number): string {
  const neck = head - (head - tail) * 0.24;
  return polygon([
    [tail, 0],
    [neck, -width / 2],
    [head, 0],
    [neck, width / 2],
  ]);
}

/** A spear that shoots forward. */
export function thrust(): string[] {
  const stab = (tail: number, head: number, width: number) =>
    flat(lance(tail, head, width), gold.deep, gold.rim, 4) +
    flat(lance(tail + 20, head - 10, width * 0.62), gold.light) +
    flat(lance(tail + 50, head - 20, width * 0.28), gold.core);
  /** Air pushed aside. */
  const wave = (x: number, height: number, width: number) =>
    line(`M${x - height * 0.3} ${-height}Q${x + height * 0.34} 0 ${x - height * 0.3} ${height}`, gold.rim, width + 7) +
    line(`M${x - height * 0.3} ${-height}Q${x + height * 0.34} 0 ${x - height * 0.3} ${height}`, gold.core, width);
  return [
    shine(-84, 0, 30, gold),
    stab(-120, 96, 40),
    wave(52, 38, 7) + stab(-104, 140, 52),
    wave(26, 46, 5) + wave(74, 30, 6) + stab(-20, 146, 34),
    wave(92, 34, 4) + stab(60, 148, 14) + shine(138, 0, 30, gold),
    at(142, 0, flat(gleam(16), gold.core, gold.rim, 2)),
  ];
}

/** The string lets go: air rings and a gleam at the bow. */
export function shot(): string[] {
  const arc = (x: number, height: number, width: number) => {
    const d = `M${x} ${-height}Q${x + height * 0.7} 0 ${x} ${height}`;
    return line(d, steel.rim, width + 7) + line(d, steel.core, width);
  };
  return [
    shine(20, 0, 36, steel),
    arc(24, 30, 10) + at(28, 0, flat(gleam(40), steel.core, steel.rim, 4)),
    arc(30, 40, 9) + arc(64, 26, 8) + shine(24, 0, 26, steel),
    arc(56, 42, 6) + arc(94, 26, 6),
    arc(84, 36, 4) + arc(118, 20, 4),
    arc(118, 22, 2),
  ];
}
