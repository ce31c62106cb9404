import type { Samples } from '../../dev/kit/sample';

const lines = [
  { type: 2, value: 30, percent: 1 },
  { type: 1, value: 20, percent: 1 },
];

export const samples: Samples = {
  common_bag1_unit: {
    rows: [
      { id: 1201, count: 6, isNew: true },
      { id: 2016, count: 1 },
    ],
  },
  common_bag2_unit: {
    rows: [
      { id: 31501, streng: 8, refine: 2, isNew: true },
      { id: 31402, clickArrow() {}, select: true },
    ],
  },
  common_bag3_unit: {
    rows: [
      { id: 10104, lv: 42, star: 3, rank: 2, isNew: true },
      { id: 10115, lv: 1, clickArrow() {}, select: true },
    ],
  },
  common_bag4_unit: {
    rows: [
      { id: 32501, lv: 6 },
      { id: 33501, lv: 3, isNew: true },
    ],
  },
  common_bag5_unit: {
    rows: [
      { id: 34602, lv: 3, rank: 3, refine: 2, star: 1, attr: [2] },
      { id: 35401, clickArrow() {} },
    ],
  },
  common_bag6_unit: {
    rows: [
      { id: 36501, lv: 8 },
      { id: 36402, lv: 1 },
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
      { id: 42601, lv: 3 },
      { id: 42402, lv: 1, clickArrow() {}, select: true },
    ],
  },
};
