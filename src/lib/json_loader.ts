import { load, registerLoader } from '../engine';

/** Has small JSON files taken from the cache `ImportConfigs`, by address or by file name, where it holds them. */
export function RegisterJsonLoader(): void {
  for (const extension of ['json', 'plist']) {
    registerLoader(extension, async url => {
      const [path] = url.split('?');
      const names = [path.replace(RES_SERVER, ''), path.slice(path.lastIndexOf('/') + 1)];
      const known = names.find(name => globalThis.ImportConfigs?.[name]);
      return known ? globalThis.ImportConfigs?.[known] : JSON.parse(await load(url, 'text'));
    });
  }
}
