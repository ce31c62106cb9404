let on = false;

/** Switches the debug log, which goes to the browser's console at its debug level. */
export function showDebugLog(show: boolean): void {
  on = show;
}

/** `parts` is only asked when somebody looks: a busy link would pay for every message otherwise. */
export function debugLog(parts: () => unknown[]): void {
  if (on) console.debug(...parts());
}
