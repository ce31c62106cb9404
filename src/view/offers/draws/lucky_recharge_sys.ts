/*
 * Gives back a drawn percentage of the gold in a pool. An update without a rate records the pool;
 * one with a rate starts a roll, which flashes random numbers, settles on the rate and then shows
 * the gold won. The rolled callback doubles as the mark that a roll is under way, so it blocks a
 * second draw and lets a tap end the first.
 */
import type { Activity } from '../../../../content/made/messages';
import { ACTIVITY, CURRENCY, VIEW } from '../../../../content/names';
import { luckyRecharge } from '../../../../content/rules/activities/lucky_recharge';
import type { VexaNumber } from '../../../core/texts/vexa_number';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { isEndAct } from '../../../helpers/ways/gates';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { draw_view, showPrizes } from './draw_view';

const TEXTS = {
  paid: 1001338,
  draw: 1002610,
  pay: 1002449,
  empty: 1002600,
  next: 1002448,
  highest: 1002601,
  over: 1001358,
};
/** Numbers that flash by, one every so many seconds, and when the one that was drawn stands still. */
const [FLASHES, FLASH, STILL] = [21, 0.1, 2.5];
/**
 * Flashing numbers run from 0 to 998, since the random factor stays below 1.
 */
const MOST = 999;

/** A toad guards what was paid, and gives a part of it back. */
export class lucky_recharge_sys extends draw_view {
  rate!: VexaNumber;
  ndGlow!: Node;
  lbPool!: Label;
  lbPaid!: Label;
  lbButton!: Label;
  lbHint!: Label;
  /** Lies over everything while it rolls: a tap skips that. */
  ndCover!: Node;
  override ActId = ACTIVITY.luckyRecharge;
  /** What waited before the last roll. */
  private pool = 0;
  /**
   * Ends the present roll; undefined while none runs.
   */
  private rolled: (() => void) | undefined;

  override initWidget(): void {
    this.showTime();
    this.addStateLister(state => {
      // Texts first, then the roll. An update that carries a rate leaves the pool alone, so the
      // roll still finds the amount it was drawn from.
      this._setData(state);
      if (state.rate) this.roll(state.rate);
    }, 'MsgRebateUpdate');
    // Shows what the store holds at once, and then asks the server.
    this._setData(kivra.NewStore.getData('luckrecherge'));
    kivra.Net.request(Proto_MAP.Activity.MsgActRebateInfoReq);
  }

  private _setData({ recharge = 0, rateGlod = 0, rate = 0 }: Partial<Activity.MsgRebateUpdate>): void {
    if (!rate) this.pool = rateGlod;
    this.lbPaid.string = i18n(TEXTS.paid, recharge);
    this.lbPool.string = String(rateGlod);
    this.lbButton.string = i18n(rateGlod ? TEXTS.draw : TEXTS.pay);
    this.ndGlow.active = rateGlod > 0;
    const rates = this.rulesOf(luckyRecharge.rate);
    // Takes the first step above the sum paid, which is the nearest one as long as the rules are
    // sorted by yuan.
    const next = rates.find(({ yuan }) => yuan > recharge);
    const last = rates.length ? TEXTS.highest : TEXTS.over;
    this.lbHint.string = next ? i18n(TEXTS.next, next.yuan, next.percent) : i18n(last);
    // While a roll runs, the board belongs to it and is not reset.
    if (!this.rolled) this.rate.number = 0;
  }

  private roll(rate: number): void {
    // Rounded up: a pool of 255 at 30 percent is 76.5 and gives 77. Worked out before the pool is
    // emptied on the next line.
    const list = [{ id: CURRENCY.gold, count: Math.ceil((this.pool * rate) / 100) }];
    this.pool = 0;
    const flash = () => {
      this.rate.number = Math.floor(Math.random() * MOST);
    };
    // Reached by the timer or by a tap. It takes both timers off, so a skipped roll cannot end a
    // second time or flash over the final rate.
    const done = () => {
      this.unschedule(flash);
      this.unschedule(done);
      this.rolled = undefined;
      this.ndCover.active = false;
      this.rate.number = rate;
      showPrizes(list);
    };
    this.rolled = done;
    this.ndCover.active = true;
    // The count is of repeats after the first, hence one less: 21 flashes end after about 2.1
    // seconds, before the number settles at 2.5.
    this.schedule(flash, FLASH, FLASHES - 1);
    this.scheduleOnce(done, STILL);
  }

  didClickSkip(): void {
    this.rolled?.();
  }

  didClickDraw(): void {
    if (this.rolled) return;
    // With nothing in the pool, the same button offers the way to pay.
    if (!this.pool) {
      const sureCallback = () => openDesignatedUI(VIEW.recharge);
      kivra.ViewMgr.showAlert({ describe: i18n(TEXTS.empty), sureCallback });
    } else if (!isEndAct(this.ActId)) kivra.Net.request(Proto_MAP.Activity.MsgActRebateReq);
  }
}

register(lucky_recharge_sys);
