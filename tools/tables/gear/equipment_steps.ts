import { CURRENCY, ITEM } from '../../../content/names';
import { STRENGTHENED, stepPrice, strengthenPrice, tracks } from '../../../content/rules/tracks';
import type { Rewards } from '../../../content/tables/forms';
import { amounts, QUALITIES, span, type Thing } from '../rows';

/** From this refine level on it takes iron as well. */
const IRON_FROM = 2;
/** Stones also come of melted equipment, and iron does not. */
const IRON_SHARE = 14;

/** A row has the price of the next level, which is the same for every quality. */
const priced = (cap: number, priceOf: (step: number) => Rewards) =>
  QUALITIES.flatMap(quality => span(0, cap - 1).map(level => ({ quality, level, cost: priceOf(level + 1) })));

export const equipmentlv = priced(STRENGTHENED, step => amounts([CURRENCY.coin, strengthenPrice(step)]));

export const equiprefine = priced(tracks.equiprefine.cap, step => {
  const stones = stepPrice(tracks.equiprefine, step);
  const iron = step < IRON_FROM ? [] : [[ITEM.darkIron, Math.round(stones / IRON_SHARE)] as Thing];
  return amounts([ITEM.refiningStone, stones], ...iron);
});

export const equipirri = priced(tracks.equipirri.cap, step =>
  amounts([ITEM.quenchingOil, stepPrice(tracks.equipirri, step)]),
);
