import { Component, type Node, register } from '../../../engine';
import type { CellItem } from '../../../kit/things/item_cell';
import type { item_row } from '../../../kit/things/item_row';

const IN_A_ROW = 4;
const ROW = 168;
/** More rows scroll. */
const MOST_ROWS = 3;
const MARGINS = 122;

/** Things on a scroll that is as long as they need. */
export class reward_scroll extends Component {
  items!: item_row;
  ndView!: Node;

  /** `pops`: they appear one after the other. */
  setItems(items: readonly CellItem[], pops = true): void {
    const rows = Math.max(1, Math.min(MOST_ROWS, Math.ceil(items.length / IN_A_ROW)));
    this.ndView.height = rows * ROW;
    this.node.height = rows * ROW + MARGINS;
    this.items.setItems(items, pops);
  }
}

register(reward_scroll);
