import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { view_base } from '../../view_base';
import type { rule_list } from './rule_list';

/** A row of `i18n`, or the text itself. */
type Text = number | string;

interface RuleData {
  i18Id: Text;
  titleId?: Text;
  /** What stands below the rules. */
  underId?: Text;
  /** Centres the rules. */
  txtMid?: boolean;
}

const TITLE = 1001272;

const textOf = (text: Text) => (typeof text === 'number' ? i18n(text) : text);

/** Tells the rules of a function. */
export class common_rule_pop extends view_base {
  txtName!: Label;
  rules!: rule_list;
  ndUnder!: Node;
  txtUnder!: Label;

  override initData({ i18Id, titleId, underId, txtMid }: RuleData): void {
    this.rules.setText(textOf(i18Id), txtMid);
    this.txtName.string = textOf(titleId ?? TITLE);
    this.txtUnder.string = textOf(underId ?? '');
    this.ndUnder.active = !!this.txtUnder.string;
  }
}

register(common_rule_pop);
