/*
 * Writes one row of the floor rewards: the number of the floor goes into a text, and its reward is
 * turned into the items shown.
 */
import type { WeaponlvrwdRow } from '../../../../content/tables/war/trials.rows';
import { Component, type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { item_row } from '../../../kit/things/item_row';

const FLOOR = 1001322;

/** What a floor brings. */
export class weapon_reward_unit extends Component {
  txtFloor!: Label;
  rewards!: item_row;

  initData(_index: number, { cfgInfo }: { cfgInfo: Pick<WeaponlvrwdRow, 'lv' | 'reward'> }): void {
    this.txtFloor.string = i18n(FLOOR, cfgInfo.lv);
    // A floor without a reward is looked up as reward 0.
    this.rewards.setItems(getRewardItemData(cfgInfo.reward ?? 0));
  }
}

register(weapon_reward_unit);
