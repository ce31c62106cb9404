// Shapes of light, smoke and steel. y points down; where the effect's node stands is (0, 0).

/** From the outline to the hottest part. */
export interface Hue {
  rim: string;
  deep: string;
  light: string;
  core: string;
}

export const INK = '#192041';
export const fire: Hue = { rim: '#8e1d1d', deep: '#f0602a', light: '#ffc03c', core: '#fffbe0' };
export const gold: Hue = { rim: '#8a4a18', deep: '#ffb02e', light: '#ffe27a', core: '#fffbe6' };
export const steel: Hue = { rim: '#28507a', deep: '#9fd4ee', light: '#e6f8ff', core: '#ffffff' };
export const ice: Hue = { rim: '#16407a', deep: '#48a8e6', light: '#aee8ff', core: '#ffffff' };
export const jade: Hue = { rim: '#0e4a46', deep: '#34b07e', light: '#94f7a8', core: '#f4fff0' };
export const violet: Hue = { rim: '#3a1a6a', deep: '#9a5ae0', light: '#dcb0ff', core: '#fff6ff' };

type Point = readonly [x: number, y: number];

const number = (value: number) => String(Math.round(value * 10) / 10);

/** A point at a distance and an angle: 0 to the right, 90 downwards. */
export function polar(radius: number, degrees: number, flat = 1): Point {
  const angle = (degrees * Math.PI) / 180;
  return [radius * Math.cos(angle), radius * Math.sin(angle) * flat];
}

export function polygon(points: readonly Point[]): string {
  return `M${points.map(([x, y]) => `${number(x)} ${number(y)}`).join('L')}Z`;
}

/** A flat shape with an outline around it; where parts of the path overlap, no line shows. */
export function flat(d: string, fill: string, rim?: string, width = 4): string {
  const outline = rim
    ? ` stroke="${rim}" stroke-width="${width * 2}" stroke-linejoin="round" paint-order="stroke"`
    : '';
  return `<path d="${d}" fill="${fill}"${outline}/>`;
}

export function line(d: string, colour: string, width: number): string {
  return `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${number(width)}" stroke-linecap="round" stroke-linejoin="round"/>`;
}

export function at(x: number, y: number, svg: string, scale = 1, turn = 0): string {
  const scaled = scale === 1 ? '' : ` scale(${Math.round(scale * 100) / 100})`;
  return `<g transform="translate(${number(x)} ${number(y)})${turn ? ` rotate(${number(turn)})` : ''}${scaled}">${svg}</g>`;
}

export function fade(opacity: number, svg: string): string {
  return `<g opacity="${opacity}">${svg}</g>`;
}

export function disc(radius: number, x = 0, y = 0): string {
  const r = number(radius);
  return `M${number(x - radius)} ${number(y)}a${r} ${r} 0 1 1 ${number(2 * radius)} 0a${r} ${r} 0 1 1 ${number(-2 * radius)} 0Z`;
}

/** How far the feet of a figure stand below the point that an effect is put on. */
export const FEET = 50;
/** Height by width of a circle on the ground. */
const LYING = 0.36;

/** Lays a drawing on the ground around the feet. */
export function lying(svg: string, size = 1, turn = 0): string {
  return `<g transform="translate(0 ${FEET}) scale(${size} ${size * LYING}) rotate(${turn})">${svg}</g>`;
}

/** A flat ring on the ground. */
export function ring(radius: number, width: number, colour: string, height = LYING): string {
  return `<ellipse rx="${number(radius)}" ry="${number(radius * height)}" fill="none" stroke="${colour}" stroke-width="${number(width)}"/>`;
}

/** How long the spikes of a burst are, one after the other: even ones would look like a gear. */
const SPIKES = [1, 0.72, 0.92, 0.64, 0.98, 0.76, 0.86, 0.68];

export function burst(radius: number, inner: number, spikes = 11, turn = 0): string {
  const step = 360 / spikes;
  return polygon(
    Array.from({ length: spikes }, (_, i) => [
      polar(radius * SPIKES[i % SPIKES.length], turn + i * step),
      polar(inner, turn + (i + 0.5) * step),
    ]).flat(),
  );
}

/** Slivers that fly outwards, from one distance to another. */
export function slivers(from: number, to: number, width: number, count = 11, turn = 0): string {
  const step = 360 / count;
  return Array.from({ length: count }, (_, i) => {
    const angle = turn + i * step;
    const end = from + (to - from) * SPIKES[i % SPIKES.length];
    const middle = from + (end - from) * 0.4;
    const side = (width / 2 / middle) * (180 / Math.PI);
    return polygon([polar(from, angle), polar(middle, angle - side), polar(end, angle), polar(middle, angle + side)]);
  }).join('');
}

/** A gash, pointed at both ends. */
export function gash(length: number, width: number): string {
  return polygon([
    [-length, 0],
    [-length * 0.2, -width / 2],
    [length, 0],
    [length * 0.1, width / 2],
  ]);
}

/** A gleam with four points. */
export function gleam(radius: number, x = 0, y = 0): string {
  const [r, w] = [radius, radius * 0.05];
  const [left, right, up, down] = [x - r, x + r, y - r, y + r].map(number);
  const [l, e, u, d] = [x - w, x + w, y - w, y + w].map(number);
  const [cx, cy] = [x, y].map(number);
  return `M${cx} ${up}Q${e} ${u} ${right} ${cy}Q${e} ${d} ${cx} ${down}Q${l} ${d} ${left} ${cy}Q${l} ${u} ${cx} ${up}Z`;
}

export function shine(x: number, y: number, radius: number, hue: Hue): string {
  return at(x, y, flat(gleam(radius), hue.core, hue.rim, 3));
}

/** A shape that is hotter the further inside; `layer` draws it at a part of its size. */
export function glow(layer: (part: number) => string, hue: Hue, width = 4): string {
  return flat(layer(1), hue.deep, hue.rim, width) + flat(layer(0.66), hue.light) + flat(layer(0.32), hue.core);
}

/** A star with five points. */
export function star(radius: number, turn = 0): string {
  return polygon(Array.from({ length: 10 }, (_, i) => polar(i % 2 ? radius * 0.5 : radius, turn - 90 + i * 36)));
}

/** The path of a blade from one angle to another; thin where it began, `width` near its head. */
export function crescent(radius: number, from: number, to: number, width: number, flatness = 1): string {
  const STEPS = 24;
  const outer: Point[] = [];
  const inner: Point[] = [];
  for (let i = 0; i <= STEPS; i++) {
    const part = i / STEPS;
    const angle = from + (to - from) * part;
    const thick = 2.9 * width * part ** 1.5 * (1 - part) ** 0.6;
    outer.push(polar(radius, angle, flatness));
    inner.unshift(polar(radius - thick, angle, flatness));
  }
  return polygon([...outer, ...inner]);
}

/** A tongue of fire on its foot at (x, y); `lean` moves its tip. */
export function flame(x: number, y: number, width: number, height: number, lean = 0): string {
  const w = width / 2;
  const points = [
    [x - w, y - height * 0.16],
    [x - w * 1.1, y - height * 0.5, x - w * 0.2 + lean * 0.4, y - height * 0.58, x + lean, y - height],
    [x + w * 0.5 + lean * 0.5, y - height * 0.66, x + w * 1.2, y - height * 0.46, x + w, y - height * 0.16],
    [x + w * 0.8, y + height * 0.06, x - w * 0.8, y + height * 0.06, x - w, y - height * 0.16],
  ].map(each => each.map(number).join(' '));
  return `M${points[0]}C${points.slice(1).join('C')}Z`;
}

/** Round heaps of smoke; each is x, y and radius. */
export function cloud(heaps: readonly (readonly [number, number, number])[]): string {
  return heaps.map(([x, y, radius]) => disc(radius, x, y)).join('');
}
