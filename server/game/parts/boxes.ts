import type { Activity, Common } from '../../../content/made/messages';
import { rewardsIn, rulesOf } from '../../activities';
import { part } from '../../world/roles';
import type { Player } from '../player';
import { ErrorId, Refusal } from '../refusal';
import { give } from './gains';
import { onlineTime } from './online';

/** Its rules name the seconds online that each box takes. */
const BOXES = 10142;
const [CLOSED, READY, OPENED] = [0, 1, 2];

/** The boxes of the stage open one after the other. */
const boxes = part('boxes', () => ({
  opened: 0,
  /** The time online at which the last one was opened: the next one takes its time from there. */
  since: 0,
}));

/** Seconds that the next box has taken so far. */
export function boxTime(player: Player): number {
  return onlineTime(player) - boxes(player.role).since;
}

export function boxStates(player: Player): Activity.PosStatus[] {
  const { opened } = boxes(player.role);
  const stateOf = (place: number, seconds: number) => {
    if (place < opened) return OPENED;
    return place === opened && boxTime(player) >= seconds ? READY : CLOSED;
  };
  return rulesOf(BOXES).map(({ cond }, place) => ({ pos: place + 1, status: stateOf(place, Number(cond[0])) }));
}

/** Gives what is in a box that is ready. */
export function openBox(player: Player, pos: number): Common.Reward[] {
  if (boxStates(player)[pos - 1]?.status !== READY) throw new Refusal(ErrorId.NoReward);
  const rewards = rewardsIn(rulesOf(BOXES)[pos - 1]);
  give(player, rewards);
  Object.assign(boxes(player.role), { opened: pos, since: onlineTime(player) });
  return rewards;
}
