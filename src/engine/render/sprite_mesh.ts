import type { SpriteFrame } from '../assets/picture';
import type { Rect } from '../geometry';
import type { Sprite } from '../widgets/sprite';
import { type Corner, Mesh } from './mesh';

/** A stretch of a column or a row: from and to on the screen in units, from and to in the frame as parts of its size. */
type Stretch = readonly [from: number, to: number, start: number, end: number];

/** What a sprite shows in `area` (y down). */
export function spriteMesh(sprite: Sprite, frame: SpriteFrame, area: Rect): Mesh {
  if (sprite.type === 'filled') return filledMesh(sprite, frame, area);
  if (sprite.type === 'simple') return quad(frame, area);
  if (sprite.type !== 'tiled') return frameMesh(frame, area);
  return grid(frame, area, tiles(area.width, frame.width), tiles(area.height, frame.height));
}

/** A frame stretched over `area`; its borders, if it has any, keep their size. */
export function frameMesh(frame: SpriteFrame, area: Rect): Mesh {
  const { width, height } = area;
  if (!frame.inset) return quad(frame, area);
  const [left, right, top, bottom] = frame.inset;
  // without borders in one direction the piece scales as a whole, so the others scale with it
  const columns = slices(width, frame.width, left, right, top || bottom ? 1 : height / frame.height);
  const rows = slices(height, frame.height, top, bottom, left || right ? 1 : width / frame.width);
  return grid(frame, area, columns, rows);
}

function filledMesh(sprite: Sprite, frame: SpriteFrame, area: Rect): Mesh {
  if (sprite.fillType === 'radial') return sector(sprite, frame, area);
  const { width, height } = area;
  const [from, to] = visiblePart(sprite);
  if (sprite.fillType === 'horizontal') {
    return grid(frame, area, [[width * from, width * to, from, to]], [whole(height)]);
  }
  return grid(frame, area, [whole(width)], [[height * (1 - to), height * (1 - from), 1 - to, 1 - from]]);
}

const QUAD = [0, 1, 2, 0, 2, 3];

/** The whole frame over the whole area: what most sprites show, again with each step of a figure. */
function quad({ rect, picture }: SpriteFrame, { x, y, width, height }: Rect): Mesh {
  const right = x + width;
  const bottom = y + height;
  const u0 = rect.x / picture.width;
  const v0 = rect.y / picture.height;
  const u1 = (rect.x + rect.width) / picture.width;
  const v1 = (rect.y + rect.height) / picture.height;
  return new Mesh([x, y, right, y, right, bottom, x, bottom], [u0, v0, u1, v0, u1, v1, u0, v1], QUAD);
}

const whole = (size: number): Stretch => [0, size, 0, 1];

function grid(frame: SpriteFrame, area: Rect, columns: readonly Stretch[], rows: readonly Stretch[]): Mesh {
  const mesh = new Mesh();
  const { rect, picture } = frame;
  const u = (part: number) => (rect.x + part * rect.width) / picture.width;
  const v = (part: number) => (rect.y + part * rect.height) / picture.height;
  for (const [top, bottom, v0, v1] of rows) {
    for (const [left, right, u0, u1] of columns) {
      mesh.addQuad(area.x + left, area.y + top, area.x + right, area.y + bottom, u(u0), v(v0), u(u1), v(v1));
    }
  }
  return mesh;
}

function slices(size: number, own: number, before: number, after: number, scale: number): Stretch[] {
  const room = size / ((before + after) * scale || 1);
  const fit = scale * Math.min(1, room);
  const from = before * fit;
  const to = size - after * fit;
  const parts: Stretch[] = [
    [0, from, 0, before / own],
    [from, to, before / own, 1 - after / own],
    [to, size, 1 - after / own, 1],
  ];
  return parts.filter(([start, end]) => end > start);
}

function tiles(size: number, own: number): Stretch[] {
  const parts: Stretch[] = [];
  for (let from = 0; from < size; from += own) {
    const part = Math.min(1, (size - from) / own);
    parts.push([from, from + part * own, 0, part]);
  }
  return parts;
}

function visiblePart({ fillStart, fillRange }: Sprite): [number, number] {
  const within = (part: number) => Math.max(0, Math.min(1, part));
  const end = fillStart + fillRange;
  return [within(Math.min(fillStart, end)), within(Math.max(fillStart, end))];
}

const ROUND = 2 * Math.PI;

/** A piece of the cake: from the middle to the edge of the area. */
function sector({ fillStart, fillRange }: Sprite, frame: SpriteFrame, { x, y, width, height }: Rect): Mesh {
  const mesh = new Mesh();
  const range = Math.max(-1, Math.min(1, fillRange)) * ROUND;
  const first = fillStart * ROUND + Math.min(0, range);
  const last = first + Math.abs(range);
  const diagonal = Math.atan2(height, width);
  const angles = [first, last];
  for (let turn = Math.floor(first / ROUND) * ROUND; turn < last; turn += ROUND) {
    for (const corner of [diagonal, Math.PI - diagonal, Math.PI + diagonal, ROUND - diagonal]) {
      if (turn + corner > first && turn + corner < last) angles.push(turn + corner);
    }
  }
  const { rect, picture } = frame;
  const at = (px: number, py: number): Corner => [
    x + px * width,
    y + py * height,
    (rect.x + px * rect.width) / picture.width,
    (rect.y + py * rect.height) / picture.height,
  ];
  const edge = (angle: number): Corner => {
    const dx = Math.cos(angle) / width;
    const dy = -Math.sin(angle) / height;
    const reach = 0.5 / Math.max(Math.abs(dx), Math.abs(dy));
    return at(0.5 + dx * reach, 0.5 + dy * reach);
  };
  mesh.addFan(at(0.5, 0.5), angles.sort((a, b) => a - b).map(edge));
  return mesh;
}
