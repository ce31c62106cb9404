/**
 * How much of a bar is full, from 0 to 1. The thresholds, which rise, stand at the start of as many parts that are
 * equally long: between two of them it goes by the share of the way.
 */
export function healthShare(percent: number, thresholds: readonly number[]): number {
  const { length } = thresholds;
  if (!length || percent >= 100) return 1;
  const next = thresholds.findIndex(threshold => percent < threshold);
  if (next === 0) return 0;
  const reached = next < 0 ? length - 1 : next - 1;
  const [from, to] = [thresholds[reached], thresholds[reached + 1] ?? 100];
  return (reached + (percent - from) / (to - from)) / length;
}
