import { at, cloud, disc, FEET, fade, fire, flame, flat, glow, gold, line, polar, star, steel } from './shapes';

/** The head of a figure. */
const HEAD = -112;

/** Three stars go round a dazed head. */
export function stunned(): string[] {
  const FRAMES = 6;
  return Array.from({ length: FRAMES }, (_, frame) => {
    const stars = [0, 1, 2]
      .map(i => {
        const angle = i * 120 + (frame / FRAMES) * 120;
        const [x, y] = polar(50, angle, 0.34);
        // those behind the head are smaller, and drawn first
        return { y, svg: at(x, y, flat(star(17, angle / 3), gold.light, gold.rim, 4), 0.9 + y / 60) };
      })
      .sort((a, b) => a.y - b.y)
      .map(({ svg }) => svg);
    const orbit = '<ellipse rx="50" ry="17" fill="none" stroke="#fff6cf" stroke-width="3" opacity=".6"/>';
    return at(0, HEAD, orbit + stars.join(''));
  });
}

/** Bubbles of poison rise and burst. */
export function poisoned(): string[] {
  const FRAMES = 8;
  const bubbles: [x: number, start: number, radius: number][] = [
    [-54, 0, 13],
    [50, 0.4, 15],
    [-34, 0.62, 11],
    [34, 0.16, 10],
    [-62, 0.5, 9],
    [64, 0.86, 10],
  ];
  const [RIM, DEEP, LIGHT] = ['#2c4a16', '#86cc3a', '#e0ff9a'];
  return Array.from({ length: FRAMES }, (_, frame) =>
    bubbles
      .map(([x, start, full]) => {
        const way = (frame / FRAMES + start) % 1;
        const [left, top] = [x + 5 * Math.sin(way * 9), FEET - 8 - way * 130];
        if (way > 0.87) {
          const drops = [0, 72, 144, 216, 288].map(
            angle => [...polar(full * 1.3, angle), 2.6] as [number, number, number],
          );
          return at(left, top, flat(cloud(drops), DEEP, RIM, 2.5));
        }
        const radius = full * Math.min(1, 0.35 + way * 1.6);
        return at(
          left,
          top,
          flat(disc(radius), DEEP, RIM, 3.5) + flat(disc(radius * 0.3, -radius * 0.32, -radius * 0.34), LIGHT),
        );
      })
      .join(''),
  );
}

/** Little flames that do not go out. */
export function burning(): string[] {
  const FRAMES = 6;
  const places: [x: number, y: number, size: number][] = [
    [-44, FEET, 1],
    [-16, FEET + 8, 0.8],
    [16, FEET + 8, 1.05],
    [46, FEET, 0.85],
  ];
  const embers: [x: number, start: number][] = [
    [-50, 0],
    [44, 0.35],
    [-34, 0.6],
    [56, 0.8],
  ];
  return Array.from({ length: FRAMES }, (_, frame) => {
    const flying = embers.map(([x, start]): [number, number, number] => {
      const way = (frame / FRAMES + start) % 1;
      return [x + 8 * Math.sin(way * 7), -way * 100, 5.5 - 4 * way];
    });
    const flames = places.map(([x, y, size], i) => {
      const beat = ((frame + i * 2) / FRAMES) * 2 * Math.PI;
      const [height, lean] = [(54 + 14 * Math.sin(beat)) * size, 9 * Math.cos(beat)];
      return glow(part => flame(x, y, 32 * size * part, height * part, lean * part), fire);
    });
    return flat(cloud(flying), fire.light, fire.rim, 2.5) + flames.join('');
  });
}

/** Dust flies up where the figure falls, and its soul leaves. */
export function death(): string[] {
  const [DUST, SHADE, RIM] = ['#fbf1d8', '#d9c3a4', '#5a4a58'];
  const dust = (spread: number, size: number, rise = 0) => {
    const heaps = [-1, -0.62, -0.3, 0.04, 0.36, 0.66, 1].map((place, i): [number, number, number] => {
      const radius = size * (i % 2 ? 1 : 0.74);
      return [place * spread, FEET + 10 - radius - rise * (i % 3), radius];
    });
    const lit = heaps.map(([x, y, radius]): [number, number, number] => [
      x - radius * 0.16,
      y - radius * 0.2,
      radius * 0.74,
    ]);
    return flat(cloud(heaps), SHADE, RIM, 4) + flat(cloud(lit), DUST);
  };
  const soul = (y: number, scale: number) =>
    at(
      0,
      y,
      flat('M0-30C18-30 22-12 20 4C18 22 6 24 10 42C-4 36-16 24-20 4C-22-12-18-30 0-30Z', steel.light, steel.rim, 4) +
        flat(disc(3.4, -7, -8) + disc(3.4, 7, -8), steel.rim) +
        line('M-4 4Q0 0 4 4', steel.rim, 3),
      scale,
    );
  return [
    dust(30, 17),
    dust(60, 26),
    soul(4, 0.7) + dust(82, 25, 3),
    soul(-36, 0.95) + dust(98, 18, 6),
    soul(-76, 1) + dust(108, 11, 9),
    soul(-110, 1) + dust(114, 5, 12),
    fade(0.7, soul(-136, 0.9)),
    fade(0.35, soul(-156, 0.75)),
  ];
}
