import type { Player } from './player';

type Greeting = (player: Player) => void;

const greetings: Greeting[] = [];

/** Tells every player who has just come something that the client never asks for. */
export function greet(greeting: Greeting): void {
  greetings.push(greeting);
}

/** One that fails must not keep the player out. */
export function arrive(player: Player): void {
  for (const greeting of greetings) {
    try {
      greeting(player);
    } catch (error) {
      console.error(`A greeting of role ${player.role.roleId} failed:`, error);
    }
  }
}
