import type { Rect } from '../geometry';

/** A decoded image. `source` is null where nothing draws. */
export class Picture {
  /** Whatever the renderer made of it. */
  drawing: { destroy(): void } | undefined;

  constructor(
    readonly url: string,
    readonly width: number,
    readonly height: number,
    public source: ImageBitmap | HTMLImageElement | HTMLCanvasElement | null = null,
  ) {}
}

/** Gives back the memory of a picture that nobody shows any more. */
export function release(picture: Picture): void {
  picture.drawing?.destroy();
  picture.drawing = undefined;
  if (picture.source && 'close' in picture.source) picture.source.close();
  picture.source = null;
}

/** Border widths in units. Where both borders of a direction are 0 the piece scales as a whole in that direction. */
export type Inset = readonly [left: number, right: number, top: number, bottom: number];

/** A part of a picture (in its pixels, from the upper left corner), drawn with `scale` pixels a unit. */
export class SpriteFrame {
  readonly width: number;
  readonly height: number;

  constructor(
    readonly picture: Picture,
    readonly rect: Rect = { x: 0, y: 0, width: picture.width, height: picture.height },
    readonly scale = 1,
    readonly inset: Inset | null = null,
    readonly name = '',
  ) {
    this.width = rect.width / scale;
    this.height = rect.height / scale;
  }
}

/** Frames that share one picture, by name. */
export interface Atlas {
  readonly picture: Picture;
  readonly frames: ReadonlyMap<string, SpriteFrame>;
}
