import { Component, easeInOut, forever, moveBy, register, sequence } from '../../engine';

const [SECONDS, RISE] = [0.8, 6];

/** Bobs up and down as long as it is there. */
export class floating extends Component {
  override onLoad(): void {
    const soft = easeInOut(2);
    this.node.runAction(forever(sequence(moveBy(SECONDS, 0, RISE, soft), moveBy(SECONDS, 0, -RISE, soft))));
  }
}

register(floating);
