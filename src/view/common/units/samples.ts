/*
 * Sample data that lets the common units be shown by themselves. `rows` holds what the units are
 * filled with; `made` and `messages` add what a row alone cannot give.
 */
import { CURRENCY, HERO, ITEM } from '../../../../content/names';
import { ownRole, type Samples } from '../../dev/kit/sample';

/**
 * Used in two ways: `rows: rewards` has an item in each row, while `rows: [rewards]` is a single
 * row with the whole list.
 */
const rewards = [
  { id: CURRENCY.coin, count: 50_000 },
  { id: ITEM.recruitOrder, count: 2 },
  { id: ITEM.darkIron, count: 6 },
];

/**
 * The rows cover different states: the third team card has no id and so shows an empty place, and
 * a `rate` of 250 reads 2.5%.
 */
export const samples: Samples = {
  card_unit: {
    rows: [HERO.zhaoYun, HERO.dianWei],
    // `card_unit` has no `initData`, so its hero is set here, found by the place of the row.
    made: (card, place) => card.setHero({ id: [HERO.zhaoYun, HERO.dianWei][place], rank: 2 }),
  },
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
      { id: HERO.ownSpear, pos: 1, star: 2, rank: 3, level: 12 },
      { id: HERO.zhaoYun, pos: 2, star: 4, awaken: 1, level: 30 },
      { pos: 3 },
    ],
    messages: ownRole,
  },
  common_head_unit: { rows: [{ id: HERO.zhaoYun }, { id: HERO.dianWei, enough: false }] },
  common_item_unit: { rows: rewards },
  common_item2_unit: {
    rows: [
      { id: ITEM.recruitOrder, count: 2, rate: 250 },
      { id: ITEM.darkIron, count: 6, showSelect: true, selectThis: true },
    ],
  },
  common_item3_unit: { rows: rewards },
  common_item4_unit: { rows: rewards },
  common_reward_unit: { rows: [rewards] },
  common_string_unit: { rows: [{ str: '攻破<color=#b92d24>虎牢关</color>后开启', txtMid: true }] },
  common_tank_unit: {
    rows: [HERO.zhaoYun, { cardId: HERO.dianWei, showAnim: true }, { cardId: HERO.sunShangxiang, select: true }],
  },
  item_count_unit: { rows: [rewards] },
};
