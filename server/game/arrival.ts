import type { Player } from './player';

/** Tells a player who has just come something that the client never asks for. */
type Greeting = (player: Player) => void;

/** In the order in which they are told. */
const greetings: Greeting[] = [];

export function arrive(player: Player): void {
  for (const greet of greetings) greet(player);
}
