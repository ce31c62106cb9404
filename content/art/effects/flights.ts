import { at, crescent, fade, fire, flame, flat, gash, glow, INK, jade, line, polygon, steel } from './shapes';

// What flies to whom it strikes. It is drawn on its way to the right.

/** An arrow on its way, with the wind behind it. It lasts as long as it flies. */
export function arrow(): string[] {
  const shaft =
    line('M-62 0H40', INK, 14) +
    line('M-62 0H40', '#f0d9a0', 6) +
    flat('M30-14L74 0L30 14L40 0Z', '#f4fbff', INK, 4) +
    flat('M-78-14H-52L-40 0L-52 14H-78L-66 0Z', '#e2422c', INK, 4);
  const wind = (lengths: number[]) =>
    lengths
      .map((length, i) => {
        const [x, y] = [-84 - (i % 2) * 16, (i - 1) * 15];
        return flat(
          polygon([
            [x - length, y],
            [x, y - 4],
            [x, y + 4],
          ]),
          steel.core,
          steel.rim,
          2,
        );
      })
      .join('');
  return [
    [70, 96, 56],
    [50, 110, 76],
    [84, 80, 44],
  ].map(lengths => fade(0.9, wind(lengths)) + shaft);
}

/** A gust that a fan has sent. */
export function gust(): string[] {
  const blade = (turn: number) =>
    at(
      6,
      0,
      glow(part => crescent(46, -74 + turn, 74, 34 * part), jade, 4),
    ) +
    [-22, 2, 24]
      .map((y, i) => at(-26 - (i % 2) * 14, y, flat(gash(26 + (i % 2) * 12, 7), jade.light, jade.rim, 3)))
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
