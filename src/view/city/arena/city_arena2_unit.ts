import type { ArearankRow } from '../../../../content/tables/war/trials.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getRewardItemData } from '../../../helpers/things/rewards';
import { showRank } from '../../../kit/people/medal';
import type { item_row } from '../../../kit/things/item_row';

const AND_BEHIND = 1002184;

/** What some places in the arena bring. */
export class city_arena2_unit extends BaseComponent {
  spMedal!: Sprite;
  txtNum1!: Label;
  rewards!: item_row;

  initData(index: number, { rank = [0, 0], name, reward }: ArearankRow): void {
    showRank(index + 1, this.spMedal, this.txtNum1, name ?? inWords(rank));
    this.rewards.setItems(reward ? getRewardItemData(reward) : []);
  }
}

function inWords([first, last]: readonly number[]): string {
  if (last < 0) return i18n(AND_BEHIND, first);
  return first === last ? String(first) : `${first}-${last}`;
}

register(city_arena2_unit);
