import { execFileSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { chromium } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

/** The browser that CHROMIUM names, the first on the PATH, or the one that the test library has fetched. */
export function findChromium(): string | undefined {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? '').split(delimiter);
  const paths = NAMES.flatMap(name => folders.map(folder => join(folder, name)));
  return [...paths, chromium.executablePath()].find(isExecutable);
}

function isExecutable(path: string): boolean {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

const run = (command: string, ...args: string[]) => execFileSync(command, args, { stdio: 'inherit' });

/** Ways to install Chromium without asking anybody, the best first. */
const ways = [
  () => {
    run('apt-get', 'update');
    run('apt-get', 'install', '--yes', '--no-install-recommends', 'chromium');
  },
  () => run(process.execPath, 'node_modules/playwright-core/cli.js', 'install', 'chromium'),
];

function install(): void {
  for (const way of ways) {
    try {
      way();
      if (findChromium()) return;
    } catch {
      // the next way may do
    }
  }
  console.error('Chromium is missing and could not be installed. Install it, or name one: CHROMIUM=/path/to/chrome');
  process.exit(1);
}

if (import.meta.url === pathToFileURL(process.argv[1]).href && !findChromium()) install();
