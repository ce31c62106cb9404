import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, OPAQUE, register, type Sprite } from '../../../engine';
import { TAKEN } from '../../../global/rewards';
import { PALE } from '../../../kit/offers/reward_row';
import type { CellItem, item_cell } from '../../../kit/things/item_cell';

export interface DrawAward {
  item: CellItem | undefined;
  /** Draws that it asks for. */
  count: number | undefined;
  status: number;
  isReached: boolean;
}

/** A reward over its mark on the bar. */
export class act_revelry_draw_award_unit extends BaseComponent {
  cell!: item_cell;
  ndHad!: Node;
  spMark!: Sprite;
  lbCount!: Label;

  initData(_index: number, { item, count, status, isReached }: DrawAward): void {
    this.cell.setItem(item);
    this.cell.node.opacity = status === TAKEN ? PALE : OPAQUE;
    this.ndHad.active = status === TAKEN;
    this.spMark.spriteFrame = frameByName(isReached ? 'mark-on' : 'mark-off');
    this.lbCount.string = String(count ?? '');
  }
}

register(act_revelry_draw_award_unit);
