/*
 * Fills the row of one login reward: the title, items and state go to the shared row, and the days
 * reached and needed to two labels. A press is handed to the `click` that the entry brings, so the
 * unit knows no request of its own.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { REWARD_STATES, type reward_row } from '../../../kit/offers/reward_row';
import type { WelfareRow } from '../../../mgrs/data/active/welfare_pages';

const DAY = 1001375;

/** A reward for a day in the game. */
export class welfare_day_unit extends BaseComponent {
  row!: reward_row;
  /** Stand where the button will be. */
  ndDays!: Node;
  lbReached!: Label;
  lbNeeded!: Label;
  private entry: WelfareRow | undefined;

  initData(_index: number, entry: WelfareRow): void {
    const { name, reward, status, allNum = 0, needNum } = entry;
    this.entry = entry;
    this.row.setReward({ title: name, items: getItemDataAtStr(reward), state: REWARD_STATES[status] });
    // Status 0 is the one that waits; with 1 or 2 the count makes room for the end of the row.
    this.ndDays.active = !status;
    this.lbReached.string = i18n(DAY, allNum);
    this.lbNeeded.string = `/${i18n(DAY, needNum)}`;
  }

  didClick(): void {
    this.entry?.click();
  }
}

register(welfare_day_unit);
