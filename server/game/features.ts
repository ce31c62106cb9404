import { readdirSync } from 'node:fs';

/** Folders whose files are features; what lies in `goods` and `battle` serves them all. */
const SYSTEMS = ['start', 'heroes', 'main', 'city', 'war', 'social', 'offers', 'commands'];
const GAME = new URL('.', import.meta.url);
let loading: Promise<void> | undefined;

/** Loads the files of all features: each says by itself what it answers, greets with and obeys. */
export function loadFeatures(): Promise<void> {
  loading ??= load();
  return loading;
}

async function load(): Promise<void> {
  for (const system of SYSTEMS) {
    for (const file of readdirSync(new URL(system, GAME), { encoding: 'utf8', recursive: true }).sort()) {
      const path = `./${system}/${file}`;
      if (/\/\w+\.ts$/.test(path)) await import(/* @vite-ignore */ path);
    }
  }
}
