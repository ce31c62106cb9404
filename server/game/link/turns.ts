import type { Budget } from './budget';

interface Waiting {
  since: number;
  begin: () => void;
}

/** Who waits, in the order in which they came, by what they take their time from: all strangers from the same. */
const queues = new Map<Budget, Waiting[]>();

/** Waits until nobody is left who has had less of the server's time. Everything else gets its chance in between. */
export function turn(budget: Budget): Promise<void> {
  return new Promise(begin => {
    if (!queues.size) setImmediate(next);
    const queue = queues.get(budget) ?? [];
    queue.push({ since: performance.now(), begin });
    queues.set(budget, queue);
  });
}

function next(): void {
  let [first, least] = [undefined as Budget | undefined, Number.POSITIVE_INFINITY];
  for (const [budget, [{ since }]] of queues) {
    const had = budget.hadBy(since);
    if (had < least) [first, least] = [budget, had];
  }
  const queue = queues.get(first!)!;
  const { begin } = queue.shift()!;
  if (!queue.length) queues.delete(first!);
  if (queues.size) setImmediate(next);
  begin();
}
