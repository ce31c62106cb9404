import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

/** What the build itself writes among the sources. */
export const MADE = ['content/made', 'src/made'];

/** Whether anything below these paths has changed since a file or a folder was made. A file that is gone changes its folder. */
export function isNewer(paths: readonly string[], made: string, foldersOnly = false): boolean {
  const since = statSync(made, { throwIfNoEntry: false })?.mtimeMs ?? 0;
  const hasChanged = (path: string): boolean => {
    if (MADE.includes(path)) return false;
    const entry = statSync(path);
    if (!entry.isDirectory()) return !foldersOnly && entry.mtimeMs > since;
    return entry.mtimeMs > since || readdirSync(path).some(name => hasChanged(join(path, name)));
  };
  return paths.some(hasChanged);
}
