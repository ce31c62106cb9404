/*
 * Fills the row of one day and passes its clicks on. The status alone chooses the frame, the
 * paleness of the items and which button or stamp is active. The row keeps the day it was given,
 * since the clicks that come later use the callbacks in it.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, OPAQUE, register, type Sprite } from '../../../engine';
import { READY, TAKEN, WAITING } from '../../../global/rewards';
import { PALE, REWARD_FRAMES } from '../../../kit/offers/reward_row';
import { ENOUGH, SHORT } from '../../../kit/text';
import type { CellItem } from '../../../kit/things/item_cell';
import type { item_row } from '../../../kit/things/item_row';

interface PaidDay {
  title: string;
  /** Days that are paid, and how many it takes. */
  count: number;
  cond: number;
  reward: readonly CellItem[];
  /**
   * Also the index into REWARD_FRAMES, so a new status needs a frame there too.
   */
  status: number;
  /**
   * The row checks nothing before calling this; act_revelry_pay_unit decides there whether the day
   * may be paid yet.
   */
  paycall(): void;
  getcall(): void;
}

/** A day that is to be paid, with what it brings. */
export class act_revelry_pay_award_unit extends BaseComponent {
  spFrame!: Sprite;
  lbTitle!: Label;
  lbCount!: Label;
  items!: item_row;
  ndRebate!: Node;
  btnPay!: Node;
  btnClaim!: Node;
  ndTaken!: Node;
  private day!: PaidDay;

  initData(_index: number, day: PaidDay): void {
    this.day = day;
    const { title, count, cond, reward, status } = day;
    this.spFrame.spriteFrame = frameByName(REWARD_FRAMES[status]);
    this.lbTitle.string = title;
    this.lbCount.string = `(${count}/${cond})`;
    // One paid day of three reads (1/3) in the colour SHORT; from (3/3) on it is ENOUGH.
    this.lbCount.node.color = count < cond ? SHORT : ENOUGH;
    this.items.setItems(reward);
    this.items.node.opacity = status === TAKEN ? PALE : OPAQUE;
    this.ndRebate.active = status !== TAKEN;
    this.btnPay.active = status === WAITING;
    this.btnClaim.active = status === READY;
    this.ndTaken.active = status === TAKEN;
  }

  didClickPay(): void {
    this.day.paycall();
  }

  didClickGet(): void {
    this.day.getcall();
  }
}

register(act_revelry_pay_award_unit);
