import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import type { RewardEntry } from '../../../helpers/things/rewards';
import { lang } from '../../../tables/lang_cn';
import type { common_button_unit } from '../../common/pages/common_button_unit';
import { view_base } from '../../view_base';
import type { mostrank_reward_unit } from './mostrank_reward_unit';
import { JOBS } from './towers';

/** What the floors of each tower bring, and its seat. */
export class mostrank_reward_sys extends view_base {
  jobs!: common_button_unit;
  svFloors!: ScrollView<mostrank_reward_unit>;

  /** `reward` has those of all floors in the order of the jobs. */
  override initData({ reward }: { reward: readonly RewardEntry[][][] }): void {
    this.jobs.setData({
      list: JOBS.map(job => lang.OccupationType[job]),
      click: tab => this.svFloors.showItem(reward[JOBS[tab - 1] - 1], 0),
    });
  }
}

register(mostrank_reward_sys);
