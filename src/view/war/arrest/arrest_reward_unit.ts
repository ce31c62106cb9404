import { Component, register } from '../../../engine';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { prize_row } from '../../../kit/people/prize_row';

interface RankReward {
  cfgInfo: { rank?: readonly number[]; name?: string; reward?: number };
}

/** What some ranks get. */
export class arrest_reward_unit extends Component {
  row!: prize_row;

  initData(_index: number, { cfgInfo }: RankReward): void {
    const { rank = [], name = '', reward = 0 } = cfgInfo;
    const [first, last = first] = rank;
    this.row.setPrize(first ? [first, last] : name, getRewardItemData(reward));
  }
}

register(arrest_reward_unit);
