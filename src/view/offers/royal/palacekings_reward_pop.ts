/*
 * Turns the prize groups in the rules of the royal treasure activity into list rows, once, when
 * the window's widgets are set up. Nothing is asked of the server here: names are translated,
 * rewards are parsed into items, and the chance goes on raw, for the row to format.
 */
import { ACTIVITY } from '../../../../content/names';
import { royalTreasure } from '../../../../content/rules/activities/royal_treasure';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { rulesOf } from '../../../mgrs/data/active/rules';
import { view_base } from '../../view_base';
import type { palacekings_reward_unit } from './palacekings_reward_unit';

/** What draws can bring, and how often. */
export class palacekings_reward_pop extends view_base {
  svGroups!: ScrollView<palacekings_reward_unit>;

  override initWidget(): void {
    const groups = rulesOf(ACTIVITY.royalTreasure, royalTreasure.group).map(({ name, chance, reward }) => ({
      name: i18n(name),
      chance,
      rewards: getItemDataAtStr(reward, false),
    }));
    this.svGroups.showItem(groups);
  }
}

register(palacekings_reward_pop);
