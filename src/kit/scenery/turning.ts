import { Component, forever, register, rotateBy } from '../../engine';

const ROUND = 360;

/** Turns its node for ever. */
export class turning extends Component {
  /** For a whole turn; below 0 to the left. */
  seconds = 5;

  override onLoad(): void {
    const { seconds } = this;
    this.node.runAction(forever(rotateBy(Math.abs(seconds), Math.sign(seconds) * ROUND)));
  }
}

register(turning);
