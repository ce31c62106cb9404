import { ACTIVITY, BUTTON } from '../../../content/names';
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

const rewards = claims({
  actId: ACTIVITY.online,
  isEarned: (player, { cond }) => onlineToday(player) >= Number(cond[0]),
  every: 'day',
});
inherit(({ realm }, roles) => {
  for (const role of roles) {
    const { round, numbers } =
      removePart<{ round: string; numbers: number[] }>(role, `claimed${ACTIVITY.online}`) ?? {};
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
