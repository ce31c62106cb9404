import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { item_row } from '../../../kit/things/item_row';
import { view_base } from '../../view_base';
import type { arrest_reward_unit } from './arrest_reward_unit';

interface BossRewards {
  /** `reward` row of every attack. */
  botReward: number;
  showList: Parameters<arrest_reward_unit['initData']>[1][];
}

/** What a boss brings: for each fight, and by rank when it falls. */
export class arrest_reward_sys extends view_base {
  svRanks!: ScrollView<arrest_reward_unit>;
  rewards!: item_row;

  override initData({ botReward, showList }: BossRewards): void {
    this.svRanks.showItem(showList);
    this.rewards.setItems(getRewardItemData(botReward));
  }
}

register(arrest_reward_sys);
