import { type Color, cssColor, OPAQUE } from '../color';
import type { Rect } from '../geometry';
import { cssFont, swellOf } from '../text/font';
import type { Piece } from '../text/layout';
import { widthsOf } from '../text/measure';
import type { Shadow } from '../widgets/text';

type Context = CanvasRenderingContext2D;

/** How far glyphs may reach out of their line, as a part of the font size. */
const OVERHANG = 0.2;
const UNDERLINE = { below: 0.12, thickness: 0.06 };

/** The rectangle that the ink of a text lies in. */
export function inkRect(pieces: readonly Piece[], shadow: Shadow | null): Rect {
  let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity];
  for (const { x, y, width, height, size, outline } of pieces) {
    const reach = size * OVERHANG + (outline?.width ?? 0);
    left = Math.min(left, x - reach);
    top = Math.min(top, y - reach);
    right = Math.max(right, x + width + reach);
    bottom = Math.max(bottom, y + height + reach);
  }
  const { x = 0, y = 0 } = shadow ?? {};
  return {
    x: left + Math.min(0, x),
    y: top + Math.min(0, y),
    width: right - left + Math.abs(x),
    height: bottom - top + Math.abs(y),
  };
}

/** A clock that runs: each of its texts is seen once. */
const CLOCK = /^\d+(:\d+)+$/;
/** What stays for a minute, and each digit of the seconds. */
const CLOCK_PARTS = /.+:|./g;
/** Letters stand on half units, which are whole pixels of a painting. */
const STEP = 0.5;

/** What is painted by itself: all in one, but the seconds of a clock digit by digit, so that each is painted only once. */
export function separate(pieces: readonly Piece[]): (readonly Piece[])[] {
  const [clock, ...others] = pieces;
  if (others.length || clock.spacing || !CLOCK.test(clock.text)) return [pieces];
  const widthOf = widthsOf(clock);
  let { x } = clock;
  const parts = (clock.text.match(CLOCK_PARTS) ?? []).map((text): Piece => {
    const width = [...text].reduce((sum, char) => sum + widthOf(char), 0) * clock.size;
    const part = { ...clock, text, x: Math.round(x / STEP) * STEP, width };
    x += width;
    return part;
  });
  // once more without outlines, which would cover the letters beside them
  const bare = clock.outline ? parts.map(part => ({ ...part, outline: null })) : [];
  return [...parts, ...bare].map(part => [part]);
}

/** Paints text in units: all outlines first, so that none covers a neighbour's letters. */
export function paintText(context: Context, pieces: readonly Piece[], color: Color, shadow: Shadow | null): void {
  context.lineJoin = 'round';
  context.fontKerning = 'none';
  if (shadow) {
    context.save();
    context.translate(shadow.x, shadow.y);
    for (const piece of pieces) paintOutline(context, piece, shadow.color);
    for (const piece of pieces) paintPiece(context, piece, shadow.color);
    context.restore();
    fade(context, shadow.opacity / OPAQUE);
  }
  for (const piece of pieces) paintOutline(context, piece, piece.outline?.color ?? 0);
  for (const piece of pieces) paintPiece(context, piece, piece.color ?? color);
}

/** Makes all that has been painted so far that much fainter. */
function fade(context: Context, opacity: number): void {
  context.save();
  context.resetTransform();
  context.globalCompositeOperation = 'destination-in';
  context.fillStyle = `rgba(0,0,0,${opacity})`;
  context.fillRect(0, 0, context.canvas.width, context.canvas.height);
  context.restore();
}

function paintOutline(context: Context, piece: Piece, color: Color): void {
  if (!piece.outline || piece.image) return;
  context.strokeStyle = cssColor(color);
  context.lineWidth = 2 * piece.outline.width + swellOf(piece) * piece.size;
  write(context, piece, (text, x) => context.strokeText(text, x, piece.baseline));
}

function paintPiece(context: Context, piece: Piece, color: Color): void {
  const { x, y, width, height, size, baseline, image } = piece;
  if (image) {
    const { rect, picture } = image;
    const imageHeight = (width * rect.height) / rect.width;
    const top = y + (height - imageHeight) / 2;
    if (picture.source) {
      context.drawImage(picture.source, rect.x, rect.y, rect.width, rect.height, x, top, width, imageHeight);
    }
    return;
  }
  context.fillStyle = context.strokeStyle = cssColor(color);
  context.lineWidth = swellOf(piece) * size;
  write(context, piece, (text, left) => {
    context.fillText(text, left, baseline);
    if (swellOf(piece)) context.strokeText(text, left, baseline);
  });
  if (piece.underline) context.fillRect(x, baseline + size * UNDERLINE.below, width, size * UNDERLINE.thickness);
}

function write(context: Context, piece: Piece, draw: (text: string, x: number) => void): void {
  context.font = cssFont(piece, piece.size);
  context.save();
  context.translate(piece.x, 0);
  context.scale(piece.narrow, 1);
  if (piece.spacing) {
    const widthOf = widthsOf(piece);
    let x = 0;
    for (const char of piece.text) {
      draw(char, x);
      x += widthOf(char) * piece.size + piece.spacing;
    }
  } else draw(piece.text, 0);
  context.restore();
}
