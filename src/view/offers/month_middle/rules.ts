import { ACTIVITY } from '../../../../content/names';
import type { CellItem } from '../../../kit/things/item_cell';

/** Kinds of rules. */
const [BOX, LIMIT, PRICE, CHEER, GAIN] = [1, 2, 3, 4, 5];

export interface BoxRule {
  percent: number;
  reward: readonly CellItem[];
}

function rulesOf(kind: number) {
  const active = kivra.DataMgr.getDataInst('Active');
  return active.getActCfgsAtCond(kind, 0, active.getActCacheCfgsById(ACTIVITY.tyrants).data);
}

const pricesOf = (kind: number) => rulesOf(kind).map(({ reward }) => Number(reward?.[0]?.count ?? 0));

/** What a tyrant leaves at some shares of his health, the lowest first. */
export const boxesOf = (id: number): BoxRule[] =>
  rulesOf(BOX)
    .filter(({ cond }) => Number(cond[2]) === id)
    .map(({ cond, reward = [] }) => ({ percent: Number(cond[1]), reward }))
    .sort((one, other) => one.percent - other.percent);

/** Of fights that can be bought in a day, and of each of them. */
export const mostFights = (): number => Number(rulesOf(LIMIT)[0]?.cond[2] ?? 0);
export const fightPrices = (): number[] => pricesOf(PRICE);
export const cheerPrices = (): number[] => pricesOf(CHEER);

/** What so many cheers bring: an attribute, and by how many percent. */
export function cheerGain(count: number): { type: number; percent: number } | undefined {
  const gain = rulesOf(GAIN).find(({ cond }) => Number(cond[1]) === count);
  return gain && { type: Number(gain.cond[2]), percent: Number(gain.cond[3]) / 100 };
}
