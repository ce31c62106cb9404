/*
 * Runs a ring of prizes whose draws are counted by the server: a click asks for one draw, and the
 * answer brings the numbers of the slots won. These are turned into prizes through list, the light
 * runs to the last of them, and the prizes are shown when it stops. So _addDrawData has to fill
 * list before an answer is handled, and the order of list must be that of the ring.
 */
import type { Common } from '../../../../content/made/messages';
import { ACTIVITY } from '../../../../content/names';
import { payWheel as rules } from '../../../../content/rules/activities/pay_wheel';
import type { light_ring } from '../../../core/carousel/light_ring';
import { type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { isEndAct } from '../../../helpers/ways/gates';
import type { prize_cell } from '../../../kit/draws/prize_cell';
import type { progress_bar } from '../../../kit/progress_bar';
import type { CellItem } from '../../../kit/things/item_cell';
import { draw_view, prizeIn, showPrizes } from './draw_view';
import type { lamp_riders } from './lamp_riders';

const TEXTS = { draws: 1001872, hint: 1001780, none: 1001205, progress: 1002476 };
const RATES = { topId: 1001095, desId: 1002549 };
const PACE = { laps: 3, tick: 0.05 };

/**
 * The place where the light stops, counted from 0, and what is shown after it.
 */
interface Stop {
  endIndex: number;
  list: CellItem[];
}

/** A ring of prizes that payments turn. */
export class recharge_turntable_sys extends draw_view {
  ring!: light_ring;
  prizes!: prize_cell[];
  /**
   * May be missing, as may bar. Both are called through ?. so a layout without them still works.
   */
  riders: lamp_riders | undefined;
  lbCount!: Label;
  lbHint!: Label;
  bar: progress_bar | undefined;
  override ActId: number = ACTIVITY.payWheel;
  protected count = 0;
  protected list: CellItem[] = [];

  override initWidget(): void {
    this._initEvent();
    this._initWidget();
  }

  protected _initEvent(): void {
    this.addStateLister(({ rewardList }) => this._updataData(rewardList), 'MsgWeekendLuckDrawRsp');
  }

  protected _initWidget(): void {
    this.lbHint.string = i18n(TEXTS.hint, this.price);
    this.showTime();
    // A rule without a prize adds nothing and leaves no gap.
    this._addDrawData(this.rulesOf(rules.slot).flatMap(rule => prizeIn(rule) ?? []));
    this.getDrawInfo();
  }

  /** Lays the prizes on the ring. */
  protected _addDrawData(list: CellItem[]): void {
    this.list = list;
    // The light visits only places that have a prize; the cells beyond them are hidden below.
    this.ring.slots = this.prizes.slice(0, list.length);
    for (const [place, prize] of this.prizes.entries()) {
      prize.node.active = place < list.length;
      prize.setData(list[place]);
    }
  }

  /** Slots are numbered from 1. */
  protected _updataData(slots: readonly number[] = []): void {
    this.getDrawInfo();
    if (!slots.length) return;
    const list = slots.map(slot => this.list[slot - 1]);
    // Slots [3, 9] give the prizes at 2 and 8, and the light stops at 8.
    this.setAnim({ endIndex: slots[slots.length - 1] - 1, list });
  }

  /** Draws that are left, and how far it is to the next one. */
  protected getDrawInfo(): void {
    const { recharge = 0, count = 0 } = kivra.NewStore.getData('luckdraw');
    this.count = count;
    this.lbCount.string = i18n(TEXTS.draws) + count;
    const { price } = this;
    // With a price of 30 and 105 paid, 15 count towards the next draw and the bar is half full. A
    // price of 0 leaves progress and bar at 0 and the text empty, so nothing is divided by 0.
    const progress = price && recharge % price;
    this.bar?.setProgress(price && progress / price, price ? i18n(TEXTS.progress, progress, price) : '');
  }

  /** Of a draw, in yuan. */
  private get price(): number {
    return this.ruleOf(rules.price).yuan ?? 0;
  }

  protected setAnim({ endIndex, list }: Stop): void {
    this.riders?.hurry(true);
    this.ring.runTo(endIndex, PACE, () => {
      this.riders?.hurry(false);
      this._setRwdShow(list);
    });
  }

  protected _setRwdShow(list: CellItem[]): void {
    showPrizes(list as Common.Reward[]);
  }

  didClickDraw(): void {
    if (this.ring.isRunning || isEndAct(this.ActId)) return;
    // The count isn't lowered here; it changes when getDrawInfo reads the store again.
    if (this.count > 0) kivra.Net.request(Proto_MAP.Activity.MsgWeekendRwdReq, { times: 1 });
    else tell(TEXTS.none);
  }

  didClickRate(): void {
    kivra.ViewMgr.showUI('city_rate_sys', null, 0, RATES);
  }
}

register(recharge_turntable_sys);
