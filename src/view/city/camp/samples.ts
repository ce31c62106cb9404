import type { Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  city_campattr_unit: {
    rows: [
      { attrName: 2, value: 29_240, rate: 1500 },
      { attrName: 1, value: 346_000, rate: 1500, big: true, valueColor: '#2b8b7c' },
      { attrName: 12, value: 1234, rate: 5000 },
    ],
  },
};
