/*
 * Exchanges coupons for goods, with a weekly limit on each of five offers. `OFFERS` is the one
 * source for both the rules and the price and limit shown to the client, while `packs` keeps the
 * counts and does the selling.
 */
import { ACTIVITY, BUTTON, ITEM } from '../../../content/names';
import { limitedExchange as rules } from '../../../content/rules/activities/limited_exchange';
import { season } from '../../world/calendar';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import { whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { packs } from './packs';

const { Activity } = proto;
const { limitedExchange: actId } = ACTIVITY;

/** Coupons for each, how many a week, and what it is. */
const OFFERS: readonly [price: number, limit: number, reward: [id: number, count: number]][] = [
  [5, 3, [ITEM.rankPill, 25]],
  [5, 3, [ITEM.refiningStone, 25]],
  [10, 2, [ITEM.starJade, 17]],
  [10, 2, [ITEM.breakthroughPill, 10]],
  [20, 1, [ITEM.recruitOrder, 1]],
];

// Buying everything takes 15 + 15 + 20 + 20 + 20 = 90 coupons in a week.
season({
  actId,
  every: 'week',
  rules: [
    ...OFFERS.map(([price, limit, reward]) => rules.offer({ price, limit }, [reward])),
    rules.paidIn({ id: ITEM.coupon }),
  ],
});

const offers = packs({
  actId,
  rule: rules.offer,
  packOf: ({ price, limit }) => ({ price: [{ id: ITEM.coupon, count: price }], limit }),
  letter: '限时兑换',
  // `states` is defined further down, which works because this function runs only after the module
  // has loaded.
  tell: player => player.send(Activity.UpdateCollectItem, { awdStatus: states(player), serStatus: [] }),
});

const states = (player: Player) =>
  offers.states(player).map(({ number: key, count }, place) => {
    // The price and limit are looked up by place, so the states must keep the order of `OFFERS`.
    // The rules are mapped from it one to one.
    const [cond, limit] = OFFERS[place];
    return { key, cond, limit, count };
  });

function tell(player: Player): void {
  player.send(Activity.MsgCollectItemInfoRsp, { awdStatus: states(player), serStatus: [] });
}
answer(Activity.MsgCollectItemInfoReq, tell);
eachMorning(tell);

// A request without a count buys one. Nothing is answered here directly: the new counts go out
// through the `tell` given to `packs`.
answer(
  Activity.MsgCollectItemRwdReq,
  whileOpen(BUTTON.limitedExchange, (player, { key = 0, count = 1 }) => offers.sell(player, key, 0, count)),
);
