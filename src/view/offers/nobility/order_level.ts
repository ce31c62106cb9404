import { ACTIVITY } from '../../../../content/names';
import { nobility } from '../../../../content/rules/activities/nobility';
import { ruleOf, rulesOf } from '../../../mgrs/data/active/rules';

export interface OrderLevel {
  level: number;
  /** Of the experience that leads to the next level. */
  done: number;
  needed: number;
  isMost: boolean;
}

/** The level that so much experience makes. More than there can be counts as the most. */
export function orderLevel(experience = 0): OrderLevel {
  const { exp: most = 0 } = ruleOf(ACTIVITY.nobility, nobility.most);
  const levels = rulesOf(ACTIVITY.nobility, nobility.free);
  const last = levels.find(({ exp }) => exp === most);
  if (last && experience >= most) return { level: last.level, done: 1, needed: 1, isMost: true };
  const place = levels.findIndex(({ exp }) => experience < exp);
  if (place < 0) return { level: 0, done: 0, needed: 0, isMost: false };
  const { level, exp: end } = levels[place];
  const begin = levels[place - 1]?.exp ?? 0;
  return { level: level - 1, done: experience - begin, needed: end - begin, isMost: false };
}
