import { Component, type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getItemDataAtStr, type RewardEntry } from '../../../helpers/things/rewards';
import type { price_tag } from '../../../kit/things/price_tag';
import type { attribute_list } from '../../../kit/values/attribute_list';
import type { now_next } from '../../../kit/values/now_next';
import { bonusLine, type FlagRecord, feedingRow, levelRow, percent } from './flag_rows';

const TEXT = { activate: 1002200, raise: 1002201, total: 1002212 };

/** What a war flag gives, and what it takes to have it, or to raise it by a level. */
export class level_page extends Component {
  lbHeading!: Label;
  step!: now_next;
  lbTotal!: Label;
  byLevel!: attribute_list;
  byFeeding!: attribute_list;
  cost!: price_tag;
  ndActivate!: Node;
  ndRaise!: Node;
  costs: RewardEntry<number>[] = [];

  show(id: number, flag: FlagRecord): void {
    const now = levelRow(id, flag);
    // the first level comes with the flag itself
    const next = flag ? levelRow(id, flag, 1) : now;
    const bonuses = [bonusLine(flag && now?.rateattrshow), bonusLine(next?.rateattrshow)] as const;
    this.lbHeading.string = i18n(flag ? TEXT.raise : TEXT.activate);
    this.step.setGains(flag && now?.numattrshow, next?.numattrshow, [bonuses]);
    this.costs = getItemDataAtStr(next?.consumes, false);
    this.cost.node.active = !!next;
    if (next) this.cost.setPrice(this.costs[0]);
    this.ndActivate.active = !flag;
    this.ndRaise.active = !!flag && !!next;
    this.showTotal(id, flag);
  }

  private showTotal(id: number, flag: FlagRecord): void {
    const [level, fed] = flag ? [levelRow(id, flag), feedingRow(id, flag)] : [];
    this.lbTotal.string = i18n(TEXT.total, percent((level?.rateattrshow ?? 0) + (fed?.rateattrshow ?? 0)));
    showGains(this.byLevel, level?.numattr);
    showGains(this.byFeeding, fed?.numattr);
  }
}

function showGains(list: attribute_list, gains: Parameters<attribute_list['setGains']>[0] = []): void {
  if (gains.length) list.setGains(gains);
  else list.setAttributes([{ name: '尚无加成', value: '' }]);
}

register(level_page);
