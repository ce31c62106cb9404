import { Component, type Label, register } from '../../../engine';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { item_row } from '../../../kit/things/item_row';

/** Ranks up to this have no end. */
const ENDLESS = 999;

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
    const places = last === first ? `第${first}名` : `第${first}-${last}名`;
    this.txtRank.string = name ?? (last >= ENDLESS ? `第${first}名以后` : places);
    this.rewards.setItems(getRewardItemData(reward));
  }
}

register(arrest_reward_unit);
