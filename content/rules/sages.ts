type Find = readonly [id: number, count: number];

const [COIN, SOUL_ESSENCE, SOUL_SAND, PILL, ADVICE, LOST_PAGE] = [4, 1043, 1027, 1003, 1111, 4607];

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
      [[SOUL_ESSENCE, 3], 50],
      [[COIN, 20_000], 30],
      [[ADVICE, 1], 20],
    ],
    onward: 50,
  },
  {
    name: '黄承彦',
    finds: [
      [[SOUL_ESSENCE, 5], 40],
      [[PILL, 1], 30],
      [[ADVICE, 1], 30],
    ],
    onward: 50,
  },
  {
    name: '庞德公',
    finds: [
      [[SOUL_ESSENCE, 8], 35],
      [[PILL, 2], 25],
      [[ADVICE, 1], 40],
    ],
    onward: 50,
  },
  {
    name: '司马徽',
    finds: [
      [[SOUL_SAND, 2], 30],
      [[ADVICE, 2], 40],
      [[ADVICE, 5], 20],
      [[LOST_PAGE, 5], 10],
    ],
    onward: 0,
  },
];
