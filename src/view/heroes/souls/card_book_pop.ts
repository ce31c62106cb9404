/*
 * Lists the war souls of the chosen tab and opens one when its tile is clicked. The tabs come from
 * a setting, the souls from the `soulbook` table.
 */
import { SETTING, VIEW } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import type { common_button_unit } from '../../common/pages/common_button_unit';
import { view_base } from '../../view_base';
import type { card_book_unit } from './card_book_unit';

/** All war souls that there are. */
export class card_book_pop extends view_base {
  tabs!: common_button_unit;
  svSouls!: ScrollView<card_book_unit>;

  override initWidget(): void {
    // The setting holds text numbers, which become captions here.
    const list = setting(SETTING.soulBookTabs, []).map(text => i18n(Number(text)));
    this.tabs.setData({ list, click: part => this.didClickButton(part) });
  }

  private didClickButton(part: number): void {
    // The tab's number is the key in `soulbook`; one without an entry empties the grid.
    const souls = Config('soulbook')?.[part]?.list ?? [];
    // All tiles share this handler. They leave `choose` unset, so a click opens the soul and marks
    // nothing.
    const click = ({ id }: { id: number }) => openDesignatedUI(VIEW.soul, { item: { id, lv: 1 }, hideButton: true });
    this.svSouls.showItem(
      souls.map(id => ({ id, click })),
      0,
    );
  }
}

register(card_book_pop);
