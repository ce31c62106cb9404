import { CURRENCY, ITEM } from '../../../content/names';
import type { Band } from '../../../content/tables/forms';
import { amounts, type Thing } from '../rows';

const LAST = 9999;

const BANDS: [band: Band, medals: number, ...more: Thing[]][] = [
  [[1, 1], 400, [ITEM.recruitOrder, 2], [CURRENCY.gold, 50]],
  [[2, 3], 360, [ITEM.recruitOrder, 1], [CURRENCY.gold, 30]],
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
  reward: amounts([CURRENCY.contestPoint, medals], ...more),
}));
