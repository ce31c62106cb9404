import { ImageSource, Texture } from 'pixi.js';
import type { Picture } from '../assets/picture';

type Source = NonNullable<Picture['source']>;

/** Called when a texture is gone that may still be on screen. */
let changed = () => {};

export function onTextureLoss(callback: () => void): void {
  changed = callback;
}

/** The one texture of a picture, however many nodes show it. */
class PictureTexture extends Texture {
  constructor(source: Source) {
    super({ source: new ImageSource({ resource: source }) });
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
