/*
 * Shows a prize and whether it is rare, and reports itself to the pool's owner, who lights it
 * through setMask.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type Node, register } from '../../../engine';
import type { CellItem, item_cell } from '../../../kit/things/item_cell';

const RARE = 5;

export interface HatchPrize extends CellItem {
  quality: number;
  /** Told which cell shows this prize. */
  shown?(place: number, cell: common_hatch_unit): void;
}

/** A prize that may hatch. */
export class common_hatch_unit extends BaseComponent {
  cell!: item_cell;
  ndRare!: Node;
  ndLight!: Node;

  initData(index: number, prize: HatchPrize): void {
    this.cell.setItem(prize);
    this.ndRare.active = prize.quality === RARE;
    // Put out on each fill, so that a cell used again does not keep the light of its former prize.
    this.setMask(false);
    prize.shown?.(index, this);
  }

  setMask(on: boolean): void {
    this.ndLight.active = on;
  }
}

register(common_hatch_unit);
