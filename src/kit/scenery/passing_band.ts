import { Component, forever, moveBy, register, sequence } from '../../engine';

/** Lets its node pass by to the left, and start again after each `length`. */
export class passing_band extends Component {
  length = 0;
  /** How long it takes to pass by one length. */
  seconds = 0;

  override onLoad(): void {
    const { length, seconds } = this;
    this.node.runAction(forever(sequence(moveBy(seconds, -length, 0), moveBy(0, length, 0))));
  }
}

register(passing_band);
