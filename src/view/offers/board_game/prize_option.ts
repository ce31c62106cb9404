import { Component, type Node, register } from '../../../engine';
import type { CellItem, item_cell } from '../../../kit/things/item_cell';

/** One of several things of which the player gets one. */
export class prize_option extends Component {
  cell!: item_cell;
  /** Both are seen on the one that is chosen. */
  ndLight!: Node;
  ndTick!: Node;
  private choose: (() => void) | undefined;

  override onLoad(): void {
    this.cell.tapped = () => this.choose?.();
  }

  setOption(item: CellItem, isChosen: boolean, choose: () => void): void {
    this.cell.setItem(item);
    this.ndLight.active = isChosen;
    this.ndTick.active = isChosen;
    this.choose = choose;
  }
}

register(prize_option);
