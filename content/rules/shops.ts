import { BUTTON } from '../names';
import { PAVILIONS } from './pavilions';

/** The function on whose page something is sold, by the type of the offers in `mall`. All others are tabs of the shop. */
export const SHOPS_ELSEWHERE: Record<number, number> = {
  12: BUTTON.recruitment,
  13: BUTTON.flashMall,
  14: BUTTON.bronzeCasket,
  15: BUTTON.silverCasket,
  16: BUTTON.goldCasket,
  17: BUTTON.jadeCasket,
  18: BUTTON.qilinCasket,
  21: BUTTON.elite,
  22: BUTTON.elite,
  23: BUTTON.elite,
  24: BUTTON.elite,
  25: BUTTON.prestige,
  26: BUTTON.countryWar,
  27: BUTTON.abacus,
  31: BUTTON.towerShop,
  34: BUTTON.troops,
  ...Object.fromEntries(Object.values(PAVILIONS).map(({ shop, button }) => [shop, button])),
};

/** Each of these sells one casket a day. */
export const CASKETS: readonly number[] = [14, 15, 16, 17, 18];
