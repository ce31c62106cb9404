import type { Band, Rewards } from '../../../content/tables/forms';
import { currency, items } from '../rows';

const [GOLD, MEDAL, DRAW_TICKET] = [1, 22, 1019];
const LAST = 9999;

const BANDS: [band: Band, medals: number, ...more: Rewards[]][] = [
  [[1, 1], 400, items([DRAW_TICKET, 2]), currency(GOLD, 50)],
  [[2, 3], 360, items([DRAW_TICKET, 1]), currency(GOLD, 30)],
  [[4, 10], 320],
  [[11, 20], 280],
  [[21, 50], 240],
  [[51, 100], 200],
  [[101, 300], 160],
  [[301, LAST], 120],
];

/** What a place in the hegemony brings each evening. */
export const wzreward = BANDS.map(([rank, medals, ...more]) => ({
  rank,
  reward: [currency(MEDAL, medals), ...more].flat() as Rewards,
}));
