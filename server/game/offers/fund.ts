/*
 * Sells a fund once to each role and pays it back in twelve daily harvests. The day of purchase is
 * all that is stored in the role's part, and both the status and the ripeness of each harvest are
 * worked out from it. Harvests are claimed one by one.
 */
import { ACTIVITY, CURRENCY, ITEM } from '../../../content/names';
import { fund as rules } from '../../../content/rules/activities/fund';
import { season } from '../../world/calendar';
import { part } from '../../world/roles';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { claims } from './claims';
import { onPurchase } from './purchases';

const { Activity } = proto;
const { fund: actId } = ACTIVITY;

const HARVESTS = 12;
const PRICE = 1481;

// All harvests together bring 3600 gold, 24 recruit orders and 1800 rank pills. The seed carries
// only the price and is not claimable, since `claims` reads `rules.harvest`.
season({
  actId,
  every: 'always',
  rules: [
    ...Array.from({ length: HARVESTS }, () =>
      rules.harvest({}, [
        [CURRENCY.gold, 300],
        [ITEM.recruitOrder, 2],
        [ITEM.rankPill, 150],
      ]),
    ),
    rules.seed({ recharge: PRICE }),
  ],
});

/** The day on which it was bought. */
const fund = part('fund', () => ({ day: 0 }));

/** One harvest ripens on each day from then on, and waits as long as it takes. */
const harvests = claims({
  actId,
  rule: rules.harvest,
  isEarned({ role, realm }, _harvest, place) {
    const { day } = fund(role);
    // Day 0 means not bought. Places count from 0, so a fund bought on day 100 has its first
    // harvest on that same day and its twelfth on day 111.
    return !!day && day + place <= realm.clock.day();
  },
});

function tell(player: Player): void {
  const status = Number(!!fund(player.role).day);
  player.send(Activity.MsgTotalRechargeInfoRsp, { status, awdStatus: harvests.states(player) });
}
answer(Activity.MsgTotalRechargeInfoReq, tell);
eachMorning(tell);

onPurchase((player, { id }) => {
  if (id !== PRICE) return;
  const own = fund(player.role);
  // Refusing before the day is written keeps the first date. Overwriting it would push back
  // harvests that are already ripe.
  if (own.day) throw new Refusal(ErrorId.SoldOut);
  own.day = player.realm.clock.day();
  tell(player);
});

answer(Activity.MsgTotalRechargeRewardReq, (player, { index = 0 }) => {
  harvests.claim(player, index);
  tell(player);
});
