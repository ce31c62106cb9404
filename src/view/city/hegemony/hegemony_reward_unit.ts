import type { WzrewardRow } from '../../../../content/tables/war/trials.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { showRank } from '../../../kit/people/medal';
import type { item_row } from '../../../kit/things/item_row';
import { placeText } from './places';

const PLACE = 1001571;

/** What some places in the hegemony bring. */
export class hegemony_reward_unit extends BaseComponent {
  spMedal!: Sprite;
  txtNum!: Label;
  rewards!: item_row;

  initData(_index: number, { rank: [first, last] = [0, 0], reward }: WzrewardRow): void {
    const isOne = first === last;
    showRank(isOne ? first : 0, this.spMedal, this.txtNum, isOne ? placeText(first) : i18n(PLACE, `${first}-${last}`));
    this.rewards.setItems(getItemDataAtStr(reward, false));
  }
}

register(hegemony_reward_unit);
