/*
 * Runs a draw whose chances come from payments. A tap on a draw button only sends a request; the
 * reply names the slots won, and that makes the ring run, the spoon follow it and the prizes show
 * at the end. Counts and milestones are read from the store whenever one of the followed messages
 * comes. The list of prizes made at the start ties a slot's number to its cell and its item.
 */
import type { Activity } from '../../../../content/made/messages';
import { ACTIVITY, VIEW } from '../../../../content/names';
import { luckyDraw as rules } from '../../../../content/rules/activities/lucky_draw';
import type { light_ring } from '../../../core/carousel/light_ring';
import { type Label, type Node, register } from '../../../engine';
import { READY } from '../../../global/rewards';
import { i18n } from '../../../helpers/i18n';
import { isEndAct } from '../../../helpers/ways/gates';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import type { check_box } from '../../../kit/controls/check_box';
import type { prize_cell } from '../../../kit/draws/prize_cell';
import type { milestone_track } from '../../../kit/offers/milestone_track';
import type { CellItem } from '../../../kit/things/item_cell';
import { lang } from '../../../tables/lang_cn';
import { draw_view, prizeIn, showPrizes } from './draw_view';

const TEXTS = { boxes: 1001366, price: 1001365, tooFew: 1001350, rates: 1003032, ratesTitle: 1001095 };
/**
 * Handed to the ring with each run.
 */
const PACE = { laps: 3, tick: 0.1, slow: { steps: 3, tick: 0.4 }, stays: true };
const FIVE = 5;

/** A spoon turns among the stars, and points at what was drawn. Payments turn it. */
export class lucky_draw_sys extends draw_view {
  ring!: light_ring;
  prizes!: prize_cell[];
  ndSpoon!: Node;
  lbPrice!: Label;
  lbBoxes!: Label;
  lbLeft!: Label;
  lbDrawn!: Label;
  skip!: check_box;
  track!: milestone_track;
  override ActId = ACTIVITY.luckyDraw;
  /**
   * What lies at each place, counted from 0, in the order of the slot rules.
   */
  private list: CellItem[] = [];

  override initWidget(): void {
    this.showTime();
    this.lbBoxes.string = i18n(TEXTS.boxes);
    this.lbPrice.string = i18n(TEXTS.price, this.ruleOf(rules.price).yuan ?? 0);
    this.skip.isOn = !!globalThis.SkipAnim;
    // The spoon has no motion of its own: it turns to each place that the ring reports.
    this.ring.moved = place => this.pointAt(place);
    this.list = this.rulesOf(rules.slot).flatMap(rule => prizeIn(rule) ?? []);
    // The light may only visit places that hold a prize; cells beyond the list get no data below.
    this.ring.slots = this.prizes.slice(0, this.list.length);
    for (const [place, prize] of this.prizes.entries()) prize.setData(this.list[place]);
    this.addStateLister(({ rewardList = [] }) => this.turn(rewardList), 'MsgNewLuckRwdRsp');
    const shown = ['MsgNewLuckRwdRsp', 'MsgUpdateLuckRwdRsp', 'MsgUpdateLuckFreeRsp', 'MsgUpdateLuckCountRsp'] as const;
    this.followState(() => this.showCounts(), 'MsgLuckInfoRsp', ...shown);
    this.showCounts();
  }

  private get state(): Partial<Activity.MsgLuckInfoRsp> {
    return kivra.NewStore.getData('LuckyInfo');
  }

  /**
   * Chances paid for, less those used, plus free ones: 5 paid, 3 used and 1 free leave 3. Missing
   * numbers count as 0.
   */
  private get left(): number {
    const { count = 0, costCount = 0, free = 0 } = this.state;
    return count - costCount + free;
  }

  private showCounts(): void {
    const { times = 0, rwdStatus = [] } = this.state;
    this.lbLeft.string = `剩余${this.left}${lang.TimeCount}`;
    this.lbDrawn.string = `已抽${times}${lang.TimeCount}`;
    this.showSteps(this.track, rwdStatus, times, lang.TimeCount);
  }

  private pointAt(place: number): void {
    const { x, y } = this.prizes[place].node;
    // With x before y the angle starts at straight up and grows clockwise. For the upper right
    // prize at 244, 176 and the spoon at 0, 18, that is atan2(244, 158), about 57 degrees.
    this.ndSpoon.rotation = (Math.atan2(x - this.ndSpoon.x, y - this.ndSpoon.y) * 180) / Math.PI;
  }

  /** Slots are numbered from 1. */
  private turn(slots: readonly number[]): void {
    if (!slots.length) return;
    // Looks up all slots drawn, not just the first: slots 3 and 8 show the items at places 2 and
    // 7.
    const done = () => showPrizes(slots.flatMap(slot => this.list[slot - 1] ?? []) as never);
    // However many were drawn, the light stops once, at the first of them.
    this.ring.runTo(slots[0] - 1, PACE, done);
    // Comes after runTo, since there must be a run to cut short.
    if (globalThis.SkipAnim) this.ring.skip();
  }

  didClickOne(): void {
    this.draw(1);
  }

  didClickFive(): void {
    this.draw(FIVE);
  }

  private draw(times: number): void {
    // No new request while the light still runs, nor after the activity has ended.
    if (this.ring.isRunning || isEndAct(this.ActId)) return;
    if (this.left >= times) kivra.Net.request(Proto_MAP.Activity.MsgGetNewLuckAwdReq, { times });
    else {
      const sureCallback = () => openDesignatedUI(VIEW.recharge);
      kivra.ViewMgr.showAlert({ describe: i18n(TEXTS.tooFew), sureCallback });
    }
  }

  didClickSkip(on: boolean): void {
    // Read when the next turn begins, so a turn under way is not cut short. Being global, the
    // choice outlives this view.
    globalThis.SkipAnim = on;
  }

  didClickRate(): void {
    kivra.ViewMgr.showRule(TEXTS.rates, TEXTS.ratesTitle, undefined, true);
  }

  didClickBox(place: number): void {
    const { cond, status } = this.state.rwdStatus?.[place] ?? {};
    // A chest that is not ready shows its contents instead, found by the goal that equals the
    // milestone's condition. Claims count chests from 1.
    if (status !== READY) this.preview(this.rulesOf(rules.milestone).find(({ goal }) => goal === cond));
    else if (!isEndAct(this.ActId)) kivra.Net.request(Proto_MAP.Activity.MsgUpdateLuckRwdReq, { pos: place + 1 });
  }
}

register(lucky_draw_sys);
