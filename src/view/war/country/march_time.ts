import type { CountryFight } from '../../../../content/made/messages';

/** How far a march is: the step under way, the seconds that it still takes, and those of each further one. */
export interface Progress {
  step: number;
  first: number;
  each: number;
}

/** All steps take the same time. One that has ended is walked at once. */
export function progressOf({ to = [], stime, etime }: Partial<CountryFight.MapTeam>, now: number): Progress {
  const [start = 0, end = 0] = [stime, etime];
  if (now >= end) return { step: 0, first: 0, each: 0 };
  const [total, left] = [end - start, end - now];
  const each = total / to.length;
  if (left >= total) return { step: 0, first: each, each };
  const step = Math.min(Math.floor((total - left) / each), to.length - 1);
  return { step, first: left - each * (to.length - 1 - step), each };
}
