/*
 * Lists rewards that need both a number of days and a sum paid. The rules give the rows, and the
 * server's entries, matched by key, give their state and may replace the conditions. The page
 * draws once from the store, asks the server for fresh data and draws again when one of the
 * followed messages arrives. hintOf works out what a row still waits for from the same stored
 * info.
 */
import { ACTIVITY } from '../../../../content/names';
import { payments } from '../../../../content/rules/activities/payments';
import { DAY, MINUTE } from '../../../../content/rules/time';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { dataOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { curSecondToTimestamp } from '../../../helpers/time';
import { money, payment_view } from './payment_view';
import type { recharge_one_unit } from './recharge_one_unit';

const TEXTS = { count: 1001372, countOver: 1001373, title: 1001374 };
const HINTS = { tooEarly: 1001371, tooFewDays: 1001370, missing: 1001344 };

/** Rewards for payments on several days. */
export class recharge_seven_sys extends payment_view {
  override ActId = ACTIVITY.linkRecharge;
  svRewards!: ScrollView<recharge_one_unit>;

  override initWidget(): void {
    // Listening starts before the request below, so that the answer finds a listener.
    this.followState(() => this.showRewards(), 'MsgLinkRechargeInfoRsp', 'MsgLinkRechargeAwdRsp', 'UpdateActData');
    this.showRewards();
    const roleId = kivra.NewStore.getData('roleInfo').roleData?.roleId;
    kivra.Net.request(Proto_MAP.Activity.MsgLinkRechargeInfoReq, { roleId });
  }

  /**
   * Read from the store at each use, so the rows and their hints follow the latest data.
   */
  private get info() {
    return kivra.NewStore.getData('linkRechargeInfo');
  }

  private showRewards(): void {
    const { status, count = 0, awdStatus } = this.info;
    this.showTime();
    this.txtPaid.string = i18n(status ? TEXTS.countOver : TEXTS.count, count);
    // the server names those that can still be earned
    const rules = this.rulesOf(payments.days).filter(({ key }) => !awdStatus || dataOf(awdStatus, 'key', key));
    const rows = rules.map(({ key, days, yuan, reward = [] }) => {
      // Where the server has no entry for the key, the state falls back to 0 and the rule's own
      // days and yuan serve as conditions.
      const own = dataOf(awdStatus, 'key', key);
      return {
        reward,
        topStr: i18n(TEXTS.title, days, yuan),
        status: own?.status ?? 0,
        txtBtn: this.hintOf(own?.dayCond ?? days, own?.rechCond ?? yuan),
        // Passes the key, not the place in the list, because the filter above may have dropped
        // rules before this one.
        getBack: () => this.didClickGet(key),
      };
    });
    this.svRewards.showItem(rows);
  }

  /** What a reward still waits for. */
  private hintOf(days: number, sum: number): string {
    const { count = 0, recharge = 0 } = this.info;
    const start = this.active.getActivityOpenTimeStart(this.ActId);
    // Rounding up counts a day that has begun as a whole one. The minute taken off first forgives
    // a small excess: a difference of 2 days and 30 seconds gives 2, not 3.
    const today = Math.ceil((curSecondToTimestamp(DAY) - MINUTE - start) / DAY);
    // The first unmet condition wins, so the order matters: the day, then the count of days, then
    // the sum. For 3 days and a sum of 68, with today 3 and count 2, the hint is tooFewDays,
    // although money may be missing as well.
    if (today < days) return i18n(HINTS.tooEarly);
    if (count < days) return i18n(HINTS.tooFewDays);
    // With 30 paid towards 68 the hint names 38; once the sum is reached there is no hint.
    return recharge < sum ? i18n(HINTS.missing, money(sum - recharge)) : '';
  }

  private didClickGet(index: number): void {
    this.inTime(() => kivra.Net.request(Proto_MAP.Activity.MsgLinkRechargeAwdReq, { index }));
  }
}

register(recharge_seven_sys);
