import type { Budget } from './budget';

interface Waiting {
  budget: Budget;
  begin: () => void;
}

const waiting: Waiting[] = [];

/** Waits until nobody is left who has had less of the server's time. Everything else gets its chance in between. */
export function turn(budget: Budget): Promise<void> {
  return new Promise(begin => {
    waiting.push({ budget, begin });
    if (waiting.length === 1) setImmediate(next);
  });
}

function next(): void {
  const first = waiting.reduce((best, each) => (each.budget.lately < best.budget.lately ? each : best));
  waiting.splice(waiting.indexOf(first), 1);
  if (waiting.length) setImmediate(next);
  first.begin();
}
