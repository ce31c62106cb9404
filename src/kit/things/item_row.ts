import { Component, cloneNode, delay, type Node, register, scaleTo, sequence } from '../../engine';
import { type CellItem, item_cell } from './item_cell';

/** Seconds between two items that appear one after the other. */
const GAP = 0.1;

/** As many cells as there are items. */
export class item_row extends Component {
  /** Holds a cell; copied for each item. */
  ndItem!: Node;
  private readonly cells: item_cell[] = [];

  /** `pops`: they appear one after the other. */
  setItems(items: readonly CellItem[], pops = false): void {
    while (this.cells.length < items.length) this.addCell();
    this.cells.forEach((cell, place) => {
      const item = items[place];
      (cell.node.parent as Node).active = !!item;
      if (!item) return;
      cell.setItem(item);
      if (pops) pop(cell.node, place * GAP);
    });
  }

  private addCell(): void {
    const holder = cloneNode(this.ndItem);
    this.node.addChild(holder);
    this.cells.push(holder.getComponentsInChildren(item_cell)[0]);
  }
}

function pop(node: Node, wait: number): void {
  node.scale = 0;
  node.runAction(sequence(delay(wait), scaleTo(0.12, 1.2), scaleTo(0.08, 1)));
}

register(item_row);
