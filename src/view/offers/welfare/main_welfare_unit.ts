/*
 * Shows one reward for time online and keeps its count running between messages. `initData` fixes
 * the second in which the time began, `showState` sets the row for the current status, and `count`
 * compares the server time with that beginning, on each `update` as well. Once the time is past,
 * `count` turns the entry to `READY` and calls `showState` again, which ends the counting.
 */
import { MINUTE } from '../../../../content/rules/time';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { READY, WAITING } from '../../../global/rewards';
import { i18n } from '../../../helpers/i18n';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { getServTime, getStringBySecond } from '../../../helpers/time';
import { REWARD_STATES, type reward_row } from '../../../kit/offers/reward_row';
import type { progress_bar } from '../../../kit/progress_bar';
import type { WelfareRow } from '../../../mgrs/data/active/welfare_pages';

const TEXTS = { left: 1001192, minutes: 1001191 };

interface OnlineRow extends WelfareRow {
  /** The second in which the counted time began, where that is known better than now. */
  since?: number;
}

/** A reward for time online. It counts on by itself, and can be claimed as soon as the time is up. */
export class main_welfare_unit extends BaseComponent {
  row!: reward_row;
  lbNeeded!: Label;
  /** Stands where the button will be. */
  ndTime!: Node;
  lbLeft!: Label;
  bar!: progress_bar;
  lbReached!: Label;
  lbAll!: Label;
  private entry: OnlineRow | undefined;
  /**
   * The second last written to the labels. `NaN` equals nothing, so after a reset the next count
   * is not skipped as unchanged.
   */
  private shown = Number.NaN;

  initData(_index: number, entry: OnlineRow): void {
    this.entry = entry;
    // The beginning is written into the entry itself, so filling a row again with the same entry
    // does not start it over. At server time 1,000,000 with 1790 seconds online it is 998,210.
    entry.since ??= getServTime() - (entry.onlineTime ?? 0);
    this.lbNeeded.string = i18n(TEXTS.minutes, entry.needNum / MINUTE);
    this.showState();
  }

  private showState(): void {
    const { name = '', reward, status = 0 } = this.entry ?? {};
    this.row.setReward({ title: name, items: getItemDataAtStr(reward), state: REWARD_STATES[status] });
    this.ndTime.active = status === WAITING;
    this.shown = Number.NaN;
    this.count();
  }

  override update(dt: number): void {
    super.update(dt);
    this.count();
  }

  private count(): void {
    const { entry } = this;
    // Also ends the loop between the two methods: when `showState` comes back here with `READY`,
    // the count stops at once.
    if (entry?.status !== WAITING) return;
    const { needNum, since = 0 } = entry;
    const time = getServTime() - since;
    if (time === this.shown) return;
    // Strictly more than needed: at 1800 of 1800 seconds the row still waits, and at 1801 it can
    // be claimed.
    if (time > needNum) {
      entry.status = READY;
      this.showState();
      return;
    }
    this.shown = time;
    this.lbLeft.string = time < needNum ? i18n(TEXTS.left, getStringBySecond(needNum - time) || '') : '';
    this.bar.setProgress(time / needNum);
    this.lbReached.string = String(Math.floor(time / MINUTE));
    this.lbAll.string = `/${needNum / MINUTE}`;
  }

  didClick(): void {
    this.entry?.click();
  }
}

register(main_welfare_unit);
