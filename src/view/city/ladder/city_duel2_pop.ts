/*
 * Fills one list with either of two sets of rewards, both read from the table danrankrew. The tabs
 * call showTab, which turns the table into plain pairs of name and reward, so the same row
 * component serves both sets.
 */
import { placesText } from '../../../../content/rules/terms';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { Config } from '../../../tables/config';
import type { common_button_unit } from '../../common/pages/common_button_unit';
import { view_base } from '../../view_base';
import type { city_duel2_unit, TierReward } from './city_duel2_unit';

/**
 * Rows of i18n. Their order matters, because showTab tells the tabs apart by number.
 */
const TABS = [1001953, 1001954];

/** What each tier of the ladder brings, and what the best of the highest get. */
export class city_duel2_pop extends view_base {
  vexaScoll!: ScrollView<city_duel2_unit>;
  tabs!: common_button_unit;

  /**
   * No list is filled here directly; that is left to the click handler given to the tabs.
   */
  override initWidget(): void {
    this.tabs.setData({ list: TABS.map(text => i18n(text)), click: tab => this.showTab(tab) });
  }

  private showTab(tab: number): void {
    // Tab 1 lists the tiers from the last table row to the first, and any other number the prizes
    // of the best. toReversed works on a copy.
    this.vexaScoll.showItem(tab === 1 ? tiers().toReversed() : kings(), 0);
  }
}

const tiers = (): TierReward[] =>
  Object.values(Config('danrankrew') ?? {}).map(({ name = '', rewId = 0 }) => ({ name, rewId }));

function kings(): TierReward[] {
  // Uses the first row that has kingrwd. Without one both defaults apply, and the empty list gives
  // no rows at all.
  const { name = '', kingrwd = [] } = Object.values(Config('danrankrew') ?? {}).find(row => row.kingrwd) ?? {};
  // Two rewards in kingrwd give two rows with the same tier name, for places 1 and 2.
  return kingrwd.map((rewId, place) => ({ name: `${name} ${placesText(place + 1)}`, rewId }));
}

register(city_duel2_pop);
