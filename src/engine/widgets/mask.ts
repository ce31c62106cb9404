import { Component } from '../component';

type Shape = 'rect' | 'ellipse' | 'hole';

/** Cuts off what the nodes below show outside of this node, or inside of it where it is a hole. */
export class Mask extends Component {
  static override readonly copied = ['type'];
  private shape: Shape = 'rect';

  get type(): Shape {
    return this.shape;
  }
  set type(shape: Shape) {
    this.shape = shape;
    if (this.awake) this.onEnable();
  }

  override onEnable(): void {
    this.node.clips = this.shape === 'rect' || this.shape;
  }

  override onDisable(): void {
    this.node.clips = false;
  }
}
