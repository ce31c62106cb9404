import type { ArearankRow } from '../../../../content/tables/war/trials.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { rankRange } from '../../../helpers/ranks';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { prize_row } from '../../../kit/people/prize_row';

const AND_BEHIND = 1002184;

/** What some places in the arena bring. */
export class city_arena2_unit extends BaseComponent {
  row!: prize_row;

  initData(_index: number, { rank = [0, 0], name, reward }: ArearankRow): void {
    const [first, last] = rank;
    const text = name ?? (last < 0 ? i18n(AND_BEHIND, first) : rankRange(first, last, '-'));
    this.row.setPrize(first === last ? rank : text, reward ? getRewardItemData(reward) : []);
  }
}

register(city_arena2_unit);
