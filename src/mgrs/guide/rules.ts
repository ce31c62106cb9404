import type { GuideRow, GuidestepRow } from '../../../content/tables/main/guide.rows';
import { Config } from '../../tables/config';
import { taskPassed } from './triggers';

/** In `save`: the guide is never over. */
export const NEVER = -1;
const UNRANKED = 999;

export const guideRow = (id: number): GuideRow | undefined => Config('guide')?.[id];
export const stepRow = (id: number): GuidestepRow | undefined => Config('guidestep')?.[id];
export const rank = (id: number): number => guideRow(id)?.index || UNRANKED;
/** The first goes first. */
export const byRank = (a: number, b: number): number => rank(b) - rank(a);

/** Whether a guide counts as finished once it tries this step, whatever becomes of the rest. `at` counts from 0. */
export function isSavedAt({ save = 0, step = [] }: GuideRow, at: number): boolean {
  return save > 1 && (at >= save || (at === save - 1 && step.length === save));
}

/** Some steps are of use only as long as the guide's task is not done. */
export function isOutdated(row: GuideRow, at: number): boolean {
  const { task, step = [] } = row;
  return !!task && (taskPassed(row, 'last') ?? true) && (task > at || task === step.length);
}

/** Whether a guide that was interrupted at a step starts again, or is over. */
export function beginsAnew(row: GuideRow, at: number): boolean {
  if (!row.reset) return false;
  const passed = taskPassed(row, 'first');
  if (passed !== undefined) return !passed;
  const { save, step = [] } = row;
  return !save || at < save - 1 || (at === save - 1 && step.length !== save);
}
