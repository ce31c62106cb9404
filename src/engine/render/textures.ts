import { ImageSource, Texture } from 'pixi.js';
import type { Picture, SpriteFrame } from '../assets/picture';
import { PieceSource } from './piece_source';

type Source = NonNullable<Picture['source']>;

/** Pixels. Heads and icons also stand in cells much smaller than they are, and would lose their lines there. */
const SMALL = 512;

/** Called when a texture is gone that may still be on screen. */
let changed = () => {};

export function onTextureLoss(callback: () => void): void {
  changed = callback;
}

/** The one texture of a picture, however many nodes show it. */
class PictureTexture extends Texture {
  constructor(source: Source) {
    const isSmall = source.width <= SMALL && source.height <= SMALL;
    super({
      source: isSmall
        ? new ImageSource({ resource: source, autoGenerateMipmaps: true })
        : new PieceSource({ resource: source }),
    });
  }

  override destroy(): void {
    const { source } = this;
    this.source = Texture.EMPTY.source;
    source.destroy();
    changed();
  }
}

/** The texture on which a frame stands. */
export function textureOf({ picture, rect }: SpriteFrame): Texture | undefined {
  if (picture.source) picture.drawing ??= new PictureTexture(picture.source);
  const texture = picture.drawing as PictureTexture | undefined;
  if (texture?.source instanceof PieceSource) texture.source.show(rect);
  return texture;
}
