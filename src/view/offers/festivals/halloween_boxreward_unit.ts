/*
 * Shows one great prize and passes a click on it to the popup, but only for the present floor;
 * prizes of other floors are dimmed.
 */
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { CellItem } from '../../../kit/things/item_cell';
import { abacus_reward_unit } from '../draws/abacus_reward_unit';

const FLOOR = 1002623;

export interface GreatPrize extends CellItem {
  floor: number;
  /** The present floor: only its prizes can be chosen. */
  status: number;
  /** Among those of its floor, from 1. */
  pos: number;
  /**
   * Changed by the popup after the unit is filled, so the object must be shared and not copied.
   */
  choose: boolean;
  click(prize: GreatPrize): void;
}

/** A great prize with its floor. */
export class halloween_boxreward_unit extends abacus_reward_unit {
  spFrame!: Sprite;
  lbFloor!: Label;
  ndMask!: Node;
  ndArrow!: Node;
  private prize!: GreatPrize;

  override setData(prize: GreatPrize): void {
    super.setData(prize);
    const { floor, status } = prize;
    // Must be set before showChoice, which reads the flag from it.
    this.prize = prize;
    this.lbFloor.string = i18n(FLOOR, floor);
    this.ndMask.active = floor !== status;
    this.showChoice();
  }

  /**
   * Apart from setData, the popup calls this whenever the choice moves.
   */
  showChoice(): void {
    const { choose } = this.prize;
    this.spFrame.spriteFrame = frameByName(choose ? 'row-on' : 'row');
    this.ndArrow.active = choose;
  }

  didClick(): void {
    const { floor, status, click } = this.prize;
    if (floor === status) click(this.prize);
  }
}

register(halloween_boxreward_unit);
