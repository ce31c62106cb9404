import { Component, type Label, register } from '../../../engine';
import { placesText } from '../../../helpers/ranks';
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
    const [first, last = first] = rank;
    this.txtRank.string = name ?? placesText(first, last);
    this.rewards.setItems(getRewardItemData(reward));
  }
}

register(arrest_reward_unit);
