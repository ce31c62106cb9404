import { along, type Curve } from './curve';

/** How far a free player has come who plays 40 minutes a day; the first day is its first hour. */
const ROAD = [
  { day: 0.02, stage: 1, level: 5, rank: 0, star: 0, study: 0, measures: 1.9 },
  { day: 0.18, stage: 10, level: 8, rank: 1, star: 0, study: 0, measures: 2.8 },
  { day: 0.38, stage: 20, level: 12, rank: 1, star: 0, study: 0, measures: 3.2 },
  { day: 0.63, stage: 30, level: 18, rank: 1, star: 0, study: 1, measures: 3.9 },
  { day: 1, stage: 39, level: 25, rank: 1, star: 0, study: 1, measures: 6 },
  { day: 2, stage: 63, level: 40, rank: 2, star: 1, study: 2, measures: 9.3 },
  { day: 3, stage: 77, level: 48, rank: 3, star: 1, study: 2, measures: 11.8 },
  { day: 4, stage: 89, level: 53, rank: 3, star: 1, study: 3, measures: 14 },
  { day: 6, stage: 107, level: 61, rank: 4, star: 2, study: 4, measures: 17.5 },
  { day: 7, stage: 117, level: 64, rank: 4, star: 2, study: 4, measures: 19.5 },
  { day: 14, stage: 144, level: 79, rank: 6, star: 3, study: 6, measures: 32 },
  { day: 30, stage: 199, level: 98, rank: 9, star: 4, study: 10, measures: 58 },
  { day: 60, stage: 244, level: 120, rank: 11, star: 5, study: 15, measures: 92 },
  { day: 90, stage: 272, level: 133, rank: 12, star: 6, study: 19, measures: 118 },
  { day: 180, stage: 336, level: 161, rank: 15, star: 7, study: 29, measures: 190 },
  { day: 365, stage: 392, level: 192, rank: 15, star: 8, study: 43, measures: 275 },
  // nobody has gone farther: whoever lives faster needs a way beyond
  { day: 1460, stage: 400, level: 200, rank: 15, star: 10, study: 50, measures: 400 },
];

export type Progress = Omit<(typeof ROAD)[number], 'day'>;

const curves = new Map(
  (Object.keys(ROAD[0]) as (keyof Progress)[]).map(name => [name, ROAD.map(row => [row.day, row[name]] as const)]),
);

/** What such a player has on a day. */
export function roadAt(day: number): Progress {
  const at = (name: keyof Progress) => along(curves.get(name)!, day);
  const step = (name: keyof Progress) => Math.floor(at(name) + 1e-9);
  return {
    stage: step('stage'),
    level: step('level'),
    rank: step('rank'),
    star: step('star'),
    study: step('study'),
    measures: at('measures'),
  };
}

const DAYS: Curve = ROAD.map(({ level, day }) => [level, day]);

/** The same for who has come to a level. */
export const roadTo = (level: number): Progress => roadAt(along(DAYS, level));

/** The quality of the gear that it wears, by day. */
const WORN: Curve = [
  [1, 2],
  [4, 3],
  [14, 4],
  [60, 5],
  [240, 6],
];
export const wornOn = (day: number) => along(WORN, day);
