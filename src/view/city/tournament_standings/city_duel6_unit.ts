import type { FirstrwdRow } from '../../../../content/tables/war/trials.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { prize_row } from '../../../kit/people/prize_row';

/** What some places of the tournament bring. */
export class city_duel6_unit extends BaseComponent {
  row!: prize_row;

  initData(_index: number, { rank = [0, 0], name = '', reward }: FirstrwdRow): void {
    const [first, last] = rank;
    this.row.setPrize(first && first === last ? rank : name, reward ? getRewardItemData(reward) : []);
  }
}

register(city_duel6_unit);
