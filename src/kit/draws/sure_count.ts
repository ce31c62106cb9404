import { Component, type Label, register, type Sprite } from '../../engine';

/** Counts the draws after which a good prize is sure. */
export class sure_count extends Component {
  /** Fills clockwise from the top. */
  spFill!: Sprite;
  lbCount!: Label;

  setCount(drawn: number, most: number, text = String(drawn)): void {
    this.spFill.fillRange = most && -drawn / most;
    this.lbCount.string = text;
  }
}

register(sure_count);
