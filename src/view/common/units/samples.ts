import { ownRole, type Samples } from '../../dev/kit/sample';

const rewards = [
  { id: 4, count: 50_000 },
  { id: 1019, count: 2 },
  { id: 1006, count: 6 },
];

export const samples: Samples = {
  card_unit: { rows: [10102, 10110], made: (card, place) => card.setHero({ id: [10102, 10110][place], rank: 2 }) },
  common_attr_unit: {
    rows: [
      {
        list: [
          [2, 860],
          [1, 4200],
          [3, 1250],
        ],
      },
    ],
  },
  common_card_unit: {
    rows: [
      { id: 10001, pos: 1, star: 2, rank: 3, level: 12 },
      { id: 10102, pos: 2, star: 4, awaken: 1, level: 30 },
      { pos: 3 },
    ],
    messages: ownRole,
  },
  common_head_unit: { rows: [{ id: 10102 }, { id: 10110, enough: false }] },
  common_item_unit: { rows: rewards },
  common_item2_unit: {
    rows: [
      { id: 1019, count: 2, rate: 250 },
      { id: 1006, count: 6, showSelect: true, selectThis: true },
    ],
  },
  common_item3_unit: { rows: rewards },
  common_item4_unit: { rows: rewards },
  common_reward_unit: { rows: [rewards] },
  common_string_unit: { rows: [{ str: '攻破<color=#b92d24>虎牢关</color>后开启', txtMid: true }] },
  common_tank_unit: { rows: [10102, { cardId: 10110, showAnim: true }, { cardId: 10115, select: true }] },
  item_count_unit: { rows: [rewards] },
};
