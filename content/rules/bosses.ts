/** Hit points of bosses that a whole server fights, for each measure of their strength. */
export const ARREST_HP = 600_000;
export const GIANT_BAR = 200_000;

/** The day of a server from which on each giant comes, as strong as its players are by then. */
export const GIANTS_FROM = [0, 4, 8, 14, 22, 30, 60, 90, 120, 180, 240, 300, 365];

/** What a fight with such a boss costs it, for each measure of who fights. */
export const WOUND = 20_000;
