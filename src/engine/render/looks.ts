import type { Texture } from 'pixi.js';
import { type Color, WHITE } from '../color';
import type { Rect } from '../geometry';
import type { Piece } from '../text/layout';
import { Fill } from '../widgets/fill';
import { Sprite } from '../widgets/sprite';
import { TextVisual } from '../widgets/text';
import type { Visual } from '../widgets/visual';
import { inkRect, paintText } from './letters';
import type { Mesh } from './mesh';
import { frameOf, type Painting, type Sheets } from './sheets';
import { frameMesh, spriteMesh } from './sprite_mesh';
import type { Look } from './surface';
import { textureOf } from './textures';

/** What to draw for a node, and the paintings it uses. */
export interface Appearance {
  readonly looks: Look[];
  readonly paintings: Painting[];
}

export const NOTHING: Appearance = { looks: [], paintings: [] };

/** Pixels of the largest single painting. */
const TILE = { width: 2000, height: 500 };

/** Turns visual components into triangles. */
export class Artist {
  /** Pixels a unit of what is painted here. */
  density = 2;

  constructor(private readonly sheets: Sheets) {}

  /** How a component looks in `area` (y down, from the node's anchor point). */
  show(visual: Visual, area: Rect): Appearance {
    if (visual instanceof Sprite) return this.showSprite(visual, area);
    if (visual instanceof TextVisual) return this.showText(visual, area);
    if (visual instanceof Fill) return this.showFill(visual, area);
    return NOTHING;
  }

  private showSprite(sprite: Sprite, area: Rect): Appearance {
    const { spriteFrame: frame, blend, state } = sprite;
    const texture = frame && textureOf(frame.picture);
    if (!texture) return NOTHING;
    const mesh = spriteMesh(sprite, frame, area);
    return { looks: [{ texture, mesh, tint: sprite.node.color, grey: state === 1, blend }], paintings: [] };
  }

  private showFill({ radius, node }: Fill, area: Rect): Appearance {
    const { density } = this;
    const size = Math.ceil(2 * radius * density) || 1;
    const painting = this.sheets.take(`disc ${size}`, size, size, context => {
      context.fillStyle = '#fff';
      if (radius) context.arc(size / 2, size / 2, size / 2, 0, 2 * Math.PI);
      else context.rect(-1, -1, size + 2, size + 2);
      context.fill();
    });
    const frame = frameOf(painting, density, radius ? [radius, radius, radius, radius] : null);
    return { looks: [look(painting.sheet.texture, frameMesh(frame, area), node.color)], paintings: [painting] };
  }

  /** A long text is cut into several paintings. */
  private showText(text: TextVisual, area: Rect): Appearance {
    const { layout, shadow, node } = text;
    const { sheets, density } = this;
    if (!text.ready || !layout.pieces.some(piece => piece.text.trim())) return NOTHING;
    const ink = layout.clips ? { x: 0, y: 0, width: area.width, height: area.height } : inkRect(layout.pieces, shadow);
    const key = [density, node.color, JSON.stringify(shadow), ...layout.pieces.map(piece => keyOf(piece, ink))].join();
    const looks: Look[] = [];
    const paintings: Painting[] = [];
    for (let top = 0; top < ink.height; top += TILE.height / density) {
      for (let left = 0; left < ink.width; left += TILE.width / density) {
        const width = Math.ceil(Math.min(TILE.width, (ink.width - left) * density));
        const height = Math.ceil(Math.min(TILE.height, (ink.height - top) * density));
        const painting = sheets.take(`${left} ${top} ${width} ${height} ${key}`, width, height, context => {
          context.scale(density, density);
          context.translate(-ink.x - left, -ink.y - top);
          paintText(context, layout.pieces, node.color, shadow);
        });
        const place = {
          x: area.x + ink.x + left,
          y: area.y + ink.y + top,
          width: width / density,
          height: height / density,
        };
        looks.push(look(painting.sheet.texture, frameMesh(frameOf(painting, density), place), WHITE));
        paintings.push(painting);
      }
    }
    return { looks, paintings };
  }
}

function look(texture: Texture, mesh: Mesh, tint: Color): Look {
  return { texture, mesh, tint, grey: false, blend: 'normal' };
}

/** Tells painted pieces apart, wherever in a larger area they stand. */
function keyOf(piece: Piece, ink: Rect): string {
  const { text, x, baseline, size, role, weight, italic, color, outline, spacing, underline, image } = piece;
  const place = [x - ink.x, baseline - ink.y, size].map(Math.fround);
  const style = [role, weight, italic, color, outline?.width, outline?.color, spacing, underline];
  return [text, ...place, ...style, image?.picture.url, image?.name].join('|');
}
