/*
 * Runs the abacus draw. Taps send requests, and what is shown comes from the ruyiluck store, not
 * from fields here. A draw's answer goes to turn, which runs the light to the place drawn and only
 * then redraws the ring and shows the winnings. Draws and refreshes pass through canPay, so
 * neither can start while the light runs.
 */
import type { Activity } from '../../../../content/made/messages';
import { ACTIVITY } from '../../../../content/names';
import { abacus as rules } from '../../../../content/rules/activities/abacus';
import type { RuleReader } from '../../../../content/rules/rule';
import type { light_ring } from '../../../core/carousel/light_ring';
import { type Label, type Node, OPAQUE, register } from '../../../engine';
import { READY } from '../../../global/rewards';
import { itemEnough } from '../../../helpers/things/prices';
import { isEndAct } from '../../../helpers/ways/gates';
import type { draw_buttons } from '../../../kit/draws/draw_buttons';
import type { prize_cell } from '../../../kit/draws/prize_cell';
import type { milestone_track } from '../../../kit/offers/milestone_track';
import type { price_tag } from '../../../kit/things/price_tag';
import { draw_view, prizeIn, showPrizes } from './draw_view';

const RULES = 1002597;
const PACE = { laps: 3, tick: 0.05, rest: 0.45 };
/** What was taken, under its stamp. */
const PALE = 0.45 * OPAQUE;

/** An abacus with prizes on its rods, and a great one on the beam. */
export class abacus_sys extends draw_view {
  ring!: light_ring;
  /** The last one is the great one. */
  prizes!: prize_cell[];
  ndGreat!: Node;
  ndHad!: Node;
  buttons!: draw_buttons;
  refresh!: price_tag;
  lbLuck!: Label;
  track!: milestone_track;
  override ActId = ACTIVITY.abacus;

  /**
   * Listeners are set before the request goes out, so its answer finds them in place. The two
   * direct calls show what the store already holds until then.
   */
  override initWidget(): void {
    this.showTime();
    this.buttons.setPrices(this.goldFor(rules.one), this.goldFor(rules.ten));
    this.refresh.setPrice(this.goldFor(rules.refresh));
    this.addStateLister(drawn => this.turn(drawn), 'MsgUpdateRuyiRsp');
    this.followState(() => this.showRing(), 'MsgRuyiInfoRsp', 'MsgRefreshRwdRsp');
    this.followState(() => this.showLuck(), 'MsgRuyiInfoRsp', 'MsgUpdateRuyiRsp', 'MsgLuckRuyiRwdRsp');
    this.showRing();
    this.showLuck();
    kivra.Net.request(Proto_MAP.Activity.MsgRuyiInfoReq);
  }

  /**
   * Partial, because the store may hold nothing before the first answer; readers give each field a
   * default.
   */
  private get state(): Partial<Activity.MsgRuyiInfoRsp> {
    return kivra.NewStore.getData('ruyiluck');
  }

  /** The great prize stays in sight when it has been taken, but the light passes it by. */
  private showRing(): void {
    // Skipped while the light runs, since new slots and prizes would give away or upset the
    // result; turn calls this again at the end. The list's length tells whether the great prize is
    // left: 13 prizes light every slot, 12 leave out the last one and stamp it. An empty list
    // counts as not loaded, so nothing is stamped.
    const { rwdList = [] } = this.state;
    if (this.ring.isRunning) return;
    this.ring.slots = this.prizes.slice(0, rwdList.length);
    for (const [place, prize] of rwdList.entries()) this.prizes[place].setData(prize);
    const isTaken = rwdList.length > 0 && rwdList.length < this.prizes.length;
    this.ndHad.active = isTaken;
    this.ndGreat.opacity = isTaken ? PALE : OPAQUE;
  }

  private showLuck(): void {
    const { lucknum = 0, rwdStatus = [] } = this.state;
    this.lbLuck.string = `幸运值 ${lucknum}`;
    // Milestones and their states are matched by position; one without a state counts as 0.
    const marks = this.rulesOf(rules.milestone).map(({ goal }, place) => ({
      cond: goal,
      status: rwdStatus[place]?.status ?? 0,
    }));
    this.showSteps(this.track, marks, lucknum);
  }

  /**
   * The light runs once even for ten draws, to the last place drawn, while all rewards are shown
   * together. Places in the answer count from 1, so 5 becomes slot 4.
   */
  private turn({ list = [], reward = [] }: Activity.MsgUpdateRuyiRsp): void {
    if (!list.length) return;
    this.ring.runTo(list[list.length - 1] - 1, PACE, () => {
      this.showRing();
      showPrizes(reward);
    });
  }

  /** Whether the player may spend so much now; tells why not. */
  private canPay(kind: RuleReader<{ gold: number }>): boolean {
    // The ring and the end of the activity are checked first, so that no word about missing gold
    // comes up when a draw is out of the question anyway.
    if (this.ring.isRunning || isEndAct(this.ActId)) return false;
    return itemEnough({ ...this.goldFor(kind), showpop: true });
  }

  /**
   * Any number but 1 is charged at the price for ten.
   */
  didClickDraw(times: number): void {
    const price = times === 1 ? rules.one : rules.ten;
    if (this.canPay(price)) kivra.Net.request(Proto_MAP.Activity.MsgLuckRuyiReq, { times });
  }

  didClickUpdate(): void {
    if (this.canPay(rules.refresh)) kivra.Net.request(Proto_MAP.Activity.MsgRefreshRwdReq);
  }

  /**
   * A box that is ready is claimed, with its place counted from 1; any other opens a preview
   * instead.
   */
  didClickBox(place: number): void {
    const isReady = this.state.rwdStatus?.[place]?.status === READY;
    if (!isReady) this.preview(this.rulesOf(rules.milestone)[place]);
    else if (!isEndAct(this.ActId)) kivra.Net.request(Proto_MAP.Activity.MsgLuckRuyiRwdReq, { pos: place + 1 });
  }

  didClickReward(): void {
    // Rules without a prize are dropped by the empty list.
    const reward = this.rulesOf(rules.great).flatMap(rule => prizeIn(rule) ?? []);
    kivra.ViewMgr.showUI('abacus_reward_sys', null, 0, { reward });
  }

  didClickShop(): void {
    kivra.ViewMgr.showUI('abacus_shop_sys', null, 0, { oneLuck: this.ruleOf(rules.luck).each ?? 0 });
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(RULES);
  }
}

register(abacus_sys);
