import { type Label, type Node, register } from '../../../engine';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';
import { view_base } from '../../view_base';
import type { rule_list } from './rule_list';

interface RuleTexts {
  content?: string;
  title?: string;
  tips?: string;
}

/** Tells rules by a row of `i18n`, or ready texts with a hint below. Only hosts open it. */
export class comon_rule_pop extends view_base {
  txtTitle!: Label;
  rules!: rule_list;
  ndTips!: Node;
  txtTips!: Label;

  override initData(data: number | RuleTexts): void {
    const { content = '', title, tips = '' } = typeof data === 'number' ? {} : data;
    this.txtTitle.string = title || lang.ruleTitle;
    this.rules.setText(content);
    this.txtTips.string = tips;
    this.ndTips.active = !!tips;
    if (typeof data === 'number') this.setRuleID(undefined, data);
  }

  /** A row that is missing leaves the text as it is; a title that is given wins. */
  setRuleID(titleId?: number, contentId?: number, title?: string): void {
    const texts = Config('i18n');
    const titleRow = texts?.[titleId ?? ''];
    const contentRow = texts?.[contentId ?? ''];
    if (titleRow) this.txtTitle.string = titleRow.value || lang.ruleTitle;
    if (title) this.txtTitle.string = title;
    if (contentRow) this.rules.setText(contentRow.value ?? '');
  }
}

register(comon_rule_pop);
