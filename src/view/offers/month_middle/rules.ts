import { ACTIVITY } from '../../../../content/names';
import { tyrants } from '../../../../content/rules/activities/tyrants';
import type { RuleReader } from '../../../../content/rules/rule';
import { getPreSeconds } from '../../../helpers/time';
import type { CellItem } from '../../../kit/things/item_cell';
import { ruleOf, rulesOf } from '../../../mgrs/data/active/rules';
import { Config } from '../../../tables/config';

const { tyrants: actId } = ACTIVITY;

export interface BoxRule {
  percent: number;
  reward: readonly CellItem[];
}

const pricesOf = (kind: RuleReader<{ time: number }>) =>
  rulesOf(actId, kind).map(({ reward }) => reward?.[0]?.count ?? 0);

/** What a tyrant leaves at some shares of his health, the lowest first. */
export const boxesOf = (id: number): BoxRule[] =>
  rulesOf(actId, tyrants.box)
    .filter(box => box.id === id)
    .map(({ percent, reward = [] }) => ({ percent, reward }))
    .sort((one, other) => one.percent - other.percent);

/** Of fights that can be bought in a day, and of each of them. */
export const mostFights = (): number => ruleOf(actId, tyrants.limit).tries ?? 0;
export const fightPrices = (): number[] => pricesOf(tyrants.price);
export const cheerPrices = (): number[] => pricesOf(tyrants.cheer);

/** What so many cheers bring: an attribute, and by how many percent. */
export function cheerGain(count: number): { type: number; percent: number } | undefined {
  const gain = rulesOf(actId, tyrants.gain).find(({ times }) => times === count);
  return gain && { type: gain.attribute, percent: gain.share / 100 };
}

/** Whether he can be fought now: all have hours of the day. */
export function isHourOf(id: number): boolean {
  const now = getPreSeconds();
  return !!Config('qxzlboss')?.[id]?.time?.some(([start, end]) => start < now && now < end);
}
