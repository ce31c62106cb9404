import type { Clock } from './clock';
import { table } from './tables';

/** Since when and until when things are as they are, in seconds, if a row of `refreshlist` has them change each day. */
export function refreshOf(row: number, clock: Clock): { since: number; until: number } {
  const { time } = table('refreshlist')[row];
  const now = clock.seconds();
  const times = [-1, 0, 1].flatMap(day => time.map(second => clock.startOf(clock.day() + day) + second));
  const next = times.findIndex(each => each > now);
  return { since: times[next - 1], until: times[next] };
}
