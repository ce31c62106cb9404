import type { Samples } from '../../dev/kit/sample';
import { GearType } from './gear_kinds';
import { sampleTeam, spareBlades } from './sample_team';

const slots = [1, 2, 3, 4].map(slot => ({ type: GearType.Ornament, cardPos: 1, index: slot, item: spareBlades[slot] }));

export const samples: Samples = {
  card_layout_unit: {
    rows: [{ index: 0, detail: sampleTeam.MsgUpdateCardDataRsp?.list?.[0] }, { index: 1 }],
    messages: sampleTeam,
  },
  card_main_unit: { rows: [{ list: slots }], messages: sampleTeam },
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
