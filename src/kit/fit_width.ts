import { Component, register } from '../engine';

/** Makes its node smaller while what stands in it is wider than the room. */
export class fit_width extends Component {
  room = 0;

  override onLoad(): void {
    this.node.children[0].on('size-changed', this.fit, this);
    this.fit();
  }

  private fit(): void {
    this.node.scale = Math.min(1, this.room / Math.max(1, this.node.children[0].width));
  }
}

register(fit_width);
