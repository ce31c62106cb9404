import { join } from 'node:path';
import sharp from 'sharp';
import { sheets } from '../content/made/kit.json';
import {
  type Color,
  Fill,
  Label,
  middleOf,
  type Node,
  type Point,
  type Rect,
  RichText,
  Sprite,
  type SpriteFrame,
  scene,
} from '../src/engine';

const ATLAS = join(import.meta.dirname, '../content/made/atlas');
const INK = 0x192041;
/** Silk and whatever is made of it: light, and warmer than a sky. */
const SILK = { light: 170, warmth: 20 };
/** With less contrast nobody reads a text. */
const READABLE = 2.5;
/** Where a picture is paler, what lies below it counts. */
const DENSE = 128;
/** Light over a dimmed screen. */
const GLOWS = new Set(['glow', 'card-burst']);

type Light = readonly [red: number, green: number, blue: number, alpha?: number];
type Pixel = Required<Light>;
/** Of a picture that is not looked at. */
const UNSEEN: Pixel = [0, 0, 0, 255];

interface Painted {
  data: Buffer;
  width: number;
}

/** What lies below a text: a piece of the kit, a plain colour, or a picture that is not looked at. */
interface Ground {
  node: Node;
  /** Null while it is still to come. */
  frame?: SpriteFrame | null;
  /** What is seen of it: lists hide what they have scrolled past. */
  seen: Rect;
}

/** The pictures of the kit, pixel by pixel. */
export async function readKit(): Promise<ReadonlyMap<string, Painted>> {
  const read = async (name: string): Promise<[string, Painted]> => {
    const picture = sharp(join(ATLAS, `${name}.webp`))
      .ensureAlpha()
      .raw();
    const { data, info } = await picture.toBuffer({ resolveWithObject: true });
    return [name, { data, width: info.width }];
  };
  return new Map(await Promise.all(Object.keys(sheets).map(read)));
}

/** Texts that are hard to read: on silk a rim of ink makes them blots, elsewhere deep colours are lost. */
export function blotsIn(tree: Node, kit: ReadonlyMap<string, Painted>): string[] {
  const found: string[] = [];
  const grounds: Ground[] = [];
  const look = (node: Node, around: Rect) => {
    if (!node.active || node.opacity < DENSE) return;
    const seen = node.clips ? node.worldRect : around;
    const frame = node.getComponent(Sprite)?.spriteFrame;
    if (!GLOWS.has(frame?.name ?? '') && (frame !== undefined || node.getComponent(Fill)))
      grounds.push({ node, frame, seen });
    const text = node.getComponent(Label) ?? node.getComponent(RichText);
    if (text?.string && holds(seen, node.worldRect)) {
      const isBelow = (ground: Ground) => [ground.node.worldRect, ground.seen].every(it => holds(it, node.worldRect));
      const below = grounds.findLast(ground => isBelow(ground) && pixel(ground, node)[3] > DENSE);
      const isBlot = (ground: Pixel) => text.outline?.color === INK && isSilk(ground);
      if (below && (isBlot(pixel(below, node)) || isFaint(text, pixel(below, node))))
        found.push(`${text.string} on ${below.frame?.name ?? 'a fill'}`);
    }
    for (const child of node.children) look(child, seen);
  };
  const pixel = ({ node, frame }: Ground, text: Node): Pixel => {
    if (frame === undefined) return [...channels(node.color as Color), 255];
    const sheet = frame && kit.get(frame.picture.url.replace(/^.*\/|\.webp.*$/g, ''));
    return sheet ? pixelAt(sheet, frame, node.worldRect, middleOf(text.worldRect)) : UNSEEN;
  };
  look(tree, scene.worldRect);
  return found;
}

function pixelAt({ data, width }: Painted, frame: SpriteFrame, shown: Rect, at: Point): Pixel {
  const { rect, inset } = frame;
  const [left, right, top, bottom] = inset ?? [];
  const across = partAt(at.x - shown.x, shown.width, frame.width, left, right);
  const down = partAt(shown.y + shown.height - at.y, shown.height, frame.height, top, bottom);
  const place = Math.floor(rect.y + down * rect.height) * width + Math.floor(rect.x + across * rect.width);
  return [...data.subarray(place * 4, place * 4 + 4)] as unknown as Pixel;
}

/** Which part of a picture is shown so far from its border. What stretches shows its middle between its borders. */
function partAt(way: number, shown: number, size: number, near?: number, far?: number): number {
  if (near === undefined || far === undefined) return way / shown;
  if (way < near) return way / size;
  return shown - way < far ? 1 - (shown - way) / size : 0.5;
}

const channels = (color: Color) => [color >> 16, (color >> 8) & 255, color & 255] as const;

const isSilk = ([red, green, blue]: Pixel) => (red + green + blue) / 3 > SILK.light && red - blue > SILK.warmth;

/** Whether neither the letters nor their rim stand out. Markup has colours of its own. */
function isFaint({ string, node, outline }: Label | RichText, ground: Pixel): boolean {
  if (ground === UNSEEN || string.includes('<color')) return false;
  const letters = channels(node.color as Color);
  const rim = outline && channels(outline.color as Color);
  const byRim = rim ? Math.min(contrast(rim, ground), contrast(letters, rim)) : 0;
  return Math.max(contrast(letters, ground), byRim) < READABLE;
}

/** As the guidelines for accessible pages measure it. */
function contrast(one: Light, other: Light): number {
  const [dark, bright] = [one, other].map(brightnessOf).sort((a, b) => a - b);
  return (bright + 0.05) / (dark + 0.05);
}

function brightnessOf([red, green, blue]: Light): number {
  const [r, g, b] = [red, green, blue].map(each => (each / 255) ** 2.2);
  return 0.2126 * r + 0.7152 * g + 0.0722 * b;
}

/** Whether a text stands on a picture with its whole width: on a bar that fills it stands on the track. */
function holds(ground: Rect, text: Rect): boolean {
  const { y } = middleOf(text);
  const isAcross = text.x >= ground.x && text.x + text.width <= ground.x + ground.width;
  return isAcross && y >= ground.y && y <= ground.y + ground.height;
}
