import { ruleKind } from '../rule';

/** What payments are rewarded with. */
export const payments = {
  /** 首充: on a day from that of the payment on. */
  first: ruleKind(undefined, { day: Number, yuan: Number }),
  /** 每日首充 and 每日累充: so much on one day. */
  ofDay: ruleKind(undefined, { yuan: Number }),
  /** 连续充值: so much on so many days. */
  days: ruleKind(1, { days: Number, yuan: Number }),
  /** So many purchases at a price are doubled. */
  doubled: ruleKind(undefined, { yuan: Number, times: Number }),
  /** 消费返利: gold that was spent. */
  spent: ruleKind('', { goal: Number }),
  /** 超值连充: a day of a tier, by what pays for it. */
  superDay: ruleKind('', { tier: Number, day: Number, recharge: Number }),
};
