import type { Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  common_tank_unit: { rows: [10102, { cardId: 10110, showAnim: true }, { cardId: 10115, select: true }] },
};
