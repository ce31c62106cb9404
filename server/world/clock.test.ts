/*
 * Drives a `Clock` with fake timers, setting the machine's date back while `performance` runs on.
 * A second `Clock` without a disk stands for a restart and learns the time reached only through
 * `resume`. Each step builds on the time left by those before it.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { DAY, HOUR, SECOND } from '../../content/rules/time';
import { Clock } from './clock';

afterEach(() => {
  vi.useRealTimers();
});

test('time never runs backwards, nor stands still, when the machine is put right', () => {
  vi.useFakeTimers({ now: 100 * HOUR * SECOND, toFake: ['Date', 'performance'] });
  const clock = new Clock();
  clock.now();
  vi.setSystemTime(92 * HOUR * SECOND);
  vi.advanceTimersByTime(2 * HOUR * SECOND);
  expect(clock.now()).toBe(101 * HOUR * SECOND);

  const restarted = new Clock();
  restarted.resume(clock.seconds());
  vi.advanceTimersByTime(HOUR * SECOND);
  expect(restarted.now()).toBe(101.5 * HOUR * SECOND);
  // The machine goes from 95 to 108 hours while the world adds 6.5 to its 101.5: here both meet.
  vi.advanceTimersByTime(13 * HOUR * SECOND);
  expect(restarted.now()).toBe(108 * HOUR * SECOND);
});

test('a clock that was wrong by a year neither slows the world down for long nor carries it away', () => {
  vi.useFakeTimers({ now: 1000 * DAY * SECOND, toFake: ['Date', 'performance'] });
  const clock = new Clock();
  clock.now();
  vi.setSystemTime(635 * DAY * SECOND);
  for (const later of [1, 2]) {
    vi.advanceTimersByTime(HOUR * SECOND);
    expect(clock.now()).toBe(1000 * DAY * SECOND + later * HOUR * SECOND);
  }
  const restarted = new Clock();
  restarted.resume(clock.seconds());
  vi.advanceTimersByTime(HOUR * SECOND);
  expect(restarted.now()).toBe(1000 * DAY * SECOND + 3 * HOUR * SECOND);
  // The date leaps by 365 days and 2 hours, rounded up to 366 days, so the lead of 365 falls to 0
  // and not below.
  vi.setSystemTime(1000 * DAY * SECOND + 5 * HOUR * SECOND);
  expect(restarted.now()).toBe(1000 * DAY * SECOND + 5 * HOUR * SECOND);
});
