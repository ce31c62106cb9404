import { Component, type Node, register } from '../engine';

const GAP = 12;

/** Ends the texts of a row before what stands at its right end, whatever that is. */
export class row_texts extends Component {
  /** They become smaller where they do not fit. */
  texts!: Node[];
  ndEnd!: Node;
  /** Where the texts begin, and how far the end stands from the edge. */
  left = 0;
  right = 0;

  override onLoad(): void {
    this.ndEnd.on('size-changed', this.fit, this);
    this.node.on('size-changed', this.fit, this);
    this.fit();
  }

  private fit(): void {
    const end = this.right + (this.ndEnd.width ? this.ndEnd.width + GAP : 0);
    for (const text of this.texts) text.width = this.node.width - this.left - end;
  }
}

register(row_texts);
