import { Component, type Label, type Node, register, scaleTo, sequence } from '../../../engine';

/** A step of sublimation on its road. */
export class vein_node extends Component {
  ndOn!: Node;
  ndOff!: Node;
  ndGain!: Node;
  lbGain!: Label;

  /** The next one to be lit tells what it gives. */
  show(isLit: boolean, gain: string): void {
    this.ndOn.active = isLit;
    this.ndOff.active = !isLit;
    this.ndGain.active = !!gain;
    this.lbGain.string = gain;
  }

  swell(): void {
    this.ndOn.scale = 0.6;
    this.ndOn.runAction(sequence(scaleTo(0.2, 1.15), scaleTo(0.15, 1)));
  }
}

register(vein_node);
