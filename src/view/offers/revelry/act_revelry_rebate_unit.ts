/*
 * Sets the gold spent against the goals in the rules and lists one reward for each. The page draws
 * at once from what the store holds, then asks the server and draws again when a reply comes. A
 * claim only sends its position; the row changes with a later draw.
 */
import { ACTIVITY } from '../../../../content/names';
import { payments } from '../../../../content/rules/activities/payments';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register } from '../../../engine';
import { TAKEN, WAITING } from '../../../global/rewards';
import { dataOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { offer_view } from '../offer_view';
import type { recharge_one_unit } from '../payments/recharge_one_unit';

const TEXTS = { spent: 1002574, gold: 1002575, title: 1002578, missing: 1002579 };

/** A part of the gold that is spent comes back. */
export class act_revelry_rebate_unit extends offer_view {
  override ActId = ACTIVITY.rebate;
  lbSpent!: Label;
  svRewards!: ScrollView<recharge_one_unit>;

  override initWidget(): void {
    this.showTime();
    this.followState(() => this.show(), 'MsgCostRebateRsp', 'UpdateActData');
    this.show();
    kivra.Net.request(Proto_MAP.Activity.MsgCostRebateInfoReq);
  }

  private show(): void {
    const { costgold = 0, rwdStatus } = kivra.NewStore.getData('CostRebate');
    this.lbSpent.string = `${i18n(TEXTS.spent)}${costgold}${i18n(TEXTS.gold)}`;
    // A goal of 500 with 320 spent leaves 180 for the button text; beyond the goal it stays at 0.
    const rows = this.rulesOf(payments.spent).map(({ goal, reward = [] }, place) => ({
      reward,
      status: dataOf(rwdStatus, 'key', place + 1)?.status ?? WAITING,
      topStr: i18n(TEXTS.title, goal),
      txtBtn: i18n(TEXTS.missing, Math.max(0, goal - costgold)),
      getBack: () => this.claim(place + 1),
    }));
    // Rewards already taken go to the end, otherwise the order is kept. Positions were fixed
    // before this: if the first of three is taken, the list reads 2, 3, 1, and its top row still
    // claims 2.
    this.svRewards.showItem([
      ...rows.filter(({ status }) => status !== TAKEN),
      ...rows.filter(({ status }) => status === TAKEN),
    ]);
  }

  private claim(pos: number): void {
    this.inTime(() => kivra.Net.request(Proto_MAP.Activity.MsgCostRebateRwdReq, { pos }));
  }
}

register(act_revelry_rebate_unit);
