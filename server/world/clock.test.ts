import { afterEach, expect, test, vi } from 'vitest';
import { Clock, DAY } from './clock';

const HOUR = 3_600_000;

afterEach(() => {
  vi.useRealTimers();
});

test('time never runs backwards, nor stands still, when the machine is put right', () => {
  vi.useFakeTimers({ now: 100 * HOUR, toFake: ['Date', 'performance'] });
  const clock = new Clock();
  clock.now();
  vi.setSystemTime(92 * HOUR);
  vi.advanceTimersByTime(2 * HOUR);
  expect(clock.now()).toBe(101 * HOUR);

  const restarted = new Clock();
  restarted.resume(clock.seconds());
  vi.advanceTimersByTime(HOUR);
  expect(restarted.now()).toBe(101.5 * HOUR);
  vi.advanceTimersByTime(13 * HOUR);
  expect(restarted.now()).toBe(108 * HOUR);
});

test('a clock that was wrong by a year neither slows the world down for long nor carries it away', () => {
  vi.useFakeTimers({ now: 1000 * DAY, toFake: ['Date', 'performance'] });
  const clock = new Clock();
  clock.now();
  vi.setSystemTime(635 * DAY);
  for (const later of [1, 2]) {
    vi.advanceTimersByTime(HOUR);
    expect(clock.now()).toBe(1000 * DAY + later * HOUR);
  }
  const restarted = new Clock();
  restarted.resume(clock.seconds());
  vi.advanceTimersByTime(HOUR);
  expect(restarted.now()).toBe(1000 * DAY + 3 * HOUR);
  vi.setSystemTime(1000 * DAY + 5 * HOUR);
  expect(restarted.now()).toBe(1000 * DAY + 5 * HOUR);
});
