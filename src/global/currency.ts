/** Ids of what nearly everything costs; the city takes the last two. */
export const [GOLD, COIN, SUPPORT, BLESSING] = [1, 4, 6, 13];

/** Name of each currency, which is also its field of the role record. The table `currency` completes it. */
export const MoneyTypeName: Record<number, string> = {
  1: 'gold',
  2: 'exp',
  3: 'tokencoin',
  4: 'coin',
  5: 'honor',
  6: 'support',
  7: 'tongcoin',
  8: 'leicoin',
  9: 'allipay',
  10: 'herocoin',
  11: 'drawpoint',
  12: 'allicoin',
  13: 'bless',
  14: 'weaponcoin',
  17: 'armycoin',
  20: 'prestige',
  21: 'medal',
  22: 'wangzhe',
};

/** Currency of each name, with other names that tables use. */
export const MoneyId: Record<string, number> = {
  ...Object.fromEntries(Object.entries(MoneyTypeName).map(([id, name]) => [name, Number(id)])),
  Gold: 1,
  yb: 1,
  Coin: 4,
  ry: 5,
  TongCoin: 7,
};

/** Icon of a currency in prices. */
export const MoneyIcon: Record<number, string> = { 1: 'yb', 2: 'tq', 5: 'ry', 36: 'ly' };
