/*
 * Lists sample entries under the names of the units that draw them. The fields in a row are those
 * that the unit's `draw` reads, besides marks such as `isNew` and `select`.
 */
import { GEAR, HERO, ITEM } from '../../../../content/names';
import type { Samples } from '../../dev/kit/sample';

/**
 * The adviser's `draw` reads just the types, so these name type 2 on the left and type 1 on the
 * right.
 */
const lines = [
  { type: 2, value: 30, percent: 1 },
  { type: 1, value: 20, percent: 1 },
];

/**
 * Some rows leave fields out to reach the defaults. The horse of `common_bag5_unit` has no
 * `refine` and no `attr` and reads 精炼0 升华0; the second adviser has one skill and no attributes, so
 * three of his four labels stay empty.
 */
export const samples: Samples = {
  common_bag1_unit: {
    rows: [
      { id: ITEM.redPacket, count: 6, isNew: true },
      { id: ITEM.orangeGearChoice, count: 1 },
    ],
  },
  common_bag2_unit: {
    rows: [
      { id: GEAR.dragonSword, streng: 8, refine: 2, isNew: true },
      { id: GEAR.tigerHelmet, clickArrow() {}, select: true },
    ],
  },
  common_bag3_unit: {
    rows: [
      { id: HERO.guanYu, lv: 42, star: 3, rank: 2, isNew: true },
      { id: HERO.sunShangxiang, lv: 1, clickArrow() {}, select: true },
    ],
  },
  common_bag4_unit: {
    rows: [
      { id: GEAR.dragonDisc, lv: 6 },
      { id: GEAR.emptyCity, lv: 3, isNew: true },
    ],
  },
  common_bag5_unit: {
    rows: [
      { id: GEAR.skyHalberd, lv: 3, rank: 3, refine: 2, star: 1, attr: [2] },
      { id: GEAR.ferghanaHorse, clickArrow() {} },
    ],
  },
  common_bag6_unit: {
    rows: [
      { id: GEAR.tigerSoul, lv: 8 },
      { id: GEAR.taotieSoul, lv: 1 },
    ],
  },
  common_bag7_unit: { rows: [{ id: 50113 }, { id: 50112, clickArrow() {}, select: true }] },
  common_bag8_unit: {
    rows: [
      { id: 41602, randomSkill: [1, 2], randomAttr: lines },
      { id: 41401, randomSkill: [3] },
    ],
  },
  common_bag9_unit: {
    rows: [
      { id: GEAR.tigerLeopardRiders, lv: 3 },
      { id: GEAR.jiefanTroops, lv: 1, clickArrow() {}, select: true },
    ],
  },
};
