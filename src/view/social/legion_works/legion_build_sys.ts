/*
 * Fills the donation page and follows the player's attributes, from which both the contribution
 * and the gifts left are read. The rows send the gifts themselves, and the update that follows
 * refreshes the texts here.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { view_base } from '../../view_base';
import { giftsLeft, MOST_GIFTS, showContribution } from './gifts';
import type { legion_build_unit } from './legion_build_unit';

const HINT = 1001204;

/** Three ways to help the own legion along. */
export class legion_build_sys extends view_base {
  lbHint!: Label;
  lbOwned!: Label;
  lbLeft!: Label;
  svWays!: ScrollView<legion_build_unit>;

  override initWidget(): void {
    this.lbHint.string = i18n(HINT);
    // Filled once, as the rows show table data that no gift changes.
    this.svWays.showItem([1, 2, 3].map(type => ({ type })));
    this.addStateLister(() => this.showTexts(), 'MsgRoleAttrUpdate');
    this.showTexts();
  }

  private showTexts(): void {
    showContribution(this.lbOwned);
    // After 3 gifts it reads 7/10.
    this.lbLeft.string = `${giftsLeft()}/${MOST_GIFTS}`;
  }
}

register(legion_build_sys);
