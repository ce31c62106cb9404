import { Component, type Label, register } from '../../../engine';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { item_row } from '../../../kit/things/item_row';

interface RankReward {
  cfgInfo: { rank?: readonly number[]; name?: string; reward?: number };
}

/** What some ranks get. */
export class arrest_reward_unit extends Component {
  txtRank!: Label;
  rewards!: item_row;

  initData(_index: number, { cfgInfo }: RankReward): void {
    const { rank = [], name, reward = 0 } = cfgInfo;
    this.txtRank.string = name ?? `第${[...new Set(rank)].join('-')}名`;
    this.rewards.setItems(getRewardItemData(reward));
  }
}

register(arrest_reward_unit);
