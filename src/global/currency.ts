import { CURRENCY } from '../../content/names';

/** Name of each currency, which is also its field of the role record. The table `currency` completes it. */
export const MoneyTypeName: Record<number, string> = {
  [CURRENCY.gold]: 'gold',
  [CURRENCY.experience]: 'exp',
  [CURRENCY.treasureCoin]: 'tokencoin',
  [CURRENCY.coin]: 'coin',
  [CURRENCY.honour]: 'honor',
  [CURRENCY.support]: 'support',
  [CURRENCY.terraceCoin]: 'tongcoin',
  [CURRENCY.ladderCoin]: 'leicoin',
  [CURRENCY.contribution]: 'allipay',
  [CURRENCY.heroSoul]: 'herocoin',
  [CURRENCY.drawPoint]: 'drawpoint',
  [CURRENCY.legionCoin]: 'allicoin',
  [CURRENCY.blessing]: 'bless',
  [CURRENCY.weaponCoin]: 'weaponcoin',
  [CURRENCY.armyPay]: 'armycoin',
  [CURRENCY.prestige]: 'prestige',
  [CURRENCY.merit]: 'medal',
  [CURRENCY.contestPoint]: 'wangzhe',
};

/** Currency of each name, with other names that tables use. */
export const MoneyId: Record<string, number> = {
  ...Object.fromEntries(Object.entries(MoneyTypeName).map(([id, name]) => [name, Number(id)])),
  Gold: CURRENCY.gold,
  yb: CURRENCY.gold,
  Coin: CURRENCY.coin,
  ry: CURRENCY.honour,
  TongCoin: CURRENCY.terraceCoin,
};

/** Icon of a currency in prices. */
export const MoneyIcon: Record<number, string> = {
  [CURRENCY.gold]: 'yb',
  [CURRENCY.experience]: 'tq',
  [CURRENCY.honour]: 'ry',
  36: 'ly',
};
