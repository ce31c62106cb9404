/*
 * Fills the page of bonuses from the store and keeps it up to date. A change of the player's
 * attributes redraws the contribution, and the answer to a raised level rebuilds the rows, which
 * send that request themselves.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register } from '../../../engine';
import { dataOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { view_base } from '../../view_base';
import { showContribution } from './gifts';
import type { legion_attradd_unit } from './legion_attradd_unit';

const HINT = 1001206;

/** Four bonuses that a member raises for itself. */
export class legion_attradd_sys extends view_base {
  lbHint!: Label;
  lbOwned!: Label;
  svBonuses!: ScrollView<legion_attradd_unit>;

  override initWidget(): void {
    this.lbHint.string = i18n(HINT);
    this.addStateLister(() => showContribution(this.lbOwned), 'MsgRoleAttrUpdate');
    this.addStateLister(() => this.showBonuses(), 'MsgFrontLvUpRsp');
    showContribution(this.lbOwned);
    this.showBonuses();
  }

  private showBonuses(): void {
    const { list } = kivra.NewStore.getData('frontInfo');
    // The store may lack a bonus, which then counts as level 0, so all four rows show.
    this.svBonuses.showItem([1, 2, 3, 4].map(type => ({ type, lv: dataOf(list, 'id', type)?.lv ?? 0 })));
  }
}

register(legion_attradd_sys);
