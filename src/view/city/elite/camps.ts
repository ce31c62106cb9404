/** The four camps: who stands for each, its tokens, and the number of its draw. */
export const CAMPS = [
  { name: '魏', hero: 10_120, token: 1120, drawId: 9 },
  { name: '蜀', hero: 10_104, token: 1121, drawId: 10 },
  { name: '吴', hero: 10_121, token: 1122, drawId: 11 },
  { name: '群', hero: 10_101, token: 1123, drawId: 12 },
] as const;

/** Items of the elite draws: one pays for a draw, others are what it leaves behind. */
export const [ELITE_ORDER, ELITE_POINTS, VOUCHER] = [1117, 1118, 1119];
