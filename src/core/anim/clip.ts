import type { FrameSheet } from '../../../content/schema/animation';
import { type Picture, SpriteFrame } from '../../engine';
import { PICTURE_SCALE } from '../pictures/scale';

export const FRAMES_PER_SECOND = 9;

/** One frame, and how the node stands while it shows. */
export interface Still {
  readonly frame: SpriteFrame;
  readonly anchorX: number;
  readonly anchorY: number;
  readonly scaleX: number;
  readonly scaleY: number;
}

/** Frames in a row, shared by all who play them: whoever wants another name or `loop` takes a copy. */
export interface Clip {
  readonly name: string;
  readonly frames: readonly Still[];
  readonly loop: boolean;
}

/** Cuts a sheet into its clips. Another name starts another clip, also one that was there before. */
export function readClips({ SubTexture }: FrameSheet, picture: Picture): Clip[] {
  const clips: (Clip & { frames: Still[] })[] = [];
  for (const { name: full, x, y, width, height, anchorx, anchory, scalex, scaley } of SubTexture) {
    const [name] = full.split('|');
    if (clips.at(-1)?.name !== name) clips.push({ name, frames: [], loop: true });
    clips.at(-1)!.frames.push({
      frame: new SpriteFrame(picture, { x, y, width, height }, PICTURE_SCALE, null, full),
      anchorX: anchorx,
      anchorY: anchory,
      scaleX: scalex || 1,
      scaleY: scaley || 1,
    });
  }
  return clips;
}
