import { ACTIVITY } from '../../../content/names';
import { payments as rules } from '../../../content/rules/activities/payments';
import { HERO_TOKENS, worth } from '../../../content/rules/values';
import { season } from '../../world/calendar';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import { COIN } from '../goods/purse';
import type { Player } from '../player';
import { proto } from '../protocol';
import { claims } from './claims';
import { onPurchase, paidDays, paidSince } from './purchases';

const { Activity } = proto;

const [MA_CHAO, SILVER_SPEAR, TOKEN_OF_GUAN_YU] = [10106, 34502, 20104];
const [ADVANCE, STUDY, BREAKTHROUGH, REFINE, STAR, ORDER, ELITE_ORDER] = [1002, 1001, 1003, 1005, 1144, 1019, 1117];

/** What each sum in yuan brings on the day on which it is reached, and on the two days after it. */
const TIERS = [
  {
    price: 6,
    coins: 50_000,
    rewards: [[[MA_CHAO, 1], ...worth(20, ADVANCE)], worth(40, STUDY, REFINE), worth(40, STAR, BREAKTHROUGH)],
  },
  {
    price: 30,
    coins: 200_000,
    rewards: [
      [[SILVER_SPEAR, 1], ...worth(600, ORDER, ADVANCE, STAR)],
      worth(700, ORDER, STUDY, REFINE, BREAKTHROUGH),
      worth(800, ELITE_ORDER, ADVANCE, STAR, BREAKTHROUGH),
    ],
  },
  {
    price: 98,
    coins: 500_000,
    rewards: [
      worth(900, ORDER, ELITE_ORDER, ADVANCE),
      worth(950, ORDER, ELITE_ORDER, STAR),
      [[TOKEN_OF_GUAN_YU, HERO_TOKENS[6]]],
    ],
  },
] as const;

season({
  actId: ACTIVITY.firstRecharge,
  every: 'always',
  rules: TIERS.flatMap(({ price, coins, rewards }) =>
    rewards.map((reward, day) => rules.first({ day: day + 1, yuan: price }, [...reward, [COIN, coins]])),
  ),
});

/** The day on which a role had paid so much in all; nothing before that. */
function dayOf(player: Pick<Player, 'role'>, price: number): number | undefined {
  let sum = 0;
  for (const { day, yuan } of paidDays(player.role)) {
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
  rewards.claim(player, pos);
  player.send(Activity.MsgGetNewRechargeRwdRsp, { result: true, pos });
});
