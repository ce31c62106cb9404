import type { Band } from '../../../../content/tables/forms';

/** Whether a place lies between two others; the last may be open. */
export const isWithin = (place: number, [first, last]: Band = [1, 0]) => place >= first && (last < 0 || place <= last);

/** Where the player stood when the latest fight began; 0 without a place. */
let before = 0;

const ownPlace = () => kivra.NewStore.getData('RaceInfo').rank ?? 0;

export function notePlace(): void {
  before = ownPlace();
}

/** What the latest fight has changed about that. */
export function climbed(): { from: number; to: number } | undefined {
  const to = ownPlace();
  return before && to < before ? { from: before, to } : undefined;
}
