import type { Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  card_attr_unit: {
    rows: [[2, 860], { list: [3, 1250], showArrow: true }, { list: [1, 42_000], hideLongNumber: true }],
  },
  common_attr_unit: {
    rows: [
      {
        list: [
          [2, 860],
          [1, 4200],
          [3, 1250],
        ],
        otherAttr: '+',
      },
    ],
  },
};
