import { STRENGTHENED, stepPrice, strengthenPrice, tracks } from '../../../content/rules/tracks';
import type { Rewards } from '../../../content/tables/forms';
import { amounts, QUALITIES, span, type Thing } from '../rows';

const COIN = 4;
const [REFINING_STONE, DARK_IRON, QUENCHING_OIL] = [1005, 1006, 1007];
/** From this refine level on it takes iron as well. */
const IRON_FROM = 2;

/** A row has the price of the next level, which is the same for every quality. */
const priced = (cap: number, priceOf: (step: number) => Rewards) =>
  QUALITIES.flatMap(quality => span(0, cap - 1).map(level => ({ quality, level, cost: priceOf(level + 1) })));

export const equipmentlv = priced(STRENGTHENED, step => amounts([COIN, strengthenPrice(step)]));

export const equiprefine = priced(tracks.equiprefine.cap, step => {
  const stones = stepPrice(tracks.equiprefine, step);
  const iron = step < IRON_FROM ? [] : [[DARK_IRON, Math.round(stones / 10)] as Thing];
  return amounts([REFINING_STONE, stones], ...iron);
});

export const equipirri = priced(tracks.equipirri.cap, step =>
  amounts([QUENCHING_OIL, stepPrice(tracks.equipirri, step)]),
);
