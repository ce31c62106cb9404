import { Component, frameByName, type Label, type Node, register, Sprite } from '../engine';

/** Rim of the bar around what fills it. */
const RIM = 4;

/** Jade for own gains and hit points, red for an enemy's, gold for rewards. */
export type BarRole = 'jade' | 'red' | 'gold';

/** Shows how far something has come. */
export class progress_bar extends Component {
  ndFill!: Node;
  lbText!: Label;

  /** `share` from 0 to 1. */
  setProgress(share: number, text = ''): void {
    const { ndFill, lbText, node } = this;
    const room = node.width - 2 * RIM;
    ndFill.active = share > 0;
    // below its own height the rounded ends would lie over each other
    ndFill.width = Math.max(ndFill.height, room * Math.min(1, share));
    lbText.string = text;
  }

  /** So much of a whole, in numbers as well. */
  setCount(count: number, whole: number): void {
    this.setProgress(whole && count / whole, `${count}/${whole}`);
  }

  setRole(role: BarRole): void {
    this.ndFill.getComponent(Sprite)!.spriteFrame = frameByName(`bar-${role}`);
  }
}

register(progress_bar);
