/*
 * Adds a tick, a light and a tap to the plain prize cell. It decides nothing itself: a tap hands
 * the cell to its tier, which may refuse, and setChosen then shows the outcome.
 */
import { type Node, register } from '../../../engine';
import type { CellItem } from '../../../kit/things/item_cell';
import { abacus_reward_unit } from './abacus_reward_unit';

interface Option extends CellItem {
  isChosen: boolean;
  choose(option: consumer_choice2_unit): void;
}

/** A prize that can be picked. */
export class consumer_choice2_unit extends abacus_reward_unit {
  ndArrow!: Node;
  ndLight!: Node;
  /**
   * Counted from 0 within the tier; picks are kept as these places.
   */
  place = 0;
  private choose!: Option['choose'];

  override initData(index: number, option: Option): void {
    super.initData(index, option);
    this.place = index;
    this.choose = option.choose;
    this.setChosen(option.isChosen);
  }

  setChosen(on: boolean): void {
    this.ndArrow.active = on;
    this.ndLight.active = on;
  }

  didClick(): void {
    this.choose(this);
  }
}

register(consumer_choice2_unit);
