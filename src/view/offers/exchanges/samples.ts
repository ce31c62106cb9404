import type { Replies } from '../../../../content/made/messages';
import { ACTIVITY } from '../../../../content/names';
import { ownRole, running, type Samples } from '../../dev/kit/sample';
import { pieceOf } from '../../heroes/team/sample_team';

const COUPON = 1133;
const TOKEN = 15;

const owning = (id: number, count: number): Partial<Replies> => ({
  ...ownRole,
  MsgBagDataRsp: { mapBag: [pieceOf(1, id, 0, 0, { count })] },
});
const rewards = [
  { id: 1019, count: 2 },
  { id: 1144, count: 30 },
  { id: 1003, count: 20 },
  { id: 1, count: 200 },
];
const offer = { actInfo: { key: 1, cond: 10, limit: 2, count: 0 }, actReward: { reward: rewards }, itemId: COUPON };

export const samples: Samples = {
  limit_exchange_sys: {
    messages: {
      ...owning(COUPON, 12),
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
    messages: owning(COUPON, 12),
    rows: [
      { ...offer, actReward: { reward: rewards.slice(0, 3) } },
      offer,
      { ...offer, actInfo: { ...offer.actInfo, count: 2 } },
    ],
  },
  overlord_exchange_sys: {
    messages: {
      ...owning(TOKEN, 28),
      ...running(ACTIVITY.overlordExchange),
      MsgExchangeUpdate: { excStatus: [{ status: 0, count: 1 }], buyStatus: [{ status: 0, count: 1 }] },
    },
  },
};
