/*
 * Pays out rewards for the total a role has paid: 6, 30 and 98 yuan each open three rewards, one
 * on the day the sum is reached and one on each of the next two. `TIERS` is flattened into nine
 * rules for the calendar, and `claims` asks `isEarned` which of them a player has earned. `tell`
 * sends the total and the states on request, after a purchase and each morning.
 */
import { ACTIVITY, CURRENCY, GEAR, HERO, ITEM } from '../../../content/names';
import { payments as rules } from '../../../content/rules/activities/payments';
import { HERO_TOKENS, worth } from '../../../content/rules/values';
import { season } from '../../world/calendar';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import type { Player } from '../player';
import { proto } from '../protocol';
import { claims } from './claims';
import { onPurchase, paidDays, paidSince } from './purchases';

const { Activity } = proto;

/** What each sum in yuan brings on the day on which it is reached, and on the two days after it. */
const TIERS = [
  {
    price: 6,
    coins: 50_000,
    rewards: [
      [[HERO.maChao, 1], ...worth(20, ITEM.rankPill)],
      worth(40, ITEM.martialNotes, ITEM.refiningStone),
      worth(40, ITEM.starJade, ITEM.breakthroughPill),
    ],
  },
  {
    price: 30,
    coins: 200_000,
    rewards: [
      [[GEAR.silverSpear, 1], ...worth(600, ITEM.recruitOrder, ITEM.rankPill, ITEM.starJade)],
      worth(700, ITEM.recruitOrder, ITEM.martialNotes, ITEM.refiningStone, ITEM.breakthroughPill),
      worth(800, ITEM.eliteOrder, ITEM.rankPill, ITEM.starJade, ITEM.breakthroughPill),
    ],
  },
  {
    price: 98,
    coins: 500_000,
    rewards: [
      worth(900, ITEM.recruitOrder, ITEM.eliteOrder, ITEM.rankPill),
      worth(950, ITEM.recruitOrder, ITEM.eliteOrder, ITEM.starJade),
      [[ITEM.guanYuToken, HERO_TOKENS[6]]],
    ],
  },
] as const;

// The order is by tier, then by day, so the fourth rule is day 1 of 30 yuan. The coins are added
// to each day's reward: 30 yuan brings 200,000 coins three times.
season({
  actId: ACTIVITY.firstRecharge,
  every: 'always',
  rules: TIERS.flatMap(({ price, coins, rewards }) =>
    rewards.map((reward, day) => rules.first({ day: day + 1, yuan: price }, [...reward, [CURRENCY.coin, coins]])),
  ),
});

/** The day on which a role had paid so much in all; nothing before that. */
function dayOf(player: Pick<Player, 'role'>, price: number): number | undefined {
  let sum = 0;
  for (const { day, yuan } of paidDays(player.role)) {
    // This relies on the days coming in ascending order. With 6 yuan on day 10 and 24 on day 12, a
    // price of 30 gives 12.
    sum += yuan;
    if (sum >= price) return day;
  }
  return undefined;
}

const rewards = claims({
  actId: ACTIVITY.firstRecharge,
  rule: rules.first,
  isEarned(player, { day, yuan }) {
    const first = dayOf(player, yuan);
    // The day of payment is itself day 1, hence the minus one: a sum reached on day 10 opens its
    // third reward on 10 + 3 - 1 = 12.
    return first !== undefined && first + day - 1 <= player.realm.clock.day();
  },
});

function tell(player: Player): void {
  player.send(Activity.MsgNewRechargeInfoRsp, { recharge: paidSince(player.role), status: rewards.states(player) });
}
answer(Activity.MsgNewRechargeInfoReq, tell);
onPurchase(tell);
eachMorning(tell);

answer(Activity.MsgGetNewRechargeRwdReq, (player, { pos = 0 }) => {
  // If the claim throws, the answer with `result: true` is not sent.
  rewards.claim(player, pos);
  player.send(Activity.MsgGetNewRechargeRwdRsp, { result: true, pos });
});
