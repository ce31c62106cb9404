import type { Activity } from '../../../../content/made/messages';
import { ACTIVITY } from '../../../../content/names';
import type { light_ring } from '../../../core/carousel/light_ring';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { GOLD } from '../../../global/currency';
import { itemEnough } from '../../../helpers/things/prices';
import { isEndAct } from '../../../helpers/ways/gates';
import type { check_box } from '../../../kit/controls/check_box';
import type { draw_buttons } from '../../../kit/draws/draw_buttons';
import type { item_cell } from '../../../kit/things/item_cell';
import { draw_view, prizeIn, showPrizes } from './draw_view';
import type { pool_slot } from './pool_slot';
import type { pool_turntable2_unit } from './pool_turntable2_unit';

const RULES = 1002470;
const [ONE, TEN, SLOT, FIRST, SHARE] = [1, 2, 3, 4, 6];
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
  private wait = 0;

  override initWidget(): void {
    this.showTime();
    const [one, ten] = [ONE, TEN].map(kind => ({ id: GOLD, count: this.numberOf(kind) }));
    this.buttons.setPrices(one, ten);
    for (const [place, rule] of this.rulesOf(SLOT).entries()) this.slots[place].setData(prizeIn(rule));
    for (const { cond } of this.rulesOf(SHARE)) this.slots[Number(cond[1]) - 1].setOtherData(Number(cond[2]));
    this.first.setItem(this.rulesOf(FIRST).map(prizeIn)[0]);
    this.addStateLister(state => {
      this.show(state);
      this.turn(state);
    }, 'MsgLuckWeekendRsp');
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
    this.svWinners.showItem(logData.toReversed());
  }

  /** Slots are numbered from 1. */
  private turn({ rewardList = [], reward = [] }: Activity.MsgLuckWeekendRsp): void {
    if (!rewardList.length) return;
    this.ring.runTo(rewardList[rewardList.length - 1] - 1, PACE, () => showPrizes(reward));
    if (this.skip.isOn) this.ring.skip();
  }

  didClickDraw(times: number): void {
    if (this.ring.isRunning || isEndAct(this.ActId)) return;
    const price = { id: GOLD, count: this.numberOf(times === 1 ? ONE : TEN), showpop: true };
    if (itemEnough(price)) kivra.Net.request(Proto_MAP.Activity.MsgLuckWeekendRwdReq, { times });
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(RULES);
  }
}

register(pool_turntable_sys);
