/** Tells a measured ratio; `npm run bench` fails where one is past its limit. */
export function tell(what: string, ratio: number, limit: number, more = ''): void {
  const isPast = !(ratio <= limit);
  console.log(`${what}: ${ratio.toFixed(2)} (at most ${limit.toFixed(2)})${isPast ? ' ← past its limit' : ''}`);
  if (more) console.log(`  ${more}`);
  if (isPast) process.exitCode = 1;
}
