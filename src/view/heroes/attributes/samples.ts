/*
 * Sample rows for both attribute cells: plain pairs, a long number with an arrow, and a coloured
 * line with added markup.
 */
import type { Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  card_attr_unit: {
    rows: [[2, 1500], [3, 1500], { list: [1, 128_000], hideLongNumber: true, showArrow: true }],
  },
  card_rtattr_unit: {
    rows: [{ list: [2, 1500] }, { list: [7, 1500], colorList: ['#ffd56a', '#39db00'], string: ' (+2.00%)' }],
  },
};
