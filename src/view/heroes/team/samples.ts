import type { Samples } from '../../dev/kit/sample';
import { GearType } from './gear_kinds';
import { sampleTeam, spareBlades } from './sample_team';

export const samples: Samples = {
  card_main_sys: { messages: sampleTeam },
  card_item_unit: {
    rows: [
      { type: GearType.Equipment, cardPos: 1, item: spareBlades[1] },
      { type: GearType.Equipment, cardPos: 1, showShine: true },
      { type: GearType.Ornament, cardPos: 1, lock: true, name: '三星' },
    ],
    messages: sampleTeam,
  },
};
