/** Hit points of bosses that a whole server fights, for each measure of their strength. */
export const ARREST_HP = 250_000;
export const GIANT_BAR = 35_000;

/** Days of a server after which another giant comes. */
export const GIANT_DAYS = 30;

/** What a fight with such a boss costs it, for each measure of who fights. */
export const WOUND = 8000;
