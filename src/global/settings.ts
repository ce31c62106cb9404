/** The player's settings by id; the server's values replace these defaults. */
export const Setting: Record<number, number> = {
  1: 1,
  /** Sound at all. */
  10: 0,
  /** Music, and its volume in percent. */
  11: 1,
  12: 100,
  /** Effects. */
  13: 1,
  14: 0,
  /** Volume of the effects in percent. */
  15: 100,
};
