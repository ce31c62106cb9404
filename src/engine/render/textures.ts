import { ImageSource, Texture } from 'pixi.js';
import type { Picture } from '../assets/picture';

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
    super({ source: new ImageSource({ resource: source, autoGenerateMipmaps: isSmall }) });
  }

  override destroy(): void {
    const { source } = this;
    this.source = Texture.EMPTY.source;
    source.destroy();
    changed();
  }
}

export function textureOf(picture: Picture): Texture | undefined {
  if (picture.source) picture.drawing ??= new PictureTexture(picture.source);
  return picture.drawing as PictureTexture | undefined;
}
