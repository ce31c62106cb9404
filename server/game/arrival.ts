import type { Player } from './player';

type Greeting = (player: Player) => void;

const greetings: Greeting[] = [];
const mornings: Greeting[] = [];

/** Tells every player who has just come something that the client never asks for. */
export function greet(greeting: Greeting): void {
  greetings.push(greeting);
}

/** Tells players who are there over midnight what is new with the day. Who comes later asks for it. */
export function eachMorning(greeting: Greeting): void {
  mornings.push(greeting);
}

export const arrive = (player: Player) => tell(player, greetings);
export const wake = (player: Player) => tell(player, mornings);

/** One that fails must not keep the player out. */
function tell(player: Player, all: readonly Greeting[]): void {
  for (const greeting of all) {
    try {
      greeting(player);
    } catch (error) {
      console.error(`A greeting of role ${player.role.roleId} failed:`, error);
    }
  }
}
