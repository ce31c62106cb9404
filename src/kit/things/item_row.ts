import { Component, delay, type Node, register, scaleTo, sequence } from '../../engine';
import { drawEach } from '../copies';
import { type CellItem, item_cell } from './item_cell';

/** Seconds between two items that appear one after the other. */
const GAP = 0.1;

/** As many cells as there are items. */
export class item_row extends Component {
  /** Holds a cell; copied for each item. */
  ndItem!: Node;

  /** `pops`: they appear one after the other. */
  setItems(items: readonly CellItem[], pops = false): void {
    drawEach(this.ndItem, item_cell, items, (cell, item, place) => {
      cell.setItem(item);
      if (pops) pop(cell.node, place * GAP);
    });
  }
}

function pop(node: Node, wait: number): void {
  node.scale = 0;
  node.runAction(sequence(delay(wait), scaleTo(0.12, 1.2), scaleTo(0.08, 1)));
}

register(item_row);
