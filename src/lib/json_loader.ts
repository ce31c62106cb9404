import { load, registerLoader } from '../engine';

/** Has small JSON files taken from the cache `ImportConfigs`, by file name, where it holds them. */
export function RegisterJsonLoader(): void {
  for (const extension of ['json', 'plist']) {
    registerLoader(extension, async url => {
      const name = url.slice(url.lastIndexOf('/') + 1);
      return globalThis.ImportConfigs?.[name] ?? JSON.parse(await load(url, 'text'));
    });
  }
}
