/*
 * Lists the awakening levels of one hero, taken from the `cardawaken` table by his card id.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { card_awake3_unit } from './card_awake3_unit';

/** What each awakening of a hero brings. */
export class card_awake2_pop extends view_base {
  svLevels!: ScrollView<card_awake3_unit>;

  override initData({ cardId }: { cardId: number }): void {
    // Rows with level 0 are left out, because card_awake3_unit derives the level from the place in
    // the list: the first row must be level 1.
    const rows = Object.values(Config('cardawaken') ?? {}).filter(({ cardid, lv }) => cardid === cardId && lv);
    this.svLevels.showItem(rows);
  }
}

register(card_awake2_pop);
