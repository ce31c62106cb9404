import { ExtensionType, extensions, type GLTextureUploader, ImageSource } from 'pixi.js';
import type { Rect } from '../geometry';
import { holds, Pieces } from './pieces';

/** Around each piece: the card mixes in what lies beside it. */
const MARGIN = 1;
const METHOD = 'pieces';

/** Those that show more than the graphics card has. */
const waiting = new Set<PieceSource>();

/** A picture of which the graphics card only gets what is shown: few pieces of a sheet stand on one screen. */
export class PieceSource extends ImageSource {
  override uploadMethodId = METHOD;
  readonly pieces = new Pieces();

  /** Has a part of the picture there for the next drawing. */
  show(part: Rect): void {
    if (this.pieces.add(part)) waiting.add(this);
  }
}

/** Brings what has been asked for since the last drawing. */
export function bringPieces(): void {
  if (!waiting.size) return;
  for (const source of waiting) source.update();
  waiting.clear();
}

const uploader: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: METHOD },
  id: METHOD,
  upload(source, texture, gl, version) {
    const { pixelWidth: width, pixelHeight: height, resource, pieces } = source as PieceSource;
    const { target, internalFormat, format, type } = texture;
    const whole = { x: 0, y: 0, width, height };
    // only WebGL 2 takes a part of a picture
    if (version !== 2) pieces.add(whole);
    const isNew = texture.width !== width;
    texture.width = width;
    texture.height = height;
    const parts = pieces.take(isNew);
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
