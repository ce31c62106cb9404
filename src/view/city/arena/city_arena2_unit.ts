import type { ArearankRow } from '../../../../content/tables/war/trials.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { prize_row } from '../../../kit/people/prize_row';

/** What some places in the arena bring. */
export class city_arena2_unit extends BaseComponent {
  row!: prize_row;

  initData(_index: number, { rank = [0, 0], name, reward }: ArearankRow): void {
    this.row.setPrize(name ?? rank, reward ? getRewardItemData(reward) : []);
  }
}

register(city_arena2_unit);
