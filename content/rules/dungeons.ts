import { ITEM } from '../names';
import { bounty, tidy } from './economy';

type Yield = [item: number, daily: number, fromLevel?: number];

interface DailyDungeon {
  /** The stage that opens its first level; the next ones follow with every tenth stage. */
  opens: number;
  /** What it brings a day to who is at stage 0. */
  yields: Yield[];
}

export const DAILY_DUNGEONS: readonly DailyDungeon[] = [
  { opens: 10, yields: [[ITEM.martialNotes, 30]] },
  { opens: 10, yields: [[ITEM.rankPill, 30]] },
  {
    opens: 12,
    yields: [
      [ITEM.refiningStone, 30],
      [ITEM.quenchingOil, 10, 8],
    ],
  },
  {
    opens: 16,
    yields: [
      [ITEM.jadeSand, 30],
      [ITEM.goldThread, 30, 6],
    ],
  },
  {
    opens: 20,
    yields: [
      [ITEM.starJade, 10],
      [ITEM.breakthroughPill, 4],
    ],
  },
  {
    opens: 94,
    yields: [
      [ITEM.soulEssence, 30],
      [ITEM.soulSand, 6],
      [ITEM.diviningSticks, 3, 4],
      [ITEM.diviningStone, 6, 4],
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
