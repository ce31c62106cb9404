import { Component, type Label, type RichText, register } from '../engine';

/** Keeps its node as high as a text in it, which may need another line when its font comes late. */
export class fit_height extends Component {
  text!: Label | RichText;
  /** Height of the node besides its text. */
  margins = 0;
  lowest = 0;

  override onLoad(): void {
    this.text.node.on('size-changed', this.measure, this);
    this.node.measureBy(this);
    this.measure();
  }

  measure(): void {
    this.node.height = Math.max(this.lowest, this.text.node.height + this.margins);
  }
}

register(fit_height);
