const FRAMES_PER_SECOND = 60;
const MOST = 5;

/** How many frames a slow one stands for: work that is done bit by bit takes no longer on a slow phone. */
export function framesIn(seconds: number): number {
  return Math.max(1, Math.min(Math.round(seconds * FRAMES_PER_SECOND), MOST));
}
