import { ACTIVITY, ITEM } from '../../../content/names';
import { payments as rules } from '../../../content/rules/activities/payments';
import { isMonthEnd, isWeekend } from '../../../content/rules/days';
import { GOLD_PER_YUAN, worth } from '../../../content/rules/values';
import { season } from '../../world/calendar';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import type { Player } from '../player';
import { proto } from '../protocol';
import { claims } from './claims';
import { onPurchase, paidToday } from './purchases';

const { Activity } = proto;

/** Of what was paid, as a present on top. */
const SHARE = 0.5;

const ITEMS = {
  first: [ITEM.rankPill, ITEM.refiningStone, ITEM.starJade],
  total: [ITEM.martialNotes, ITEM.breakthroughPill, ITEM.quenchingOil, ITEM.goldThread],
};

/** Sums in yuan; each brings its share of what it takes from the one before. */
const steps = (sums: readonly number[], items: readonly number[]) =>
  sums.map((sum, place) => {
    const gold = (sum - (sums[place - 1] ?? 0)) * GOLD_PER_YUAN * SHARE;
    return rules.ofDay({ yuan: sum }, worth(gold, ...items));
  });

/** They take turns; at the end of a month there is only the total. */
const isTotal = (day: number) => isWeekend(day) || isMonthEnd(day);

season({
  actId: ACTIVITY.firstOfDay,
  every: 'day',
  isDay: day => !isTotal(day),
  rules: steps([6, 30, 98], ITEMS.first),
});
season({
  actId: ACTIVITY.totalOfDay,
  every: 'day',
  isDay: isTotal,
  rules: steps([6, 30, 68, 128, 198, 328], ITEMS.total),
});

/** The rewards for what was paid on one day. */
function dayRewards(actId: number, letter: string) {
  const { states, claim } = claims({
    actId,
    rule: rules.ofDay,
    isEarned: (player, { yuan }) => paidToday(player) >= yuan,
    letter,
  });
  return {
    tell(player: Player): void {
      const [recharge, awdStatus] = [paidToday(player), states(player)];
      player.send(Activity.MsgDailyRechargeInfoUpdate, { actId, recharge, reset: 0, awdStatus });
    },
    claim(player: Player, { pos = 0 }): void {
      claim(player, pos);
      const awdStatus = [{ pos, status: states(player)[pos - 1] }];
      player.send(Activity.MsgDailyRechargeUpdate, { actId, recharge: paidToday(player), reset: 0, awdStatus });
    },
  };
}
const [first, total] = [dayRewards(ACTIVITY.firstOfDay, '每日首充'), dayRewards(ACTIVITY.totalOfDay, '每日累充')];

answer(Activity.MsgGetDailyRechargeInfoReq, first.tell);
answer(Activity.MsgGetSumRechargeInfoReq, total.tell);
// the month's end looks at the same total
answer(Activity.MsgCumulativeInfoReq, total.tell);
answer(Activity.MsgGetDailyRechargeAwdReq, first.claim);
answer(Activity.MsgGetSumRechargeAwdReq, total.claim);
answer(Activity.MsgCumulativeRwdReq, total.claim);

for (const { tell } of [first, total]) {
  onPurchase(tell);
  eachMorning(tell);
}
