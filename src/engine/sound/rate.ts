/** Samples a second. */
export const RATE = 32000;
