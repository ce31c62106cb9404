import type { WarrolerwdRow } from '../../../../content/tables/social/legion.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register, type Sprite } from '../../../engine';
import { getRewardItemData } from '../../../helpers/things/rewards';
import { showRanks } from '../../../kit/people/medal';
import type { item_row } from '../../../kit/things/item_row';

/** What some ranks in a war bring. */
export class legion_rewardPeo_unit extends BaseComponent {
  spMedal!: Sprite;
  lbRank!: Label;
  rewards!: item_row;

  initData(_index: number, { rank = [0, 0], reward }: WarrolerwdRow): void {
    showRanks(rank, this.spMedal, this.lbRank);
    this.rewards.setItems(reward ? getRewardItemData(reward) : []);
  }
}

register(legion_rewardPeo_unit);
