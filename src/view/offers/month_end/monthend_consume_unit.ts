import { placesText } from '../../../../content/rules/terms';
import { Component, type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import type { CellItem } from '../../../kit/things/item_cell';
import type { item_row } from '../../../kit/things/item_row';

interface Prize {
  first: number;
  last: number;
  reward: readonly CellItem[];
  /** On top, for who has spent so much. */
  extra?: { spent: number; reward: readonly CellItem[] };
  /** The text that tells of it. */
  condI18: number;
}

const EXTRA = 1001368;
/** No line of the ranks is broken: longer ones have smaller letters. */
const LINE = 36;
const LAST_WORDS = '额外获得';

/** What some ranks of spenders get. */
export class monthend_consume_unit extends Component {
  lbRanks!: Label;
  items!: item_row;
  ndExtra!: Node;
  lbExtra!: Label;
  private extra: readonly CellItem[] = [];

  initData(_index: number, { first, last, reward, extra, condI18 }: Prize): void {
    const ranks = placesText(first, last);
    this.lbRanks.string = ranks.replace('及', '\n及');
    this.lbRanks.node.height = LINE * this.lbRanks.string.split('\n').length;
    this.items.setItems(reward);
    this.ndExtra.active = !!extra;
    if (!extra) return;
    this.extra = extra.reward;
    const text = i18n(condI18, ranks, formatNumToBig(extra.spent, 1));
    this.lbExtra.string = text.replace(`，${LAST_WORDS}`, `\n${LAST_WORDS}`);
  }

  didClickExtra(): void {
    kivra.ViewMgr.showUI('weapon_pass_sys', null, 0, { reward: this.extra, txtNameId: EXTRA });
  }
}

register(monthend_consume_unit);
