import { bounty, tidy } from './economy';

type Yield = [item: number, daily: number, fromLevel?: number];

interface DailyDungeon {
  /** The stage that opens its first level; the next ones follow with every tenth stage. */
  opens: number;
  /** What it brings a day to who is at stage 0. */
  yields: Yield[];
}

export const DAILY_DUNGEONS: readonly DailyDungeon[] = [
  { opens: 10, yields: [[1001, 30]] },
  { opens: 10, yields: [[1002, 30]] },
  {
    opens: 12,
    yields: [
      [1005, 30],
      [1007, 10, 8],
    ],
  },
  {
    opens: 16,
    yields: [
      [1008, 30],
      [1009, 30, 6],
    ],
  },
  {
    opens: 20,
    yields: [
      [1144, 10],
      [1003, 6],
    ],
  },
  {
    opens: 94,
    yields: [
      [1043, 30],
      [1027, 6],
      [1162, 3, 4],
      [1161, 6, 4],
    ],
  },
];

/** Free tries a day in each of them. */
export const DAILY_TRIES = 2;

/** What one victory brings in a dungeon, by its number from 1, at a level that opened with a stage. */
export const dungeonReward = (dungeon: number, level: number, stage: number) =>
  DAILY_DUNGEONS[dungeon - 1].yields
    .filter(([, , fromLevel = 1]) => fromLevel <= level)
    .map(([id, daily]) => ({ id, count: tidy((daily / DAILY_TRIES) * bounty(stage)) }));
