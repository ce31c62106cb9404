import type { Activity, Common } from '../../../content/made/messages';
import { ACTIVITY, CURRENCY, ITEM } from '../../../content/names';
import { online } from '../../../content/rules/activities/online';
import { HOUR, MINUTE } from '../../../content/rules/time';
import { rewardsIn, rulesOf, season } from '../../world/calendar';
import { part } from '../../world/roles';
import { answer } from '../answers';
import { showGains } from '../goods/gains';
import { trade } from '../goods/trade';
import { onlineTime } from '../online';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

season({
  actId: ACTIVITY.onlineBoxes,
  every: 'always',
  rules: [
    online.reward({ seconds: MINUTE }, [[CURRENCY.coin, 10_000]]),
    online.reward({ seconds: 3 * MINUTE }, [[ITEM.recruitOrder, 1]]),
    online.reward({ seconds: 5 * MINUTE }, [[CURRENCY.experience, 2000]]),
    online.reward({ seconds: 10 * MINUTE }, [[ITEM.rankPill, 10]]),
    online.reward({ seconds: 15 * MINUTE }, [[CURRENCY.gold, 50]]),
    online.reward({ seconds: 20 * MINUTE }, [[ITEM.breakthroughPill, 5]]),
    online.reward({ seconds: 30 * MINUTE }, [[ITEM.recruitOrder, 2]]),
    online.reward({ seconds: 45 * MINUTE }, [[CURRENCY.coin, 100_000]]),
    online.reward({ seconds: HOUR }, [[CURRENCY.gold, 100]]),
  ],
});
const [CLOSED, READY, OPENED] = [0, 1, 2];

/** The boxes of the stage open one after the other. */
const boxes = part('boxes', () => ({
  opened: 0,
  /** The time online at which the last one was opened: the next one takes its time from there. */
  since: 0,
}));

/** Seconds that the next box has taken so far. */
function boxTime(player: Player): number {
  return onlineTime(player) - boxes(player.role).since;
}

function boxStates(player: Player): Activity.PosStatus[] {
  const { opened } = boxes(player.role);
  const stateOf = (place: number, seconds: number) => {
    if (place < opened) return OPENED;
    return place === opened && boxTime(player) >= seconds ? READY : CLOSED;
  };
  return rulesOf(ACTIVITY.onlineBoxes, online.reward).map(({ seconds }, place) => ({
    pos: place + 1,
    status: stateOf(place, seconds),
  }));
}

/** Gives what is in a box that is ready. */
function openBox(player: Player, pos: number): Common.Reward[] {
  if (boxStates(player)[pos - 1]?.status !== READY) throw new Refusal(ErrorId.NoReward);
  const rewards = rewardsIn(rulesOf(ACTIVITY.onlineBoxes, online.reward)[pos - 1]);
  trade(player, { give: rewards });
  Object.assign(boxes(player.role), { opened: pos, since: onlineTime(player) });
  return rewards;
}

answer(proto.Activity.MsgOnceOnLineInfoReq, player => {
  player.send(proto.Activity.MsgOnceOnLineInfoRsp, { time: boxTime(player), awdStatus: boxStates(player) });
});
answer(proto.Activity.MsgOnceOnLineRwdReq, (player, { pos = 0 }) => {
  const list = openBox(player, pos);
  player.send(proto.Activity.MsgOnceOnLineRwdRsp, { awdStatus: boxStates(player) });
  showGains(player, list);
});
