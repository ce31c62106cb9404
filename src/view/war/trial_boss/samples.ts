import { ITEM } from '../../../../content/names';
import { ownRole, type Samples } from '../../dev/kit/sample';

const list = [
  { id: ITEM.halter, count: 48 },
  { id: ITEM.horseshoe, count: 24 },
  { id: ITEM.clover, count: 48 },
];
const data = { robotid: 10_100, list, click() {} };

export const samples: Samples = {
  city_center4_pop: { messages: ownRole, data },
  city_warhorse_pop: { messages: ownRole, data },
  city_warhorse_unit: { rows: [[5, 20_013]] },
};
