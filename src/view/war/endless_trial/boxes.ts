import type { Activity } from '../../../../content/made/messages';

export type Box = Partial<Activity.CondStatus>;

/** How many boxes so many floors have reached: 1.5 stands half way from the first to the second. */
export function reachedBoxes(boxes: readonly Box[], floors: number): number {
  const next = boxes.findIndex(({ cond = 0 }) => cond > floors);
  if (next < 0) return boxes.length;
  const before = boxes[next - 1]?.cond ?? 0;
  return next + (floors - before) / (boxes[next].cond! - before);
}
