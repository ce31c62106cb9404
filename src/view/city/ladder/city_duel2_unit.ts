import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { prize_row } from '../../../kit/people/prize_row';

export interface TierReward {
  name: string;
  /** Row of `reward`. */
  rewId: number;
}

/** What a tier of the ladder brings. */
export class city_duel2_unit extends BaseComponent {
  row!: prize_row;

  initData(_index: number, { name, rewId }: TierReward): void {
    this.row.setPrize(name, getRewardItemData(rewId));
  }
}

register(city_duel2_unit);
