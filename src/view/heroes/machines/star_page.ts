import { Component, type Node, register } from '../../../engine';
import { getItemDataAtStr, type RewardEntry } from '../../../helpers/things/rewards';
import type { price_tag } from '../../../kit/things/price_tag';
import type { now_next } from '../../../kit/values/now_next';
import { machines, starRow } from './machine_rows';

/** What the next star of a war machine brings, and what it costs. */
export class star_page extends Component {
  step!: now_next;
  cost!: price_tag;
  /** All that is gone after the last star. */
  ndRaise!: Node;
  /** In its place after the last one. */
  ndTop!: Node;
  costs: RewardEntry<number>[] = [];

  show(id: number): void {
    const { star } = machines().getMechaDataById(id) ?? { star: 0 };
    const [now, next] = [starRow(id, star), starRow(id, star + 1)];
    this.step.setGains(now?.attr, next?.attr);
    this.costs = next ? getItemDataAtStr(now?.consume, false) : [];
    this.ndRaise.active = !!next;
    this.ndTop.active = !next;
    if (next) this.cost.setPrice(this.costs[0]);
  }
}

register(star_page);
