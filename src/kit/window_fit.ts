import { Component, type Node, register } from '../engine';

/** Between the edges of a popup and what it holds: the title hangs in above. */
const MARGINS = 58 + 50;

/** Keeps a popup's window as high as what stands in it. */
export class window_fit extends Component {
  frame!: Node;

  override onLoad(): void {
    this.node.on('size-changed', this.fit, this);
    this.fit();
  }

  private fit(): void {
    this.frame.height = this.node.height + MARGINS;
  }
}

register(window_fit);
