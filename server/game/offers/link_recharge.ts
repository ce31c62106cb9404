import { ACTIVITY, ITEM } from '../../../content/names';
import { payments as rules } from '../../../content/rules/activities/payments';
import { festivalOn } from '../../../content/rules/days';
import { worth } from '../../../content/rules/values';
import { dayOfSeason, firstDayOf, rulesOf, season, seasonOf } from '../../world/calendar';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import type { Player } from '../player';
import { proto } from '../protocol';
import { claims } from './claims';
import type { Owner } from './late';
import { onPurchase, paidDays, paidToday } from './purchases';

const { Activity } = proto;

/** Yuan that make a day count. */
const ENOUGH = 6;
const DAYS = [1, 2, 3, 4, 5, 6, 7];
const ITEMS = [ITEM.rankPill, ITEM.refiningStone, ITEM.starJade];
/** Half of what was paid comes back, more of it each day. */
const GOLD = [10, 15, 20, 25, 35, 45, 60];

season({
  actId: ACTIVITY.linkRecharge,
  every: 'month',
  from: 15,
  to: 21,
  isDay: day => !festivalOn(day),
  rules: DAYS.map((days, place) => rules.days({ days, yuan: ENOUGH }, worth(GOLD[place], ...ITEMS))),
});

/** The days of this season that count. */
function daysOf({ role, realm }: Owner): number {
  const first = firstDayOf(seasonOf(realm, ACTIVITY.linkRecharge));
  return paidDays(role).filter(({ day, yuan }) => day >= first && yuan >= ENOUGH).length;
}

const rewards = claims({
  actId: ACTIVITY.linkRecharge,
  rule: rules.days,
  isEarned: (player, { days }) => daysOf(player) >= days,
  letter: '连续充值',
});

/** The days that count by the end, if enough is paid on each that is left. */
function mostDays(player: Player): number {
  const { day, length } = dayOfSeason(player.realm, ACTIVITY.linkRecharge);
  const today = paidToday(player) >= ENOUGH ? 0 : 1;
  return daysOf(player) + today + length - day;
}

/** Only of rewards that can still be earned: some seasons are short. */
function statesOf(player: Player) {
  const states = rewards.states(player);
  const most = mostDays(player);
  return rulesOf(ACTIVITY.linkRecharge, rules.days).flatMap(({ key, days: dayCond, yuan: rechCond }) =>
    dayCond <= most ? [{ key, dayCond, rechCond, status: states[key - 1] }] : [],
  );
}

function tell(player: Player): void {
  const [count, recharge] = [daysOf(player), paidToday(player)];
  player.send(Activity.MsgLinkRechargeInfoRsp, { status: 0, count, recharge, awdStatus: statesOf(player) });
}
answer(Activity.MsgLinkRechargeInfoReq, tell);
onPurchase(tell);
eachMorning(tell);

answer(Activity.MsgLinkRechargeAwdReq, (player, { index = 0 }) => {
  rewards.claim(player, index);
  player.send(Activity.MsgLinkRechargeAwdRsp, { awdStatus: statesOf(player) });
});
