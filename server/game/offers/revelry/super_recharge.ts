/*
 * Rewards paying on several days of a monthly season, separately for each of three rows of
 * `recharge`. A purchase is checked and its time noted by the `onPurchase` handler; the number of
 * times noted for a row then decides which of its four rewards are earned. Claims and the client's
 * view both number the rewards tier by tier, in the order in which the season's rules are built.
 */
import { ACTIVITY, BUTTON, ITEM } from '../../../../content/names';
import { payments as rules } from '../../../../content/rules/activities/payments';
import { dateOf, festivalOn } from '../../../../content/rules/days';
import { MATERIALS } from '../../../../content/rules/materials';
import type { Rule } from '../../../../content/rules/rule';
import { SECOND } from '../../../../content/rules/time';
import { worth } from '../../../../content/rules/values';
import { partOfSeason, season, seasonOf } from '../../../world/calendar';
import { answer } from '../../answers';
import { eachMorning } from '../../arrival';
import { whileOpen } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, Refusal } from '../../refusal';
import { claims } from '../claims';
import type { Owner } from '../late';
import { onPurchase } from '../purchases';

const { Activity } = proto;
const { superRecharge: actId } = ACTIVITY;

/** So many days have to be paid for the great reward. */
const DAYS = 4;
const [FIRST, LAST] = [8, 12];

/** What each day brings, and the great reward, by the row of `recharge` that pays for a day. */
const TIERS: [recharge: number, daily: Rule['reward'], great: Rule['reward']][] = [
  [1691, worth(30, ...MATERIALS.heroes), worth(60, ...MATERIALS.heroes)],
  [1692, worth(150, ...MATERIALS.heroes), [[ITEM.recruitOrder, 1], ...worth(200, ...MATERIALS.heroes)]],
  [1693, worth(340, ...MATERIALS.heroes), [[ITEM.recruitOrder, 3], ...worth(380, ...MATERIALS.heroes)]],
];

/** It rests with festivals, and where they leave too few days for the great reward. */
function isDay(day: number): boolean {
  // The day on which the season would begin in this month: on the 10th, two days back. All five
  // days from there are looked at, so each day of a month gets the same answer about how many are
  // left. One festival day leaves four and the others run; two leave three and none does.
  const first = day + FIRST - dateOf(day);
  const days = Array.from({ length: LAST - FIRST + 1 }, (_, place) => first + place);
  return !festivalOn(day) && days.filter(each => !festivalOn(each)).length >= DAYS;
}

season({
  actId,
  every: 'month',
  from: FIRST,
  to: LAST,
  isDay,
  rules: TIERS.flatMap(([recharge, daily, great], tier) =>
    Array.from({ length: DAYS }, (_, place) =>
      rules.superDay({ tier: tier + 1, day: place + 1, recharge }, place + 1 < DAYS ? daily : great),
    ),
  ),
});

/** When each row was paid for, in seconds: once a day. */
const payments = partOfSeason('superRecharge', actId, () => ({ times: {} as Record<number, number[]> }));

const timesOf = (owner: Owner, recharge: number): number[] => payments(owner).times[recharge] ?? [];

// before the claims hear of it
onPurchase((player, { id }) => {
  if (!TIERS.some(([recharge]) => recharge === id)) return;
  const { clock } = player.realm;
  if (!seasonOf(player.realm, actId)) throw new Refusal(ErrorId.Over);
  // May be a new empty list that isn't stored anywhere, so the time is saved below by assigning a
  // whole list, not by a push.
  const times = timesOf(player, id);
  // Compares calendar days, not 24 hours: paying shortly before and shortly after midnight counts
  // twice.
  const isPaid = times.some(second => clock.day(second * SECOND) === clock.day());
  // The season can have five days, but a row has rewards for four only, so a fifth payment is
  // refused.
  if (isPaid || times.length >= DAYS) throw new Refusal(ErrorId.SoldOut);
  payments(player).times[id] = [...times, clock.seconds()];
});

const rewards = claims({
  actId,
  rule: rules.superDay,
  // `day` counts paid days, which needn't follow one another: paying on the 8th, 10th and 11th
  // earns days 1 to 3.
  isEarned: (player, { day, recharge }) => timesOf(player, recharge).length >= day,
  letter: '超值连充',
});

function tell(player: Player): void {
  const states = rewards.states(player);
  const awdStatus = TIERS.flatMap(([recharge], tier) =>
    Array.from({ length: DAYS }, (_, place) => {
      // The second tier's first day is 1 * 4 + 0 + 1 = 5. This has to match the order of the
      // rules, as `states` is read by it.
      const key = tier * DAYS + place + 1;
      // Progress stops at what the reward needs: after two payments the four read 1, 2, 2, 2.
      return { key, cond: Math.min(place + 1, timesOf(player, recharge).length), status: states[key - 1] };
    }),
  );
  const timeList = TIERS.flatMap(([rechargeId]) => {
    const curTime = timesOf(player, rechargeId).at(-1);
    // Rows that were not paid for are left out.
    return curTime ? [{ rechargeId, curTime }] : [];
  });
  player.send(Activity.MsgSuperRechargeInfoRsp, { awdStatus, timeList });
}
answer(Activity.MsgSuperRechargeInfoReq, tell);
eachMorning(tell);

answer(
  Activity.MsgSuperRechargeReq,
  whileOpen(BUTTON.superRecharge, (player, { key = 0 }) => {
    rewards.claim(player, key);
    tell(player);
  }),
);
