/*
 * Runs a prize wheel: a click sends the draw request, and MsgLuckWeekendRsp brings the outcome.
 * That message goes first to show, which sets the jackpot, the first-draw prize and the winners,
 * and then to turn, which runs the light to a slot and shows the rewards when it stops. Apart from
 * this, update keeps asking for fresh figures at a fixed pause.
 */
import type { Activity } from '../../../../content/made/messages';
import { ACTIVITY } from '../../../../content/names';
import { poolWheel as rules } from '../../../../content/rules/activities/pool_wheel';
import type { light_ring } from '../../../core/carousel/light_ring';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { itemEnough } from '../../../helpers/things/prices';
import { isEndAct } from '../../../helpers/ways/gates';
import type { check_box } from '../../../kit/controls/check_box';
import type { draw_buttons } from '../../../kit/draws/draw_buttons';
import type { item_cell } from '../../../kit/things/item_cell';
import { draw_view, prizeIn, showPrizes } from './draw_view';
import type { pool_slot } from './pool_slot';
import type { pool_turntable2_unit } from './pool_turntable2_unit';

const RULES = 1002470;
const PACE = { laps: 5, tick: 0.1, rest: 0.3 };
/** Seconds after which the jackpot is asked for again. */
const PAUSE = 5;

/** A mill wheel of prizes over a jackpot that everybody feeds. */
export class pool_turntable_sys extends draw_view {
  ring!: light_ring;
  slots!: pool_slot[];
  ndFirst!: Node;
  first!: item_cell;
  lbJackpot!: Label;
  svWinners!: ScrollView<pool_turntable2_unit>;
  /** Stands there until somebody wins. */
  ndNobody!: Node;
  skip!: check_box;
  buttons!: draw_buttons;
  override ActId = ACTIVITY.weekend;
  /**
   * Starting at 0 makes the first update send a request at once.
   */
  private wait = 0;

  override initWidget(): void {
    this.showTime();
    this.buttons.setPrices(this.goldFor(rules.one), this.goldFor(rules.ten));
    // Places come from the order of the rules, which must therefore be the order of the wheel.
    for (const [place, rule] of this.rulesOf(rules.slot).entries()) this.slots[place].setData(prizeIn(rule));
    // A share names its slot from 1, so slot 3 turns slots[2] from a prize into a share.
    for (const { slot, share } of this.rulesOf(rules.share)) this.slots[slot - 1].setOtherData(share);
    this.first.setItem(prizeIn(this.ruleOf(rules.first)));
    this.addStateLister(state => {
      this.show(state);
      this.turn(state);
    }, 'MsgLuckWeekendRsp');
    // Shows what the store already holds; turning the wheel is left to the listener.
    this.show(kivra.NewStore.getData('luckweek'));
  }

  override update(dt: number): void {
    super.update(dt);
    this.wait -= dt;
    if (this.wait > 0) return;
    this.wait = PAUSE;
    kivra.Net.request(Proto_MAP.Activity.MsgWeekendRwdInfoReq);
  }

  private show({ first, jackpot = 0, logData = [] }: Partial<Activity.MsgLuckWeekendRsp>): void {
    this.ndFirst.active = !!first;
    this.lbJackpot.string = String(jackpot);
    this.ndNobody.active = !logData.length;
    // The copy is reversed, so the stored log keeps its order and its last entry gets index 0,
    // which the row sets apart by colour.
    this.svWinners.showItem(logData.toReversed());
  }

  /** Slots are numbered from 1. */
  private turn({ rewardList = [], reward = [] }: Activity.MsgLuckWeekendRsp): void {
    if (!rewardList.length) return;
    // Several draws make one run, to the last slot won: [3, 12] stops at index 11. The rewards of
    // all of them are shown then.
    this.ring.runTo(rewardList[rewardList.length - 1] - 1, PACE, () => showPrizes(reward));
    if (this.skip.isOn) this.ring.skip();
  }

  didClickDraw(times: number): void {
    if (this.ring.isRunning || isEndAct(this.ActId)) return;
    // Any number of times but 1 is charged at the price of ten.
    const price = { ...this.goldFor(times === 1 ? rules.one : rules.ten), showpop: true };
    if (itemEnough(price)) kivra.Net.request(Proto_MAP.Activity.MsgLuckWeekendRwdReq, { times });
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(RULES);
  }
}

register(pool_turntable_sys);
