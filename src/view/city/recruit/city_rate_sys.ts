/*
 * Fills the title and the text of a popup from two `i18n` rows that the opener passes, so the same
 * view can explain different draws.
 */
import { type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { rule_list } from '../../common/rules/rule_list';
import { view_base } from '../../view_base';

/** Rows of `i18n`. */
interface RateTexts {
  topId: number;
  desId: number;
}

/** Tells the chances of a draw. */
export class city_rate_sys extends view_base {
  txtName!: Label;
  txtDetail!: rule_list;

  override initData({ topId, desId }: RateTexts): void {
    this.txtName.string = i18n(topId);
    this.txtDetail.setText(i18n(desId));
  }
}

register(city_rate_sys);
