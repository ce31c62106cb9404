import { type Node, OPAQUE, register } from '../../../engine';
import { prize_cell } from '../../../kit/draws/prize_cell';
import type { CellItem } from '../../../kit/things/item_cell';

/** What was drawn, under its stamp. */
const PALE = 0.43 * OPAQUE;
const [TAKEN, FREE] = ['rug-slot', 'rug-slot-free'];

/** A prize that the player has chosen; `status` is 0 until it is drawn. */
export interface ChosenPrize extends CellItem {
  status?: number;
}

/** A place on the carpet: a prize, or room for one. */
export class consumer_choice_unit extends prize_cell {
  ndGet!: Node;
  ndBg!: Node;

  get isDrawn(): boolean {
    return this.ndGet.active;
  }

  override setData(prize?: ChosenPrize): void {
    super.setData(prize);
    this.cell.node.active = !!prize;
    this.cell.node.opacity = prize?.status ? PALE : OPAQUE;
    this.ndGet.active = !!prize?.status;
    this.ndBg.active = !prize;
    const seat = prize ? TAKEN : FREE;
    if (seat === this.seat) return;
    this.seat = seat;
    this.setLight(false);
  }
}

register(consumer_choice_unit);
