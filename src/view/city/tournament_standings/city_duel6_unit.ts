import type { FirstrwdRow } from '../../../../content/tables/war/trials.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register, type Sprite } from '../../../engine';
import { getRewardItemData } from '../../../helpers/things/rewards';
import { showRank } from '../../../kit/people/medal';
import type { item_row } from '../../../kit/things/item_row';

/** What some places of the tournament bring. */
export class city_duel6_unit extends BaseComponent {
  spMedal!: Sprite;
  txtName!: Label;
  rewards!: item_row;

  initData(_index: number, { rank: [first, last] = [0, 0], name = '', reward }: FirstrwdRow): void {
    const place = first === last ? first : 0;
    showRank(place, this.spMedal);
    this.txtName.string = name;
    this.rewards.setItems(reward ? getRewardItemData(reward) : []);
  }
}

register(city_duel6_unit);
