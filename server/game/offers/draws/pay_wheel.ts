/*
 * Runs a weekly ring that is turned by payments alone, one draw for each 30 yuan. The ring module
 * keeps the yuan and the draws, and mails the prizes of draws left over from an earlier season.
 * Here one message serves for both state and result: it carries slot numbers after a draw and none
 * otherwise.
 */
import { ACTIVITY, BUTTON, ITEM } from '../../../../content/names';
import { payWheel as rules } from '../../../../content/rules/activities/pay_wheel';
import { festivalOn, isMonthEnd } from '../../../../content/rules/days';
import { season } from '../../../world/calendar';
import { answer } from '../../answers';
import { eachMorning } from '../../arrival';
import { whileOpen } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { Refusal } from '../../refusal';
import { paidRing } from './paid_ring';
import { fourteen } from './rings';

const { Activity } = proto;

const YUAN = 30;

season({
  actId: ACTIVITY.payWheel,
  every: 'week',
  from: 6,
  // The last day of a month and festivals are left out.
  isDay: day => !isMonthEnd(day) && !festivalOn(day),
  rules: [
    rules.price({ yuan: YUAN }),
    ...fourteen([ITEM.liuBeiToken, 32]).map(({ prize, grade }) => rules.slot({ grade }, [prize])),
  ],
});

const ring = paidRing({ actId: ACTIVITY.payWheel, price: rules.price, slot: rules.slot, letter: '充值轮', tell });

/** Without numbers of slots it is no draw. */
function tell(player: Player, rewardList?: number[]): void {
  // Seventy yuan earn two draws, and after one of them `left` is 1. The ring is given no free
  // draw.
  const { yuan, left } = ring.state(player);
  player.send(Activity.MsgWeekendLuckDrawRsp, { recharge: yuan, count: left, rewardList });
}
// Passing `tell` itself would put the request's message into `rewardList`.
answer(Activity.MsgRecWeekendRwdInfoReq, player => tell(player));
eachMorning(player => tell(player));

answer(
  Activity.MsgWeekendRwdReq,
  whileOpen(BUTTON.payWheel, (player, { times }) => {
    if (times !== 1) throw new Refusal();
    // The draw runs before `tell` reads the state, so the count sent no longer includes it.
    tell(player, ring.draw(player, times));
  }),
);
