import type { Common } from '../../../../content/made/messages';

/** How much somebody has hurt the boss by now: the latest battle counts as far as it has been seen. */
export function damageAt({ totalAck, attack, beginTime, time }: Common.Hitter, now: number): number {
  const latest = attack?.at(-1) ?? 0;
  if (!latest || !time || beginTime + time <= now) return totalAck;
  return totalAck - latest + Math.floor((latest / time) * (now - beginTime));
}
