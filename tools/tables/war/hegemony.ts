import type { Band } from '../../../content/tables/forms';
import { amounts, type Thing } from '../rows';

const [GOLD, MEDAL, DRAW_TICKET] = [1, 22, 1019];
const LAST = 9999;

const BANDS: [band: Band, medals: number, ...more: Thing[]][] = [
  [[1, 1], 400, [DRAW_TICKET, 2], [GOLD, 50]],
  [[2, 3], 360, [DRAW_TICKET, 1], [GOLD, 30]],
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
  reward: amounts([MEDAL, medals], ...more),
}));
