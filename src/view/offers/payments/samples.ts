/*
 * Provides sample data for the payment pages and for the reward row. The pages get server
 * messages, as they read their state from the store, while the row gets its entries directly.
 */
import { ACTIVITY, CURRENCY, ITEM } from '../../../../content/names';
import { ownRole, running, type Samples } from '../../dev/kit/sample';

const messages = (actId: number, awdStatus: number[]) => ({
  ...ownRole,
  ...running(actId),
  MsgDailyRechargeInfoUpdate: { actId, recharge: 38, reset: 0, awdStatus },
});
/**
 * Keys count from 1, like the days they ask for. The first reward is claimed, the second can be
 * claimed, and the other five are still open.
 */
const linked = [2, 1, 0, 0, 0, 0, 0].map((status, place) => ({
  key: place + 1,
  status,
  dayCond: place + 1,
  rechCond: 6,
}));
const items = [
  { id: ITEM.rankPill, count: 30 },
  { id: CURRENCY.coin, count: 50_000 },
];
/**
 * Claiming does nothing in a sample, but getBack is required by RechargeReward.
 */
const reward = { reward: items, getBack() {} };

/**
 * The rows go through the states of recharge_one_unit: on sale, bought and ready to claim, waiting
 * with a hint, ready, and claimed.
 */
export const samples: Samples = {
  recharge_dayFir_sys: { messages: messages(ACTIVITY.firstOfDay, [1, 1, 0]) },
  recharge_one_unit: {
    rows: [
      { ...reward, topStr: '每周礼包', status: 0, price: 30, limitCount: 1, sureBack() {} },
      { ...reward, topStr: '每周礼包', status: 1, price: 30, limitCount: 1, buyCount: 1, sureBack() {} },
      { ...reward, topStr: '累计充值68元', status: 0, txtBtn: '还差38元' },
      { ...reward, topStr: '累计充值30元', status: 1 },
      { ...reward, topStr: '累计充值6元', status: 2 },
    ],
  },
  recharge_seven_sys: {
    messages: {
      ...ownRole,
      ...running(ACTIVITY.linkRecharge),
      MsgLinkRechargeInfoRsp: { status: 0, count: 2, recharge: 30, awdStatus: linked },
    },
  },
  recharge_total_sys: { messages: messages(ACTIVITY.totalOfDay, [2, 1, 0, 0, 0, 0]) },
};
