/*
 * Shows one payment tier at a time and lets the player claim it. The rules become tabs, a tab
 * calls choose, and choose fills the card and then has showState read the stored record. The
 * chosen tier is the state that the tabs, the buttons and the claim request share. Server messages
 * lead back to showState, so a claim changes nothing on screen by itself.
 */
import { ACTIVITY } from '../../../../content/names';
import { payments } from '../../../../content/rules/activities/payments';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, type RichText, register } from '../../../engine';
import { READY, TAKEN } from '../../../global/rewards';
import { i18n } from '../../../helpers/i18n';
import type { item_row } from '../../../kit/things/item_row';
import type { recharge_btn_unit } from '../recharge/recharge_btn_unit';
import { money, payment_view } from './payment_view';

const TEXTS = { first: 1001339, tier: 1001380, firstHint: 1001337, hint: 1001348, paid: 1001338 };

/** Rewards for the first payment of a day, and for more of them. */
export class recharge_dayFir_sys extends payment_view {
  override ActId = ACTIVITY.firstOfDay;
  vwTier!: ScrollView<recharge_btn_unit>;
  /** Over the tiers that can be claimed. */
  ndMarks!: Node[];
  rtSum!: RichText;
  txtHint!: Label;
  rewards!: item_row;
  btnGet!: Node;
  ndGot!: Node;
  /** The chosen tier, from 1. */
  private type = 1;

  override initWidget(): void {
    this.followState(() => this.showState(), 'MsgDailyRechargeInfoUpdate', 'MsgDailyRechargeUpdate');
    // Tabs are rebuilt on this event alone, because they depend on the rules and the chosen tier,
    // not on what was paid.
    this.addStateLister(() => this.showTiers(), 'UpdateActData');
    this.showTiers();
    this.showState();
  }

  private showTiers(): void {
    // The first tab has a fixed name, later ones name their sum. clickNow marks the tier that is
    // already chosen, so a rebuild with type 2 flags the second tab rather than the first.
    const tabs = this.rulesOf(payments.ofDay).map(({ yuan }, place) => ({
      name: place ? i18n(TEXTS.tier, yuan) : i18n(TEXTS.first),
      clickNow: place + 1 === this.type,
      clickBack: () => this.choose(place + 1),
    }));
    this.vwTier.showItem(tabs);
  }

  private choose(type: number): void {
    this.type = type;
    // Tiers count from 1 and rules from 0, so type 2 reads the rule at index 1; type must lie
    // within the rules.
    const { yuan, reward = [] } = this.rulesOf(payments.ofDay)[type - 1];
    this.rtSum.string = `${yuan}<size=56>元</size>`;
    this.txtHint.string = i18n(type > 1 ? TEXTS.hint : TEXTS.firstHint, yuan);
    this.rewards.setItems(reward);
    // The state belongs to the chosen tier, so it is read again after type has changed.
    this.showState();
  }

  private showState(): void {
    // Without a record for this activity the defaults apply: nothing paid and state 0, which
    // leaves the recharge button showing.
    const { recharge = 0, awdStatus = [] } = kivra.NewStore.getData('dRechargeUpInfo')[this.ActId] ?? {};
    const state = awdStatus[this.type - 1] ?? 0;
    // Marks look at their own tier, whichever is chosen: states [1, 1, 0] light the first two.
    for (const [tier, mark] of this.ndMarks.entries()) mark.active = awdStatus[tier] === READY;
    this.showTime();
    // One number drives these three lines, so the button to the shop, the claim button and the
    // stamp exclude each other in their shared corner.
    this.btnRecharge.active = !state;
    this.btnGet.active = state === READY;
    this.ndGot.active = state === TAKEN;
    this.txtPaid.string = i18n(TEXTS.paid, money(recharge));
  }

  didClickGet(): void {
    this.inTime(() => kivra.Net.request(Proto_MAP.Activity.MsgGetDailyRechargeAwdReq, { pos: this.type }));
  }
}

register(recharge_dayFir_sys);
