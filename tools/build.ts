import { existsSync, readdirSync, statSync, utimesSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { buildContent } from './content';

/** What the page is made of; what the build itself writes there does not count. */
const SOURCES = ['src', 'content', 'public', 'tools', 'index.html', 'vite.config.ts', 'package-lock.json'];
const MADE = ['content/made', 'src/made'];
const PAGE = 'dist/index.html';

export async function buildPage(): Promise<void> {
  const begin = new Date();
  const [{ build }, { buildFonts }] = await Promise.all([import('vite'), import('./fonts/fonts')]);
  await Promise.all([buildContent(), buildFonts()]);
  // benches look up which source file a script came from
  await build({ logLevel: 'warn', build: { sourcemap: process.argv.includes('maps') && 'hidden' } });
  // what changes from now on is not in it
  utimesSync(PAGE, begin, begin);
}

/** Whether anything has changed since the page was built. A file that is gone changes its folder. */
export function isStale(): boolean {
  if (!existsSync(PAGE)) return true;
  const built = statSync(PAGE).mtimeMs;
  const changed = (path: string): boolean => {
    if (MADE.includes(path)) return false;
    const entry = statSync(path);
    if (entry.mtimeMs > built) return true;
    return entry.isDirectory() && readdirSync(path).some(name => changed(join(path, name)));
  };
  return SOURCES.some(changed);
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) await buildPage();
