import type { MapFile } from '../../schema/map_file';
import { inside, piece } from '../kit';

type Point = readonly [x: number, y: number];
/** Colour, thickness, dashes, and 1 where it is filled. */
type Stroke = readonly [colour: string, thickness: number, dashes?: string | 0, filled?: 1];
/** "flat" lies on the water, "high" floats above everything; all else hides what stands behind it. */
type Piece = readonly [name: string, left: number, top: number, scale: number, layer?: 'flat' | 'high'];

/** The ground of a large map, in units from its upper left corner. */
export interface World {
  size: Point;
  /** Length of each side of its pictures, and of the cells in which one walks there. */
  picture: number;
  grid: number;
  /** Drawings that fill it; the second one lies over the ways. */
  ground: string;
  sea?: string;
  /** How each kind of way is drawn, from its lowest layer up. */
  brush: Partial<Record<string, readonly Stroke[]>>;
  ways: readonly (readonly [kind: string, ...points: Point[]])[];
  place: readonly Piece[];
  /** Rows from the top: `#` blocked, `s` behind something, `.` free. None where nobody walks. */
  cells?: readonly string[];
}

const ROADS = ['path', 'road'];
/** Drawn layer by layer, so that it flows together. */
const WATERS = ['stream', 'lake', 'river'];

const round = (value: number) => Math.round(value * 10) / 10;

/** A path through points that bends softly at each. */
function smooth(points: readonly Point[], isClosed: boolean): string {
  const { length } = points;
  const at = (index: number) => points[isClosed ? (index + length) % length : Math.max(0, Math.min(length - 1, index))];
  const bends = points.slice(0, isClosed ? length : -1).map((from, index) => {
    const [before, to, after] = [at(index - 1), at(index + 1), at(index + 2)];
    const leave = from.map((value, axis) => round(value + (to[axis] - before[axis]) / 6));
    const arrive = to.map((value, axis) => round(value - (after[axis] - from[axis]) / 6));
    return `C${leave} ${arrive} ${to}`;
  });
  return `M${points[0]}${bends.join('')}${isClosed ? 'Z' : ''}`;
}

/**
 * What is see-through as a whole would be drawn on a layer of its own, which fails where the edge of a picture cuts it.
 * Its fill and its line can be see-through instead.
 */
function withoutLayers(svg: string): string {
  return svg.replace(/<g opacity="[^"]*">/g, '<g>').replace(/<(path|circle|ellipse|rect|text)\b[^>]*>/g, tag => {
    const opacity = Number(/ opacity="([^"]+)"/.exec(tag)?.[1] ?? 1);
    if (opacity === 1) return tag;
    return ['fill', 'stroke'].reduce(
      (result, paint) => {
        const own = new RegExp(` ${paint}-opacity="([^"]+)"`);
        const value = round(Number(own.exec(result)?.[1] ?? 1) * opacity * 10) / 10;
        return result.replace(own, '').replace(/(\/?>)$/, ` ${paint}-opacity="${value}"$1`);
      },
      tag.replace(/ opacity="[^"]+"/, ''),
    );
  });
}

/** The whole ground as SVG text, or the part of it in a window. */
export function drawWorld(
  { size, ground, sea, brush, ways, place }: World,
  [x, y, width, height]: readonly [x: number, y: number, width: number, height: number] = [0, 0, ...size],
  scale = 1,
): string {
  const names = [...new Set(place.map(([name]) => name))];
  const defs = names.map(name => `<g id="p-${name}">${withoutLayers(inside(piece(name)))}</g>`);
  const lines = new Map<string, string>();
  for (const [kind, ...points] of ways) lines.set(kind, (lines.get(kind) ?? '') + smooth(points, kind === 'lake'));

  const strokes = (kind: string) =>
    (brush[kind] ?? []).map(
      ([colour, thickness, dashes, filled]) =>
        `<path d="${lines.get(kind)}" fill="${filled ? colour : 'none'}" stroke="${colour}" stroke-width="${thickness}" stroke-linecap="round" stroke-linejoin="round"${dashes ? ` stroke-dasharray="${dashes}"` : ''}/>`,
    );
  const drawn = (kinds: string[]) => kinds.filter(kind => lines.has(kind)).map(strokes);
  const waters = drawn(WATERS);
  const layers = Array.from({ length: Math.max(0, ...waters.map(each => each.length)) }, (_, layer) =>
    waters.flatMap(each => each[layer] ?? []),
  );

  const put = ([name, left, top, size]: Piece) =>
    `<use href="#p-${name}" transform="translate(${left} ${top}) scale(${size} ${Math.abs(size)})"/>`;
  const on = (layer?: Piece[4]) => place.filter(each => each[4] === layer);
  const standing = on().sort((one, other) => one[2] - other[2]);

  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width * scale}" height="${height * scale}" viewBox="${x} ${y} ${width} ${height}">
<defs>${defs.join('\n')}</defs>
${inside(piece(ground))}
${[...drawn(ROADS), ...layers].flat().join('\n')}
${sea ? inside(piece(sea)) : ''}
${[...on('flat'), ...standing, ...on('high')].map(put).join('\n')}
</svg>`;
}

/** What the client reads of a world. */
export function mapFileOf({ size: [width, height], picture, grid, cells }: World): MapFile {
  const count = (width * height) / picture ** 2;
  const columns = (mark: string) =>
    cells && Array.from(cells[0], (_, column) => cells.map(row => (row[column] === mark ? 1 : 0)));
  return {
    map: { w: width / grid, h: height / grid, tw: grid, th: grid, pw: picture, ph: picture },
    tiles: Array.from({ length: count }, (_, index) => ({ pic: `${index}.png` })),
    block: columns('#'),
    shadow: columns('s'),
  };
}
