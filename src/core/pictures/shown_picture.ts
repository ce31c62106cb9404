import type { Sprite, SpriteFrame } from '../../engine';

/** A sprite that shows a picture of the content server. */
export type PictureSprite = Sprite & { _picPath?: string | null };

/** A picture that a sprite holds: one at a time, whoever loads it. */
export class ShownPicture {
  isHeld = true;

  constructor(
    readonly path: string,
    readonly frame: SpriteFrame,
  ) {}

  /** Gives the picture back, once: a second call does nothing. */
  giveBack(): void {
    if (!this.isHeld) return;
    this.isHeld = false;
    kivra.ResMgr.releaseWebRes(`${this.path}.png`);
  }
}

const shown = new WeakMap<Sprite, ShownPicture>();

/** Puts a picture that has just been loaded on a sprite; the one before is given back. */
export function showPicture(sprite: PictureSprite, path: string, frame: SpriteFrame): ShownPicture {
  shown.get(sprite)?.giveBack();
  const picture = new ShownPicture(path, frame);
  shown.set(sprite, picture);
  sprite.spriteFrame = frame;
  sprite._picPath = path;
  return picture;
}

/** Whether a sprite shows the picture of a path, and nobody has put another frame in its place. */
export function isShown(sprite: PictureSprite, path: string): boolean {
  return sprite._picPath === path && sprite.spriteFrame === shown.get(sprite)?.frame;
}

export function clearPicture(sprite: PictureSprite): void {
  shown.get(sprite)?.giveBack();
  shown.delete(sprite);
  sprite._picPath = null;
  sprite.spriteFrame = null;
}
