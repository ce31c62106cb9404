import { Component, fadeIn, fadeOut, forever, register, sequence } from '../../engine';

const HALF_SECONDS = 0.5;

/** Makes its node blink softly, without end. */
export class Shine extends Component {
  override onLoad(): void {
    this.node.runAction(forever(sequence(fadeOut(HALF_SECONDS), fadeIn(HALF_SECONDS))));
  }
}

register(Shine);
