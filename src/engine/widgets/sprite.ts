import type { SpriteFrame } from '../assets/picture';
import { Visual, watched } from './visual';

/** `sliced` keeps the size of the frame's borders, `tiled` repeats it, `filled` shows a part of it. */
export type SpriteType = 'simple' | 'sliced' | 'tiled' | 'filled';
export type FillType = 'horizontal' | 'vertical' | 'radial';
export type Blend = 'normal' | 'add';
/** 1 is grey; 2 a negative in grey, without gaps, tint or transparency. */
export type SpriteState = 0 | 1 | 2;

/** Shows a picture or a part of one, tinted with the node's colour. */
export class Sprite extends Visual {
  declare spriteFrame: SpriteFrame | null;
  /** Unless set: sliced when the frame has borders, else simple. */
  declare type: SpriteType | null;
  /** `raw`: the node takes the size of each frame it gets; `auto`: as long as nobody gives it another one. */
  declare sizeMode: 'auto' | 'raw' | 'custom';
  declare fillType: FillType;
  /** Where the visible part begins, 0 to 1: from the left, from the bottom, or round from the right, counterclockwise. */
  declare fillStart: number;
  /** How much of the whole is visible, -1 to 1; a negative part lies on the other side of the start. */
  declare fillRange: number;
  declare blend: Blend;
  declare state: SpriteState;

  static override readonly copied = watched<Sprite>(Sprite, {
    sizeMode: 'auto',
    spriteFrame: null,
    type: null,
    fillType: 'horizontal',
    fillStart: 0,
    fillRange: 1,
    blend: 'normal',
    state: 0,
  });

  private last: SpriteFrame | undefined;

  setState(state: SpriteState): void {
    this.state = state;
  }

  getState(): SpriteState {
    return this.state;
  }

  override changed(field?: string): void {
    super.changed();
    if (field === 'spriteFrame' || field === 'sizeMode') this.takeSize();
  }

  private takeSize(): void {
    const { node, spriteFrame: frame, sizeMode, last } = this;
    if (!node || !frame) return;
    this.last = frame;
    if (sizeMode === 'custom') return;
    const isOwn = last ? node.width === last.width && node.height === last.height : !node.width && !node.height;
    if (sizeMode === 'raw' || (sizeMode === 'auto' && isOwn)) node.setSize(frame.width, frame.height);
  }
}
