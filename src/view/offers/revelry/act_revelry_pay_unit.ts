/*
 * Shows the days of one sum at a time and starts their payments and claims. The rules give the
 * days and what they bring, the SuperRecharge slice gives their status, and stateOf joins the two
 * by key. The chosen tier is the only state kept here; showTier changes it and draws again. The
 * last day of a tier is left out of the rows and drawn by showGreat, but it is paid and claimed in
 * the same way as the others.
 */
import type { Activity, Slices } from '../../../../content/made/messages';
import { ACTIVITY } from '../../../../content/names';
import { payments } from '../../../../content/rules/activities/payments';
import type { RuleOf } from '../../../../content/rules/rule';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { READY, TAKEN, WAITING } from '../../../global/rewards';
import { dataOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { getPriceAtPayId } from '../../../helpers/things/prices';
import { curSecondToTimestamp } from '../../../helpers/time';
import type { tab_bar } from '../../../kit/tab_bar';
import type { item_row } from '../../../kit/things/item_row';
import type { RuleRow } from '../../../mgrs/data/active/rules';
import { offer_view } from '../offer_view';
import type { act_revelry_pay_award_unit } from './act_revelry_pay_award_unit';

type Day = RuleRow<RuleOf<typeof payments.superDay>>;

const TEXTS = { day: 1002547, yuan: 1002438, unpaid: 1002770, tomorrow: 1002664, great: 1002771 };

/** Three sums, each to be paid once a day: every day brings something, and enough of them a great reward. */
export class act_revelry_pay_unit extends offer_view {
  override ActId = ACTIVITY.superRecharge;
  lbPrice!: Label;
  tabs!: tab_bar;
  /** Both faces of each tab. */
  tabNames!: Label[];
  svDays!: ScrollView<act_revelry_pay_award_unit>;
  lbNote!: Label;
  lbGreat!: Label;
  lbGreatDays!: Label;
  greatItems!: item_row;
  /** What stands there until the great reward is earned, paid for, and taken. */
  lbUnmet!: Label;
  btnPay!: Node;
  btnClaim!: Node;
  ndTaken!: Node;
  private tier = 0;

  override initWidget(): void {
    this.lbNote.string = i18n(TEXTS.great);
    this.followState(() => this.show(), 'MsgSuperRechargeInfoRsp', 'UpdateActData');
    // Replies may have been lost with the connection, so the state is asked for once more.
    this.addStateLister(() => this.ask(), 'NetReconnected');
    this.tabs.choose(0);
    this.ask();
  }

  private readonly ask = () => kivra.Net.request(Proto_MAP.Activity.MsgSuperRechargeInfoReq);

  private get state(): Partial<Slices['SuperRecharge']> {
    return kivra.NewStore.getData('SuperRecharge');
  }

  /** The days of a sum; the last one has the great reward. */
  private daysOf(place: number): Day[] {
    // Tabs count from 0 and tiers from 1. The order of the rules is kept, and pay, show and
    // showGreat rely on it: days must follow each other, with the great one at the end.
    return this.rulesOf(payments.superDay).filter(({ tier }) => tier === place + 1);
  }

  /**
   * A day without an entry gives an empty object, which the callers read as no days paid and
   * WAITING.
   */
  private stateOf({ key }: Day): Partial<Activity.CondStatus> {
    return dataOf(this.state.awdStatus, 'key', key) ?? {};
  }

  showTier(tier: number): void {
    this.tier = tier;
    this.show();
  }

  private show(): void {
    for (const [place, label] of this.tabNames.entries()) {
      // Two labels belong to each tab, so 0 and 1 give place 0, 2 and 3 place 1, 4 and 5 place 2.
      label.string = priceOf(this.daysOf(Math.floor(place / 2))) + i18n(TEXTS.yuan);
    }
    const days = this.daysOf(this.tier);
    this.lbPrice.string = priceOf(days);
    // With seven days in a tier this makes six rows; the seventh is the great reward above.
    this.svDays.showItem(
      days.slice(0, -1).map((day, place) => {
        const { cond: count = 0, status = WAITING } = this.stateOf(day);
        return {
          title: i18n(TEXTS.day, day.day),
          count,
          cond: day.day,
          status,
          reward: day.reward ?? [],
          // The place goes along so that pay can look at the day before this one.
          paycall: () => this.pay(days, place),
          getcall: () => this.claim(day),
        };
      }),
    );
    // Without rules for the tier there is no last day, and showGreat would fail on reading it.
    if (days.length) this.showGreat(days);
  }

  private showGreat(days: readonly Day[]): void {
    const great = days[days.length - 1];
    const { cond: count = 0, status = WAITING } = this.stateOf(great);
    this.lbGreat.string = i18n(TEXTS.day, great.day);
    this.lbGreatDays.string = `(${count}/${great.day})`;
    this.greatItems.setItems(great.reward ?? []);
    // its own day has no row below
    const isNext = status === WAITING && days.slice(0, -1).every(day => this.stateOf(day).status);
    // The label gives way to the pay button only when each earlier day has a status other than 0,
    // so the last day can be paid just when it is next.
    this.lbUnmet.node.active = status === WAITING && !isNext;
    this.btnPay.active = isNext;
    this.btnClaim.active = status === READY;
    this.ndTaken.active = status === TAKEN;
  }

  /** One day after the other. */
  private pay(days: readonly Day[], place: number): void {
    this.inTime(() => {
      // All days of a tier are paid through one recharge row, the one named by its first day.
      const payId = rechargeOf(days);
      const { curTime = 0 } = dataOf(this.state.timeList, 'rechargeId', payId) ?? {};
      // The first day has none before it. For any other the day before needs a status: place 2
      // looks at days[1], and without one the player is told so and nothing is charged.
      if (place && !this.stateOf(days[place - 1]).status) tell(TEXTS.unpaid);
      else if (curTime >= curSecondToTimestamp(0)) tell(TEXTS.tomorrow);
      else kivra.SdkMgr.requestRecharge({ payId, succ: this.ask, fail: this.ask });
    });
  }

  private claim({ key }: Day): void {
    this.inTime(() => kivra.Net.request(Proto_MAP.Activity.MsgSuperRechargeReq, { key }));
  }

  onClickFinalPay(): void {
    const days = this.daysOf(this.tier);
    // The great day passes its own index, so with seven days it is 6 and pay looks at days[5].
    this.pay(days, days.length - 1);
  }

  onClickFinalAwardGet(): void {
    this.claim(this.daysOf(this.tier).at(-1)!);
  }

  onClickFinalAwardInfo(): void {
    tell(TEXTS.great);
  }
}

/** The row of `recharge` that pays for each of these days. */
const rechargeOf = ([first]: readonly Day[]): number => first?.recharge ?? 0;
const priceOf = (days: readonly Day[]): string => getPriceAtPayId(rechargeOf(days));

register(act_revelry_pay_unit);
