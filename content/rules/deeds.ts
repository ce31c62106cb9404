/** What players do that tasks, passes and rankings ask for, and how often a free player does it in a day. */
const DAILY = {
  /** The first visit of a day. */
  login: 1,
  signIn: 1,
  /** A try at a daily dungeon. */
  dungeon: 12,
  arena: 10,
  ladder: 5,
  arrest: 3,
  weaponTrial: 3,
  /** A hero who was drawn. */
  recruitment: 3,
  /** A visit to a sage. */
  sage: 10,
  /** A gift to a friend. */
  gift: 3,
  /** A gift to the legion. */
  donation: 3,
  guard: 3,
  /** A task of the patrol. */
  patrol: 4,
  /** A chest of the country war. */
  warChest: 3,
  /** A floor of the endless trial. */
  floor: 30,
  /** Gold that was spent. */
  spent: 175,
};

export type Deed = keyof typeof DAILY;

/** Who pays spends far more: 50 to 600 gold a day. */
const FREE_SHARE = 0.25;

/** The same for somebody who is so many times as fast as a free player. */
export const dailyDeeds = (kind: Deed, pace: number): number =>
  DAILY[kind] * (kind === 'spent' ? FREE_SHARE + (1 - FREE_SHARE) * pace ** 2 : pace);
