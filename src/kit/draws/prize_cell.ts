import type { Lit } from '../../core/carousel/light_ring';
import { Component, frameByName, type Node, register, type Sprite } from '../../engine';
import type { CellItem, item_cell } from '../things/item_cell';

/** A prize at its place on a ring. */
export class prize_cell extends Component implements Lit {
  cell!: item_cell;
  ndLight!: Node;
  /** What it lies on, which has another look in the light. */
  spSeat: Sprite | undefined;
  seat = '';

  setData(prize?: CellItem): void {
    this.cell.setItem(prize);
  }

  setLight(on: boolean): void {
    this.ndLight.active = on;
    if (this.spSeat) this.spSeat.spriteFrame = frameByName(on ? `${this.seat}-on` : this.seat);
  }
}

register(prize_cell);
