import { ACTIVITY } from '../../../content/names';
import { festivalOn } from '../../../content/rules/days';
import { worth } from '../../../content/rules/values';
import { firstDayOf, rulesOf, season, seasonOf } from '../../world/calendar';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import type { Player } from '../player';
import { proto } from '../protocol';
import { claims } from './claims';
import type { Owner } from './late';
import { onPurchase, paidDays, paidToday } from './purchases';

const { Activity } = proto;

const KIND = '1';
/** Yuan that make a day count. */
const ENOUGH = 6;
const DAYS = [1, 2, 3, 4, 5, 6, 7];
const ITEMS = [1002, 1005, 1144];
/** Half of what was paid comes back, more of it each day. */
const GOLD = [10, 15, 20, 25, 35, 45, 60];

season({
  actId: ACTIVITY.linkRecharge,
  ...{ every: 'month', from: 15, to: 21 },
  isDay: day => !festivalOn(day),
  rules: DAYS.map((day, place) => ({
    cond: [KIND, String(day), String(ENOUGH)],
    reward: worth(GOLD[place], ...ITEMS),
  })),
});

/** The days of this season that count. */
function daysOf({ role, realm }: Owner): number {
  const first = firstDayOf(seasonOf(realm, ACTIVITY.linkRecharge));
  return paidDays(role).filter(({ day, yuan }) => day >= first && yuan >= ENOUGH).length;
}

const rewards = claims({
  actId: ACTIVITY.linkRecharge,
  isEarned: (player, { cond }) => daysOf(player) >= Number(cond[1]),
  letter: '连续充值',
});

const statesOf = (player: Player) =>
  rewards.states(player).map((status, place) => {
    const [dayCond, rechCond] = rulesOf(ACTIVITY.linkRecharge)[place].cond.slice(1).map(Number);
    return { key: place + 1, status, dayCond, rechCond };
  });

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
