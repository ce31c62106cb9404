/** Counters of the levies that cost gold, and of those that are free. */
export const [PAID, FREE] = [1, 2];

/** The badge that calls while one is free. */
export const LEVY = 20019;
