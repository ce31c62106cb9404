import { ExtensionType, extensions, type GLTextureUploader, ImageSource } from 'pixi.js';
import type { Rect } from '../geometry';

/** Around each piece: the card mixes in what lies beside it. */
const MARGIN = 1;
const METHOD = 'pieces';

/** Those that somebody shows more of than the graphics card has. */
const waiting = new Set<PieceSource>();

/** A picture of which the graphics card only gets what is shown: few pieces of a sheet stand on one screen. */
export class PieceSource extends ImageSource {
  override uploadMethodId = METHOD;
  private readonly shown: Rect[] = [];
  private fresh: Rect[] = [];

  /** Has a part of the picture there for the next drawing. */
  show(part: Rect): void {
    if (this.shown.some(each => holds(each, part))) return;
    this.shown.push(part);
    this.fresh.push(part);
    waiting.add(this);
  }

  /** What the card still misses; all that is shown, if it has nothing yet. */
  missing(isNew: boolean): readonly Rect[] {
    const { fresh } = this;
    this.fresh = [];
    return isNew ? this.shown : fresh;
  }
}

/** Brings what has been asked for since the last drawing. */
export function bringPieces(): void {
  for (const source of waiting) source.update();
  waiting.clear();
}

function holds(one: Rect, other: Rect): boolean {
  return (
    one.x <= other.x &&
    one.y <= other.y &&
    one.x + one.width >= other.x + other.width &&
    one.y + one.height >= other.y + other.height
  );
}

const uploader: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: METHOD },
  id: METHOD,
  upload(source, texture, gl, version) {
    const pieces = source as PieceSource;
    const { pixelWidth: width, pixelHeight: height, resource } = pieces;
    const { target, internalFormat, format, type } = texture;
    const whole = { x: 0, y: 0, width, height };
    // only WebGL 2 takes a part of a picture
    if (version !== 2) pieces.show(whole);
    const isNew = texture.width !== width || texture.height !== height;
    texture.width = width;
    texture.height = height;
    const parts = pieces.missing(isNew);
    if (parts.some(part => holds(part, whole))) {
      gl.texImage2D(target, 0, internalFormat, format, type, resource as ImageBitmap);
      return;
    }
    if (isNew) gl.texImage2D(target, 0, internalFormat, width, height, 0, format, type, null);
    const card = gl as WebGL2RenderingContext;
    for (const part of parts) {
      const [left, top] = [part.x, part.y].map(start => Math.max(0, Math.floor(start) - MARGIN));
      const right = Math.min(width, Math.ceil(part.x + part.width) + MARGIN);
      const bottom = Math.min(height, Math.ceil(part.y + part.height) + MARGIN);
      card.pixelStorei(card.UNPACK_SKIP_PIXELS, left);
      card.pixelStorei(card.UNPACK_SKIP_ROWS, top);
      card.texSubImage2D(target, 0, left, top, right - left, bottom - top, format, type, resource as ImageBitmap);
    }
    card.pixelStorei(card.UNPACK_SKIP_PIXELS, 0);
    card.pixelStorei(card.UNPACK_SKIP_ROWS, 0);
  },
};
extensions.add(uploader);
