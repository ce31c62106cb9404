import { ACTIVITY } from '../../../../content/names';
import { getPreSeconds } from '../../../helpers/time';
import type { CellItem } from '../../../kit/things/item_cell';
import { rulesOf } from '../../../mgrs/data/active/conditions';
import { Config } from '../../../tables/config';

/** Kinds of rules. */
const [BOX, LIMIT, PRICE, CHEER, GAIN] = [1, 2, 3, 4, 5];

export interface BoxRule {
  percent: number;
  reward: readonly CellItem[];
}

const tyrantRules = (kind: number) => rulesOf(ACTIVITY.tyrants, kind);
const pricesOf = (kind: number) => tyrantRules(kind).map(({ reward }) => Number(reward?.[0]?.count ?? 0));

/** What a tyrant leaves at some shares of his health, the lowest first. */
export const boxesOf = (id: number): BoxRule[] =>
  tyrantRules(BOX)
    .filter(({ cond }) => Number(cond[2]) === id)
    .map(({ cond, reward = [] }) => ({ percent: Number(cond[1]), reward }))
    .sort((one, other) => one.percent - other.percent);

/** Of fights that can be bought in a day, and of each of them. */
export const mostFights = (): number => Number(tyrantRules(LIMIT)[0]?.cond[2] ?? 0);
export const fightPrices = (): number[] => pricesOf(PRICE);
export const cheerPrices = (): number[] => pricesOf(CHEER);

/** What so many cheers bring: an attribute, and by how many percent. */
export function cheerGain(count: number): { type: number; percent: number } | undefined {
  const gain = tyrantRules(GAIN).find(({ cond }) => Number(cond[1]) === count);
  return gain && { type: Number(gain.cond[2]), percent: Number(gain.cond[3]) / 100 };
}

/** Whether he can be fought now: all have hours of the day. */
export function isHourOf(id: number): boolean {
  const now = getPreSeconds();
  return !!Config('qxzlboss')?.[id]?.time?.some(([start, end]) => start < now && now < end);
}
