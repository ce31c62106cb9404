import { HOUR, SECOND } from '../../../content/rules/time';
import type { Clock } from '../clock';

/** The world's people play between 8:00 and 23:00, half an hour at a time. Each begins up to as much earlier. */
const MORNING = 8 * HOUR * SECOND;
const VISIT = (HOUR * SECOND) / 2;
const VISITS_A_DAY = 30;
/** Keeps the works and visits of neighbours apart. */
const TURN = 977;

/** When the present work of somebody ends, in seconds since 1970, who always begins the next one at once. */
export function endOfWork(roleId: number, seconds: number, clock: Clock): number {
  const now = clock.seconds();
  return now + seconds - ((now + TURN * roleId) % seconds);
}

/**
 * When somebody was last there in a second who comes once in `every` visits: 0 for just then, else in seconds since
 * 1970. `turn` keeps people apart who come equally often.
 */
export function lastSeen(clock: Clock, second: number, every: number, turn: number): number {
  const earlier = (TURN * SECOND * turn) % VISIT;
  const time = second * SECOND + earlier;
  const today = clock.day(time);
  const visit = Math.floor((time - clock.midnight(today) - MORNING) / VISIT);
  const latest = today * VISITS_A_DAY + Math.min(Math.max(visit, -1), VISITS_A_DAY - 1);
  const ago = (latest + turn) % every;
  if (!ago && visit >= 0 && visit < VISITS_A_DAY) return 0;
  const last = latest - ago;
  const day = Math.floor(last / VISITS_A_DAY);
  return (clock.midnight(day) + MORNING + (last - day * VISITS_A_DAY + 1) * VISIT - earlier) / SECOND;
}
