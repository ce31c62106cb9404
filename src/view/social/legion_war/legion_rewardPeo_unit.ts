/*
 * Turns a row of the rank table into a prize row: the range of ranks is passed on as it is, and
 * the reward number becomes a list of items.
 */
import type { WarrolerwdRow } from '../../../../content/tables/social/legion.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { prize_row } from '../../../kit/people/prize_row';

/** What some ranks in a war bring. */
export class legion_rewardPeo_unit extends BaseComponent {
  row!: prize_row;

  /**
   * A missing range becomes [0, 0], and a missing reward an empty list.
   */
  initData(_index: number, { rank = [0, 0], reward }: WarrolerwdRow): void {
    this.row.setPrize(rank, reward ? getRewardItemData(reward) : []);
  }
}

register(legion_rewardPeo_unit);
