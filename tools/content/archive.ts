import { strToU8, type Zippable, zipSync } from 'fflate';

/** The same content must give the same archive. */
const DATE = '2000-01-01';

export function archive(files: Record<string, string>): Uint8Array {
  const entries = Object.entries(files).map(([name, text]) => [name, strToU8(text)]);
  return zipSync(Object.fromEntries(entries) as Zippable, { mtime: DATE });
}
