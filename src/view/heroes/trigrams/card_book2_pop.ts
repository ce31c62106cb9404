/*
 * Fills the handbook: the tabs come from a setting, and a click on one hands its set to `showSet`,
 * which picks the matching trigrams and gives their ids to the list.
 */
import { SETTING } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import type { common_button_unit } from '../../common/pages/common_button_unit';
import { view_base } from '../../view_base';
import type { card_book2_unit } from './card_book2_unit';

const SHOWN_RANK = 3;

/** The trigrams of each set. */
export class card_book2_pop extends view_base {
  tabs!: common_button_unit;
  svTrigrams!: ScrollView<card_book2_unit>;

  override initWidget(): void {
    this.tabs.setData({ list: setting(SETTING.trigramSets, []), click: set => this.showSet(set) });
  }

  private showSet(set: number): void {
    // Most stars first, a missing `star` counting as 0: stars 3, none and 5 come out as 5, 3,
    // none. A truthy `show` keeps a row out of the list.
    const shown = Object.entries(Config('trigram') ?? {})
      .filter(([, { itemtype, rank, show }]) => itemtype === set && rank === SHOWN_RANK && !show)
      .sort(([, one], [, other]) => (other.star ?? 0) - (one.star ?? 0));
    // The table's keys come as strings, while the tiles take a number.
    this.svTrigrams.showItem(
      shown.map(([id]) => ({ id: Number(id) })),
      0,
    );
  }
}

register(card_book2_pop);
