import { stepsReached } from '../../../kit/offers/milestone_track';

/**
 * How much of a bar is full, from 0 to 1. The thresholds, which rise, stand at the start of as many parts that are
 * equally long.
 */
export function healthShare(percent: number, thresholds: readonly number[]): number {
  const { length } = thresholds;
  return length ? Math.max(0, stepsReached([...thresholds, 100], percent) - 1) / length : 1;
}
