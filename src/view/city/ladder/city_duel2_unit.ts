import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register } from '../../../engine';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { item_row } from '../../../kit/things/item_row';

export interface TierReward {
  name: string;
  /** Row of `reward`. */
  rewId: number;
}

/** What a tier of the ladder brings. */
export class city_duel2_unit extends BaseComponent {
  txtName!: Label;
  rewards!: item_row;

  initData(_index: number, { name, rewId }: TierReward): void {
    this.txtName.string = name;
    this.rewards.setItems(getRewardItemData(rewId));
  }
}

register(city_duel2_unit);
