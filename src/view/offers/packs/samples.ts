/*
 * Made-up state for the pack pages and their rows. The casket and bargain pages share one set of
 * mall messages, in which each finds its offers by type. End times are set from `now`, so the
 * countdowns have something left to run.
 */
import { ACTIVITY, CURRENCY, ITEM } from '../../../../content/names';
import { HOUR } from '../../../../content/rules/time';
import { now, ownRole, running, type Samples } from '../../dev/kit/sample';

/** A row of `mall`, by its type and what it sells. */
const offer = (type: number, thing: number) => 100_000 * type + thing;

/**
 * An id is built from type and thing: type 16 with thing 3 gives 1,600,003. The recruit order
 * counts as bought twice, while offers missing from the first `list` count as 0.
 */
const mall = {
  ...ownRole,
  ...running(ACTIVITY.bargains),
  MsgMallBuyInfoRsp: {
    list: [{ id: offer(13, ITEM.recruitOrder), count: 2 }],
    refresh: [
      {
        type: 13,
        list: [ITEM.rankPill, ITEM.recruitOrder, ITEM.eliteOrder, ITEM.starJade, ITEM.darkIron].map(id =>
          offer(13, id),
        ),
        time: now + 5 * HOUR,
      },
      { type: 16, list: [offer(16, 3)], time: now + 8 * HOUR },
    ],
  },
};
const reward = [
  { id: CURRENCY.gold, count: 300 },
  { id: ITEM.recruitOrder, count: 2 },
];

/**
 * The rows go through the cases: the states 2, 1 and 0 for the fund, and 0 or 2 bought of 2 for a
 * bargain, which is one open and one sold out. The 16 given to the casket page matches the type in
 * `refresh`.
 */
export const samples: Samples = {
  recharge_one_sys: {
    messages: {
      ...ownRole,
      ...running(ACTIVITY.weekPacks),
      MsgGetActWeekPaceInfoRsp: { nextTime: now + 290_000, weeks: 3, list: [{ id: 1402, status: 1 }] },
    },
  },
  recharge_direct_sys: {
    messages: {
      ...ownRole,
      ...running(ACTIVITY.directPacks),
      MsgActDirectBigRecRsp: { list: [{ id: 1471, status: 2 }] },
    },
  },
  recharge_invest_sys: {
    messages: { ...ownRole, ...running(ACTIVITY.fund), MsgTotalRechargeInfoRsp: { status: 0, awdStatus: [2, 1, 0] } },
  },
  recharge_invest_unit: { rows: [2, 1, 0].map(status => ({ topStr: '第12天', reward, status, getBack() {} })) },
  recharge_gift_sys: { data: { UINum: 16 }, messages: mall },
  recharge_rob_sys: { messages: mall },
  recharge_rob_unit: {
    rows: [0, 2].map(buyCount => ({
      topStr: '7折特惠',
      reward,
      price: 1050,
      buyCount,
      limitCount: 2,
      sureBack() {},
    })),
  },
};
