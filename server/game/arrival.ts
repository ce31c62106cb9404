import { MINUTE } from '../../content/rules/time';
import type { Clock } from '../world/clock';
import { attempt } from '../world/disk/unit';
import { refreshOf } from '../world/refreshes';
import type { Player } from './player';

type Greeting = (player: Player) => void;

interface News {
  greeting: Greeting;
  /** When it was due last, in seconds. */
  due(player: Player): number;
}

const greetings: Greeting[] = [];
const news: News[] = [];

/** Tells every player who has just come something that the client never asks for. */
export function greet(greeting: Greeting): void {
  greetings.push(greeting);
}

/** Tells players who are there over midnight what is new with the day. Who comes later asks for it. */
export function eachMorning(greeting: Greeting): void {
  tellByClock(clock => clock.startOf(), greeting);
}

/** The same whenever what a row of `refreshlist` names changes. */
export function eachRefresh(row: number, greeting: Greeting): void {
  tellByClock(clock => refreshOf(row, clock).since, greeting);
}

/** The same for what others change all the time. */
export function eachMinute(greeting: Greeting): void {
  tellByClock(clock => MINUTE * Math.floor(clock.seconds() / MINUTE), greeting);
}

/** It is due for all players at once, and found out once a second. */
function tellByClock(find: (clock: Clock) => number, greeting: Greeting): void {
  let latest = { second: 0, due: 0 };
  const due = ({ realm: { clock } }: Player) => {
    const second = clock.seconds();
    if (second !== latest.second) latest = { second, due: find(clock) };
    return latest.due;
  };
  tellInTime(due, greeting);
}

/** The same for whatever ends by itself: `due` is the second in which something of this player did so last. */
export function tellInTime(due: News['due'], greeting: Greeting): void {
  news.push({ greeting, due });
}

/** What is to be told to a player who was last there in that second; the same only once. */
export function newsSince(second: number, player: Player): Greeting[] {
  return [...new Set(news.filter(({ due }) => due(player) > second).map(({ greeting }) => greeting))];
}

export const arrive = (player: Player) => tell(player, greetings);

/** One that fails must not keep the player out. */
export function tell(player: Player, all: readonly Greeting[]): void {
  const what = `A greeting of role ${player.role.roleId}`;
  for (const greeting of all) attempt(what, () => greeting(player));
}
