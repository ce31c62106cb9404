/*
 * Hands the range of places and the prizes of one table row to a shared prize row, which does the
 * showing.
 */
import type { WzrewardRow } from '../../../../content/tables/war/trials.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import type { prize_row } from '../../../kit/people/prize_row';

/** What some places in the hegemony bring. */
export class hegemony_reward_unit extends BaseComponent {
  row!: prize_row;

  /**
   * The position in the list is ignored, because the places come from the table row itself; a row
   * without any passes [0, 0].
   */
  initData(_index: number, { rank = [0, 0], reward }: WzrewardRow): void {
    this.row.setPrize(rank, getItemDataAtStr(reward, false));
  }
}

register(hegemony_reward_unit);
