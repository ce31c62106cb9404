/*
 * Rewards a player for the time spent online today, in five steps from 5 minutes to 2 hours. The
 * claims decide from `onlineToday` what is earned and begin anew each day; every answer sends the
 * statuses of all steps in the order of the rules.
 */
import { ACTIVITY, BUTTON, CURRENCY, ITEM } from '../../../content/names';
import { online as rules } from '../../../content/rules/activities/online';
import { HOUR, MINUTE } from '../../../content/rules/time';
import { season } from '../../world/calendar';
import { removePart } from '../../world/roles';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import { inherit } from '../legacies';
import { onlineToday } from '../online';
import { isFunctionOpen, whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { claims } from './claims';

season({
  actId: ACTIVITY.online,
  every: 'always',
  rules: [
    rules.reward({ seconds: 5 * MINUTE }, [[ITEM.martialNotes, 10]]),
    rules.reward({ seconds: 15 * MINUTE }, [
      [CURRENCY.gold, 5],
      [ITEM.rankPill, 10],
    ]),
    rules.reward({ seconds: 30 * MINUTE }, [
      [CURRENCY.gold, 15],
      [ITEM.refiningStone, 10],
    ]),
    rules.reward({ seconds: HOUR }, [
      [ITEM.breakthroughPill, 2],
      [ITEM.quenchingOil, 5],
    ]),
    rules.reward({ seconds: 2 * HOUR }, [
      [ITEM.darkIron, 2],
      [ITEM.starJade, 5],
    ]),
  ],
});

const rewards = claims({
  actId: ACTIVITY.online,
  rule: rules.reward,
  // Both sides are seconds, and reaching the step exactly is enough.
  isEarned: (player, { seconds }) => onlineToday(player) >= seconds,
  every: 'day',
});
// A role may still hold its claims in a part of another name. That part is removed, and what was
// taken today is marked, so it cannot be taken twice.
inherit(({ realm }, roles) => {
  for (const role of roles) {
    const { round, numbers } =
      removePart<{ round: string; numbers: number[] }>(role, `claimed${ACTIVITY.online}`) ?? {};
    // The space keeps day 5 from matching a round that ends in 15. Rounds of other days are
    // dropped, as their claims have lapsed.
    if (round?.endsWith(` ${realm.clock.day()}`)) rewards.mark({ role, realm }, numbers!);
  }
});
const statesOf = (player: Player) => rewards.states(player).map(status => ({ status }));

function tell(player: Player): void {
  player.send(proto.Activity.MsgOnLineInfoRsp, { time: onlineToday(player), awdStatus: statesOf(player) });
}
answer(proto.Activity.MsgOnLineInfoReq, tell);
eachMorning(player => {
  if (isFunctionOpen(player, BUTTON.online)) tell(player);
});

answer(
  proto.Activity.MsgOnLineRwdReq,
  whileOpen(BUTTON.online, (player, { pos = 0 }) => {
    rewards.claim(player, pos);
    player.send(proto.Activity.MsgOnLineRwdRsp, { awdStatus: statesOf(player) });
  }),
);
