import type { ActivityConfig } from '../../../mgrs/data/active/activity_configs';
import { getActCfgsAtCond } from '../../../mgrs/data/active/conditions';

/** `cond[0]` of the rules of the order. */
export const RULE = { most: 5, unlock: 6, level: 7, firstPack: 9 };

export interface OrderLevel {
  level: number;
  /** Of the experience that leads to the next level. */
  done: number;
  needed: number;
  isMost: boolean;
}

/** The level that so much experience makes. More than there can be counts as the most. */
export function orderLevel(experience = 0, rules: readonly ActivityConfig[] = []): OrderLevel {
  const rowsOf = (kind: number) => getActCfgsAtCond(kind, 0, rules).map(({ cond }) => cond.slice(1).map(Number));
  const [[most] = []] = rowsOf(RULE.most);
  const levels = rowsOf(RULE.level);
  const last = levels.find(([, end]) => end === most);
  if (last && experience >= most) return { level: last[0], done: 1, needed: 1, isMost: true };
  const place = levels.findIndex(([, end]) => experience < end);
  if (place < 0) return { level: 0, done: 0, needed: 0, isMost: false };
  const [level, end] = levels[place];
  const begin = levels[place - 1]?.[1] ?? 0;
  return { level: level - 1, done: experience - begin, needed: end - begin, isMost: false };
}
