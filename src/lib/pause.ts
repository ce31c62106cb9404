const FIRST_MS = 100;
const LONGEST_MS = 1000;

/** Waits before something that has failed is tried again: twice as long each time, up to a second. */
export function pauseAfter(failures: number): Promise<void> {
  return new Promise(done => setTimeout(done, Math.min(FIRST_MS * 2 ** (failures - 1), LONGEST_MS)));
}
