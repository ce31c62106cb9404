import type { Activity as Messages } from '../../../../content/made/messages';

/** Puts states into a list by the positions of their rewards, which count from 1. */
export function setStates(states: number[], changes: readonly Messages.PosStatus[] = []): void {
  for (const { pos, status } of changes) states[pos - 1] = status;
}
