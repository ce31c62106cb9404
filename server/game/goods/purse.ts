import { part } from '../../world/roles';

/** Currencies by their names in the role's record, where `drawcoin` is another name of the points for recruitments. */
export const purse = part('purse', () => ({
  gold: 200,
  exp: 5000,
  coin: 100_000,
  support: 2000,
  tokencoin: 0,
  honor: 0,
  tongcoin: 0,
  leicoin: 0,
  allipay: 0,
  herocoin: 0,
  drawpoint: 0,
  allicoin: 0,
  bless: 0,
  weaponcoin: 0,
  armycoin: 0,
  prestige: 0,
  medal: 0,
  wangzhe: 0,
}));
