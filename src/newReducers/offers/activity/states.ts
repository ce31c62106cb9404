import type { Activity as msg } from '../../../../content/made/messages';

/** Of a reward: it was taken. */
export const TAKEN = 2;

/** Puts states into a list by the positions of their rewards, which count from 1. */
export function setStates(states: number[], changes: readonly msg.PosStatus[] = []): void {
  for (const { pos, status } of changes) states[pos - 1] = status;
}
