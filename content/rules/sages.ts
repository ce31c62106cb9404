import { CURRENCY, ITEM } from '../names';

type Find = readonly [id: number, count: number];

interface Sage {
  name: string;
  /** What he gives, with the chances in percent. */
  finds: readonly (readonly [Find, chance: number])[];
  /** Chance in percent that he names the next one; else the search begins anew. */
  onward: number;
}

/** On the way up. Whoever comes further finds more, and pays more for it. */
export const SAGES: readonly Sage[] = [
  {
    name: '崔州平',
    finds: [
      [[ITEM.soulEssence, 3], 50],
      [[CURRENCY.coin, 20_000], 30],
      [[ITEM.adviceSlips, 1], 20],
    ],
    onward: 50,
  },
  {
    name: '黄承彦',
    finds: [
      [[ITEM.soulEssence, 5], 40],
      [[ITEM.breakthroughPill, 1], 30],
      [[ITEM.adviceSlips, 1], 30],
    ],
    onward: 50,
  },
  {
    name: '庞德公',
    finds: [
      [[ITEM.soulEssence, 8], 35],
      [[ITEM.breakthroughPill, 2], 25],
      [[ITEM.adviceSlips, 1], 40],
    ],
    onward: 50,
  },
  {
    name: '司马徽',
    finds: [
      [[ITEM.soulSand, 2], 30],
      [[ITEM.adviceSlips, 2], 40],
      [[ITEM.adviceSlips, 5], 20],
      [[ITEM.lostPage, 5], 10],
    ],
    onward: 0,
  },
];
