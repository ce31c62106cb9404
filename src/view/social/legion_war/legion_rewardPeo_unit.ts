import type { WarrolerwdRow } from '../../../../content/tables/social/legion.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getRewardItemData } from '../../../helpers/things/rewards';
import { showRank } from '../../../kit/people/medal';
import type { item_row } from '../../../kit/things/item_row';

const PLACE = 1001571;

/** What some ranks in a war bring. */
export class legion_rewardPeo_unit extends BaseComponent {
  spMedal!: Sprite;
  lbRank!: Label;
  rewards!: item_row;

  initData(_index: number, { rank: [first, last] = [0, 0], reward }: WarrolerwdRow): void {
    const isOne = first === last;
    showRank(isOne ? first : 0, this.spMedal, this.lbRank, i18n(PLACE, isOne ? first : `${first}-${last}`));
    this.rewards.setItems(reward ? getRewardItemData(reward) : []);
  }
}

register(legion_rewardPeo_unit);
