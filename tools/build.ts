import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, utimesSync } from 'node:fs';
import { pathToFileURL } from 'node:url';
import { buildContent } from './content';
import { isNewer, MADE } from './stale';

/** What the page is made of. */
const SOURCES = ['src', 'content', 'public', 'tools', 'index.html', 'vite.config.ts', 'package-lock.json'];
const PAGE = 'dist/index.html';

/** Makes all that the page imports and no one has written. */
export async function buildParts(): Promise<void> {
  // cutting fonts keeps a processor busy all the while
  const fonts = spawn(process.execPath, ['--import', 'tsx', 'tools/fonts/fonts.ts'], { stdio: 'inherit' });
  const [[status]] = await Promise.all([once(fonts, 'exit'), buildContent()]);
  if (status) throw new Error('the fonts could not be cut');
}

export async function buildPage(): Promise<void> {
  // a new folder would change the one that it stands in
  for (const folder of MADE) mkdirSync(folder, { recursive: true });
  const begin = new Date();
  const [{ build }] = await Promise.all([import('vite'), buildParts()]);
  console.log('Packing the page');
  // benches look up which source file a script came from
  await build({ logLevel: 'warn', build: { sourcemap: process.argv.includes('maps') && 'hidden' } });
  // what changes from now on is not in it
  utimesSync(PAGE, begin, begin);
}

/** Whether anything has changed since the page was built. */
export const isStale = (): boolean => isNewer(SOURCES, PAGE);

if (import.meta.url === pathToFileURL(process.argv[1]).href) await buildPage();
