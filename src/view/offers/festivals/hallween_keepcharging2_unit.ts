import { type Node, register } from '../../../engine';
import type { CellItem } from '../../../kit/things/item_cell';
import { abacus_reward_unit } from '../draws/abacus_reward_unit';

export interface Option extends CellItem {
  /** The slot that it is for. */
  pos: number;
  click(unit: hallween_keepcharging2_unit, place: number): void;
}

/** One of the things that can be chosen for a slot. The first is chosen at once. */
export class hallween_keepcharging2_unit extends abacus_reward_unit {
  ndArrow!: Node;
  private place = 0;
  private option!: Option;

  override initData(place: number, option: Option): void {
    super.initData(place, option);
    this.place = place;
    this.option = option;
    this.settChoose(false);
    if (!place) this.didClickArrow();
  }

  settChoose(on: boolean): void {
    this.ndArrow.active = on;
  }

  didClickArrow(): void {
    this.option.click(this, this.place);
  }
}

register(hallween_keepcharging2_unit);
