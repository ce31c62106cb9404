import type { Texture } from 'pixi.js';
import { hasPicture } from '../assets/sheet';
import { type Color, WHITE } from '../color';
import type { Rect } from '../geometry';
import { fontRevision } from '../text/font';
import type { Piece } from '../text/layout';
import { Fill } from '../widgets/fill';
import { Sprite } from '../widgets/sprite';
import { type Shadow, TextVisual } from '../widgets/text';
import type { Visual } from '../widgets/visual';
import { inkRect, paintText, separate } from './letters';
import type { Mesh } from './mesh';
import { frameOf, type Painting, type Sheets } from './sheets';
import { frameMesh, spriteMesh } from './sprite_mesh';
import type { Look } from './surface';
import { textureOf } from './textures';
import type { Uploads } from './uploads';

/** What to draw for a node, and the paintings it uses. */
export interface Appearance {
  readonly looks: Look[];
  readonly paintings: Painting[];
}

export const NOTHING: Appearance = { looks: [], paintings: [] };

/** Pixels a unit of what is painted here. */
const DENSITY = 2;
/** The largest single painting, in units. */
const TILE = { width: 1000, height: 250 };

/** Turns visual components into triangles. */
export class Artist {
  constructor(
    private readonly sheets: Sheets,
    private readonly uploads: Uploads,
  ) {}

  /** How a component looks in `area` (y down, from the node's anchor point). */
  show(visual: Visual, area: Rect): Appearance {
    if (visual instanceof Sprite) return this.showSprite(visual, area);
    if (visual instanceof TextVisual) return this.showText(visual, area);
    if (visual instanceof Fill) return this.showFill(visual, area);
    return NOTHING;
  }

  private showSprite(sprite: Sprite, area: Rect): Appearance {
    const { spriteFrame: frame, blend, state } = sprite;
    if (!frame || !hasPicture(frame.picture, () => sprite.isValid && sprite.changed())) return NOTHING;
    if (!frame.picture.drawing && !this.uploads.admits(sprite, frame.picture)) return NOTHING;
    const texture = textureOf(frame);
    if (!texture) return NOTHING;
    const mesh = spriteMesh(sprite, frame, area);
    return { looks: [{ texture, mesh, tint: sprite.node.color, state, blend }], paintings: [] };
  }

  private showFill({ radius, node }: Fill, area: Rect): Appearance {
    const size = Math.ceil(2 * radius * DENSITY) || 1;
    const painting = this.sheets.take(`disc ${radius}`, size, size, context => {
      context.fillStyle = '#fff';
      context.beginPath();
      if (radius) context.arc(size / 2, size / 2, size / 2, 0, 2 * Math.PI);
      else context.rect(-1, -1, size + 2, size + 2);
      context.fill();
    });
    const frame = frameOf(painting, DENSITY, radius ? [radius, radius, radius, radius] : null);
    return { looks: [look(painting.sheet.texture, frameMesh(frame, area), node.color)], paintings: [painting] };
  }

  private showText(text: TextVisual, area: Rect): Appearance {
    const { shadow, ready } = text;
    const { pieces, clips } = text.layout;
    const { color } = text.node;
    if (!ready || !pieces.some(piece => piece.text.trim())) return NOTHING;
    if (!this.uploads.admits(text, text)) return NOTHING;
    const looks: Look[] = [];
    const paintings: Painting[] = [];
    for (const part of shadow || clips ? [pieces] : separate(pieces)) {
      const ink = clips ? { x: 0, y: 0, width: area.width, height: area.height } : inkRect(part, shadow);
      this.paint(part, color, shadow, ink, area, { looks, paintings });
    }
    return { looks, paintings };
  }

  private paint(
    pieces: readonly Piece[],
    color: Color,
    shadow: Shadow | null,
    ink: Rect,
    area: Rect,
    { looks, paintings }: Appearance,
  ): void {
    const key = [color, fontRevision, JSON.stringify(shadow), ...pieces.map(piece => keyOf(piece, ink))].join();
    for (const { x, y, width, height } of tilesOf(ink)) {
      const size = [Math.ceil(width * DENSITY), Math.ceil(height * DENSITY)] as const;
      const painting = this.sheets.take([x - ink.x, y - ink.y, size, key].join(), ...size, context => {
        context.scale(DENSITY, DENSITY);
        context.translate(-x, -y);
        paintText(context, pieces, color, shadow);
      });
      const frame = frameOf(painting, DENSITY);
      const place = { x: area.x + x, y: area.y + y, width: frame.width, height: frame.height };
      looks.push(look(painting.sheet.texture, frameMesh(frame, place), WHITE));
      paintings.push(painting);
    }
  }
}

/** Cuts what is too large for one painting. */
function* tilesOf({ x, y, width, height }: Rect): Generator<Rect> {
  for (let top = 0; top < height; top += TILE.height) {
    for (let left = 0; left < width; left += TILE.width) {
      const size = { width: Math.min(TILE.width, width - left), height: Math.min(TILE.height, height - top) };
      yield { x: x + left, y: y + top, ...size };
    }
  }
}

function look(texture: Texture, mesh: Mesh, tint: Color): Look {
  return { texture, mesh, tint, state: 0, blend: 'normal' };
}

/** Tells painted pieces apart, wherever in a larger area they stand. */
function keyOf(piece: Piece, ink: Rect): string {
  const { text, x, baseline, size, narrow, role, weight, italic, color, outline, spacing, underline, image } = piece;
  const place = `${Math.fround(x - ink.x)}|${Math.fround(baseline - ink.y)}|${Math.fround(size)}|${narrow}`;
  const style = `${role}|${weight}|${italic}|${color}|${outline?.width}|${outline?.color}|${spacing}|${underline}`;
  return `${text}|${place}|${style}|${image?.picture.url}|${image?.name}`;
}
