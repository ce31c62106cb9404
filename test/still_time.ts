import { vi } from 'vitest';

/** A Wednesday noon in China. Time stands still until a test moves it: no second passes between two requests. */
vi.useFakeTimers({ toFake: ['Date', 'performance'], now: Date.parse('2027-01-06T12:00+08:00') });
