import { type Clock, SECOND } from '../world/clock';
import { refreshOf } from '../world/refreshes';
import type { Player } from './player';

type Greeting = (player: Player) => void;

interface News {
  greeting: Greeting;
  /** When it was due last, in seconds. */
  due(clock: Clock): number;
}

const greetings: Greeting[] = [];
const news: News[] = [];

/** Tells every player who has just come something that the client never asks for. */
export function greet(greeting: Greeting): void {
  greetings.push(greeting);
}

/** Tells players who are there over midnight what is new with the day. Who comes later asks for it. */
export function eachMorning(greeting: Greeting): void {
  news.push({ greeting, due: clock => clock.midnight(clock.day()) / SECOND });
}

/** The same whenever what a row of `refreshlist` names changes. */
export function eachRefresh(row: number, greeting: Greeting): void {
  news.push({ greeting, due: clock => refreshOf(row, clock).since });
}

/** What is to be told to who was last there in that second; the same only once. */
export function newsSince(second: number, clock: Clock): Greeting[] {
  return [...new Set(news.filter(({ due }) => due(clock) > second).map(({ greeting }) => greeting))];
}

export const arrive = (player: Player) => tell(player, greetings);

/** One that fails must not keep the player out. */
export function tell(player: Player, all: readonly Greeting[]): void {
  for (const greeting of all) {
    try {
      greeting(player);
    } catch (error) {
      console.error(`A greeting of role ${player.role.roleId} failed:`, error);
    }
  }
}
