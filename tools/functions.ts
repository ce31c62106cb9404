import buttonsort from '../content/tables/main/buttonsort.json';
import type { ButtonsortRow } from '../content/tables/main/guide.rows';
import { TaskViewNum } from '../src/global/views';
import { readViews } from './content/views';

export const functions: Record<string, ButtonsortRow> = buttonsort as never;

const views = readViews();

/** Whether the view that a function's button opens is there. Without one it is a part of others. */
export function isBuilt(button: number): boolean {
  const { viewName } = TaskViewNum[functions[button].type ?? 0] ?? {};
  return !viewName || views.has(viewName);
}
