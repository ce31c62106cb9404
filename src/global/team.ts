/** Position of the player's own character in the team. */
export const LEADER = 1;
