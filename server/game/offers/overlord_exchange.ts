/*
 * Sells two packs for three days of each month, one for yuan and one for tokens. `packs` does the
 * counting and selling: the exchange is given at once, while what was paid for in yuan waits until
 * the player claims it.
 */
import { ACTIVITY, BUTTON, ITEM } from '../../../content/names';
import { overlordExchange as rules } from '../../../content/rules/activities/overlord_exchange';
import { festivalOn } from '../../../content/rules/days';
import { either } from '../../../content/rules/rule';
import { season } from '../../world/calendar';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import { showGains } from '../goods/gains';
import { whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { packs } from './packs';

const { Activity } = proto;
const { overlordExchange: actId } = ACTIVITY;

/** The rules of what is sold for yuan, and for the tokens of overlords. */
const [PACK, EXCHANGE] = [1, 2];

// The order of the rules matters: PACK and EXCHANGE are their numbers, and `tell` takes the states
// in the same order.
season({
  actId,
  every: 'month',
  from: 22,
  to: 24,
  isDay: day => !festivalOn(day),
  rules: [
    rules.pack({ recharge: 1621, limit: 2 }, [
      [ITEM.liuBeiToken, 12],
      [ITEM.caoCaoToken, 12],
    ]),
    rules.exchange({ price: 25, limit: 3 }, [[ITEM.zhouYuToken, 4]]),
  ],
});

const offers = packs({
  actId,
  rule: either(rules.pack, rules.exchange),
  // Only the rule for yuan has `recharge`. The other becomes a price of 25 tokens, at most three
  // times a month.
  packOf: ({ limit, ...offer }) =>
    'recharge' in offer
      ? { recharge: offer.recharge, limit }
      : { price: [{ id: ITEM.overlordToken, count: offer.price }], limit },
  letter: '霸主兑换',
  tell,
});

function tell(player: Player): void {
  const [buyStatus, excStatus] = offers.states(player).map(({ status, count }) => [{ status, count }]);
  player.send(Activity.MsgExchangeUpdate, { excStatus, buyStatus });
}
answer(Activity.MsgExchangeInfoReq, tell);
eachMorning(tell);

answer(
  Activity.MsgExchangeReq,
  whileOpen(BUTTON.overlordExchange, player => offers.sell(player, EXCHANGE)),
);

answer(Activity.MsgBuyExchangeReq, player => {
  // Throws if nothing paid for is waiting. Unlike `sell`, `claim` does not tell the new state by
  // itself.
  showGains(player, offers.claim(player, PACK));
  tell(player);
});
