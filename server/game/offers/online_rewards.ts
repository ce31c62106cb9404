import { season } from '../../world/calendar';
import { part } from '../../world/roles';
import { answer } from '../answers';
import { eachMorning, greet } from '../arrival';
import { onlineTime } from '../main/online';
import { isFunctionOpen, whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { claims } from './claims';

const ONLINE = 10077;
const BUTTON = 1047;
season({
  actId: ONLINE,
  every: 'always',
  // the seconds of this day that each takes
  rules: [
    { cond: ['300'], reward: [[1001, 10]] },
    {
      cond: ['900'],
      reward: [
        [1, 5],
        [1002, 10],
      ],
    },
    {
      cond: ['1800'],
      reward: [
        [1, 15],
        [1005, 10],
      ],
    },
    {
      cond: ['3600'],
      reward: [
        [1003, 2],
        [1007, 5],
      ],
    },
    {
      cond: ['7200'],
      reward: [
        [1006, 2],
        [1144, 5],
      ],
    },
  ],
});

/** The time online at which the day began. */
const morning = part('onlineMorning', () => ({ day: 0, time: 0 }));

/** Seconds in the game on this day. */
function timeToday(player: Player): number {
  const day = player.realm.clock.day();
  const time = onlineTime(player);
  if (morning(player.role).day !== day) Object.assign(morning(player.role), { day, time });
  return time - morning(player.role).time;
}

const rewards = claims({
  actId: ONLINE,
  isEarned: (player, { cond }) => timeToday(player) >= Number(cond[0]),
  daily: true,
});
const statesOf = (player: Player) => rewards.states(player).map(status => ({ status }));

function tell(player: Player): void {
  player.send(proto.Activity.MsgOnLineInfoRsp, { time: timeToday(player), awdStatus: statesOf(player) });
}
answer(proto.Activity.MsgOnLineInfoReq, tell);
// the day is counted from its first second
greet(timeToday);
eachMorning(player => {
  timeToday(player);
  if (isFunctionOpen(player, BUTTON)) tell(player);
});

answer(
  proto.Activity.MsgOnLineRwdReq,
  whileOpen(BUTTON, (player, { pos = 0 }) => {
    rewards.claim(player, pos);
    player.send(proto.Activity.MsgOnLineRwdRsp, { awdStatus: statesOf(player) });
  }),
);
