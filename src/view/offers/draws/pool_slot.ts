import { type Label, type Node, register } from '../../../engine';
import { prize_cell } from '../../../kit/draws/prize_cell';

/** Parts of a jackpot are told in 1/10000. */
const PERCENT = 100;

/** A place on the wheel: a prize, or a share of the jackpot. */
export class pool_slot extends prize_cell {
  ndPrize!: Node;
  ndShare!: Node;
  lbShare!: Label;

  setOtherData(share: number): void {
    this.ndPrize.active = false;
    this.ndShare.active = true;
    this.lbShare.string = `${share / PERCENT}%`;
  }
}

register(pool_slot);
