/*
 * Keeps the prizes handed over on opening and lists them once. initData has to run before
 * initWidget, or the list is given the empty default.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import type { CellItem } from '../../../kit/things/item_cell';
import { view_base } from '../../view_base';
import type { abacus_reward_unit } from './abacus_reward_unit';

/** Shows which great prizes there are. */
export class abacus_reward_sys extends view_base {
  svPrizes!: ScrollView<abacus_reward_unit>;
  private reward: readonly CellItem[] = [];

  /**
   * The opener gathers the prizes, so nothing is looked up here.
   */
  override initData({ reward }: { reward: readonly CellItem[] }): void {
    this.reward = reward;
  }

  override initWidget(): void {
    this.svPrizes.showItem(this.reward);
  }
}

register(abacus_reward_sys);
