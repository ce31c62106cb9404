/*
 * Made-up replies and rows for showing three exchange views, keyed by the name of the view. Each
 * sample combines the player's own role, a bag holding the token in question and, for whole
 * screens, a running activity.
 */
import type { Replies } from '../../../../content/made/messages';
import { ACTIVITY, CURRENCY, ITEM } from '../../../../content/names';
import { ownRole, running, type Samples } from '../../dev/kit/sample';
import { stacks } from '../../dev/kit/things';

/**
 * The bag comes after the role, so it replaces any bag reply that the role brings along.
 */
const owning = (id: number, count: number): Partial<Replies> => ({
  ...ownRole,
  MsgBagDataRsp: { mapBag: stacks([id, count]) },
});
const rewards = [
  { id: ITEM.recruitOrder, count: 2 },
  { id: ITEM.starJade, count: 30 },
  { id: ITEM.breakthroughPill, count: 20 },
  { id: CURRENCY.gold, count: 200 },
];
/**
 * Used 0 times of 2. The unit's rows vary it: one with three rewards instead of four, and one used
 * up at 2 of 2.
 */
const offer = {
  actInfo: { key: 1, cond: 10, limit: 2, count: 0 },
  actReward: { reward: rewards },
  itemId: ITEM.coupon,
};

export const samples: Samples = {
  limit_exchange_sys: {
    messages: {
      ...owning(ITEM.coupon, 12),
      ...running(ACTIVITY.limitedExchange),
      MsgCollectItemInfoRsp: {
        awdStatus: [
          { key: 1, cond: 5, limit: 3, count: 3 },
          { key: 2, cond: 5, limit: 3, count: 1 },
          { key: 3, cond: 10, limit: 2, count: 0 },
          { key: 4, cond: 10, limit: 2, count: 0 },
          { key: 5, cond: 20, limit: 1, count: 0 },
        ],
      },
    },
  },
  limit_exchange_unit: {
    messages: owning(ITEM.coupon, 12),
    rows: [
      { ...offer, actReward: { reward: rewards.slice(0, 3) } },
      offer,
      { ...offer, actInfo: { ...offer.actInfo, count: 2 } },
    ],
  },
  overlord_exchange_sys: {
    messages: {
      ...owning(ITEM.overlordToken, 28),
      ...running(ACTIVITY.overlordExchange),
      MsgExchangeUpdate: { excStatus: [{ status: 0, count: 1 }], buyStatus: [{ status: 0, count: 1 }] },
    },
  },
};
