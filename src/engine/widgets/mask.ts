import { Component } from '../component';

/** Cuts off what the nodes below show outside of this node. */
export class Mask extends Component {
  static override readonly copied = ['type'];
  private shape: 'rect' | 'ellipse' = 'rect';

  get type(): 'rect' | 'ellipse' {
    return this.shape;
  }
  set type(shape: 'rect' | 'ellipse') {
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
