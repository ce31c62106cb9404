/*
 * Fills the popup of floor rewards for the level whose id it is given. It writes the fixed texts,
 * looks up the reward rows of that level and hands them to the list, one row per floor.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register } from '../../../engine';
import { datasOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { weapon_reward_unit } from './weapon_reward_unit';

const TEXT = { reward: 1001545, hint: 1001319 };

/** What each floor of a level brings. */
export class weapon_reward_sys extends view_base {
  txtFloor!: Label;
  txtReward!: Label;
  txtHint!: Label;
  svFloors!: ScrollView<weapon_reward_unit>;

  override initData({ id }: { id: number }): void {
    this.txtFloor.string = '层数';
    this.txtReward.string = i18n(TEXT.reward);
    this.txtHint.string = i18n(TEXT.hint);
    // Rows belong to a level by their type column; a level without any gives an empty list.
    const floors = Object.values(datasOf(Config('weaponlvrwd'), 'type', id) ?? {});
    this.svFloors.showItem(floors.map(cfgInfo => ({ cfgInfo })));
  }
}

register(weapon_reward_sys);
