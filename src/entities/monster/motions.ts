import { type Action, delay, easeIn, easeOut, moveTo, type Point, parallel, rotateTo, sequence } from '../../engine';

// How a figure moves about the place where it stands. `ahead` is 1 for whoever looks to the right, -1 to the left.

/** Somewhere beside its place, leaning forward or back. */
const to = (seconds: number, { x, y }: Point, ahead: number, way: number, lean = 0, rise = 0, power = 1): Action =>
  parallel(moveTo(seconds, x + ahead * way, y + rise, easeOut(power)), rotateTo(seconds, ahead * lean, easeOut(power)));

const down = (seconds: number, { x, y }: Point, ahead: number, way: number): Action =>
  moveTo(seconds, x + ahead * way, y, easeIn(2));

/** Draws back, and throws itself into the blow. */
export const lunge = (home: Point, ahead: number, pace: number): Action =>
  sequence(
    to(0.12 / pace, home, ahead, -12, -7, 0, 2),
    to(0.07 / pace, home, ahead, 22, 9, 0, 2),
    delay(0.18 / pace),
    to(0.12 / pace, home, ahead, 0),
  );

/** The string lets go. */
export const kick = (home: Point, ahead: number, pace: number): Action =>
  sequence(delay(0.1 / pace), to(0.04 / pace, home, ahead, -12, -5), to(0.2 / pace, home, ahead, 0));

/** Struck: it flies back, and finds its feet again. */
export const stagger = (home: Point, ahead: number, way: number, halt: number, pace: number): Action =>
  sequence(
    to(0.04 / pace, home, ahead, -way, -way / 2.4),
    delay(halt / pace),
    to(0.06 / pace, home, ahead, -way * 1.2, -way / 3),
    to(0.16 / pace, home, ahead, 0),
  );

/** Struck down: it flies up and back, and bounces once. */
export const fling = (home: Point, ahead: number, way: number, halt: number, pace: number): Action =>
  sequence(
    to(0.03 / pace, home, ahead, -way * 0.1),
    delay(halt / pace),
    to(0.14 / pace, home, ahead, -way * 0.3, 0, way, 2),
    down(0.12 / pace, home, ahead, -way * 0.5),
    to(0.05 / pace, home, ahead, -way * 0.55, 0, way / 5, 2),
    down(0.05 / pace, home, ahead, -way * 0.6),
  );

/** Jumps for joy, twice. */
export const rejoice = (home: Point, wait: number): Action => {
  const jump = (height: number) => [to(0.13, home, 1, 0, 0, height, 2), down(0.12, home, 1, 0)];
  return sequence(delay(wait), ...jump(26), ...jump(16));
};
