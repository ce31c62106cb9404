import { Component, type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getItemDataAtStr, type RewardEntry } from '../../../helpers/things/rewards';
import type { progress_bar } from '../../../kit/progress_bar';
import type { price_tag } from '../../../kit/things/price_tag';
import type { now_next } from '../../../kit/values/now_next';
import { Config } from '../../../tables/config';
import { bonusLine, type FlagRecord, feedingRow } from './flag_rows';

const LEVEL = 1002215;

/** How far a war flag has been fed, and what the next level of that brings. */
export class feeding_page extends Component {
  lbLevel!: Label;
  step!: now_next;
  /** All that is gone after the last level. */
  ndFeed!: Node;
  /** In its place after the last one. */
  ndTop!: Node;
  progress!: progress_bar;
  cost!: price_tag;
  /** One of the food is enough to begin with. */
  costs: RewardEntry<number>[] = [];

  show(id: number, flag: FlagRecord): void {
    const [now, next] = [feedingRow(id, flag), feedingRow(id, flag, 1)];
    const { lowexp = 0, highexp = 0 } = now ?? {};
    const experience = flag?.strengExp ?? 0;
    this.lbLevel.string = i18n(LEVEL, flag?.strengLv ?? 0);
    this.step.setGains(now?.numattr, next?.numattr, [[bonusLine(now?.rateattrshow), bonusLine(next?.rateattrshow)]]);
    this.ndFeed.active = !!next;
    this.ndTop.active = !next;
    if (!next) return;
    this.progress.setProgress(experience / (highexp - lowexp), `${experience + lowexp}/${highexp}`);
    const [food] = getItemDataAtStr(now?.consumes, false);
    const fed = Math.floor(experience / (Config('item')?.[food.id]?.effectvalue?.[0] ?? 1));
    this.cost.setPrice({ id: food.id, count: food.count - fed });
    this.costs = [{ ...food, count: 1 }];
  }
}

register(feeding_page);
