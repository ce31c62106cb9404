import { SETTING } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import type { common_button_unit } from '../../common/pages/common_button_unit';
import { view_base } from '../../view_base';
import type { adviser_book_unit } from './adviser_book_unit';

/** The first tab, which has the number 1, shows what is green. */
const BEFORE_FIRST = 1;

/** The skills that advisers can have. */
export class adviser_book_pop extends view_base {
  tabs!: common_button_unit;
  svSkills!: ScrollView<adviser_book_unit>;

  override initWidget(): void {
    this.tabs.setData({
      list: setting(SETTING.adviserBookTabs, []).map(id => i18n(Number(id))),
      click: tab => this.showTab(tab),
    });
  }

  private showTab(tab: number): void {
    const skills = Object.values(Config('counsellorskill') ?? {});
    this.svSkills.showItem(
      skills.filter(({ quality }) => quality === tab + BEFORE_FIRST),
      0,
    );
  }
}

register(adviser_book_pop);
