import type { WzrewardRow } from '../../../../content/tables/war/trials.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register, type Sprite } from '../../../engine';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { showRanks } from '../../../kit/people/medal';
import type { item_row } from '../../../kit/things/item_row';

/** What some places in the hegemony bring. */
export class hegemony_reward_unit extends BaseComponent {
  spMedal!: Sprite;
  txtNum!: Label;
  rewards!: item_row;

  initData(_index: number, { rank = [0, 0], reward }: WzrewardRow): void {
    showRanks(rank, this.spMedal, this.txtNum);
    this.rewards.setItems(getItemDataAtStr(reward, false));
  }
}

register(hegemony_reward_unit);
