import type { Budget } from './budget';

/** Who waits, in the order in which they came, by what they take their time from: all strangers from the same. */
const queues = new Map<Budget, (() => void)[]>();

/** Waits until nobody is left who has had less of the server's time. Everything else gets its chance in between. */
export function turn(budget: Budget): Promise<void> {
  return new Promise(begin => {
    if (!queues.size) setImmediate(next);
    const queue = queues.get(budget) ?? [];
    queue.push(begin);
    queues.set(budget, queue);
  });
}

function next(): void {
  let [first, least] = [undefined as Budget | undefined, Number.POSITIVE_INFINITY];
  for (const budget of queues.keys()) {
    const { lately } = budget;
    if (lately < least) [first, least] = [budget, lately];
  }
  const queue = queues.get(first!)!;
  const begin = queue.shift()!;
  if (!queue.length) queues.delete(first!);
  if (queues.size) setImmediate(next);
  begin();
}
