import { findPrefab, prefabNames } from '../core/prefabs';
import { addressOf, storedAddress } from '../core/res';
import { fetchAhead, fetchAside } from '../engine';
import { BotUI } from '../global/views';
import { nativeBridge } from '../lib/host';

/** Seconds without a touch after which nobody waits for anything. */
const REST = 2;
const LOOK_MS = 100;
/** Files at a time: most are so small that the line would wait for each. Browsers hold one more link for whoever taps. */
const CARRIERS = 5;
/** The first screens show only a part of the letters. */
const FONTS = import.meta.glob<string>('../../content/made/fonts/*.woff2', {
  eager: true,
  query: '?url',
  import: 'default',
});
/** A view's class may name pictures that tables put into it: their paths, without the ending. */
interface Foresight {
  ahead?(): readonly string[] | Promise<readonly string[]>;
}

/** They show more pictures than all others; one has a welcome of its own. */
const GREAT_MAPS = ['fight_main_sys', 'fight_camp_sys', 'world_map_sys'];

/** Views of the development page. */
const DEVELOPMENT = /^kit_/;

/**
 * While the player rests, gets the scripts of all screens ready, and brings pictures and letters into the browser's own
 * store, where they take no memory.
 */
export async function stock(): Promise<void> {
  await rest();
  await fetchAside();
  const line = (navigator as { connection?: { saveData?: boolean } }).connection;
  // native shells keep files of their own
  if (globalThis.SaveData || line?.saveData || nativeBridge()) return;
  const stored = new Set<string>();
  const addresses = wanted();
  const carry = async () => {
    for await (const address of addresses) {
      if (stored.has(address)) continue;
      stored.add(address);
      await rest();
      await fetchAhead(address);
    }
  };
  await Promise.all(Array.from({ length: CARRIERS }, carry));
}

/** The doors of the bottom bar first, then what takes longest and what most screens show. */
async function* wanted(): AsyncGenerator<string> {
  for (const name of BotUI) yield* await picturesOf(name);
  yield* Object.values(FONTS);
  for (const name of GREAT_MAPS) yield* await picturesOf(name);
  yield* (await import('../core/pictures/kit')).sheetAddresses();
  for (const name of prefabNames()) if (!DEVELOPMENT.test(name)) yield* await picturesOf(name);
}

async function picturesOf(name: string): Promise<string[]> {
  await rest();
  // one that does not come is fetched when somebody opens it
  const prefab = await findPrefab(name).catch(() => undefined);
  if (!prefab) return [];
  const told = (await (prefab.script as Foresight).ahead?.()) ?? [];
  return [...prefab.frames.map(addressOf), ...told.map(storedAddress)].filter(address => address !== undefined);
}

async function rest(): Promise<void> {
  const isBusy = () => !FirstLoadEnd || SHOWLOADCIRCLE || OptionTime < REST || kivra.ResMgr.isLoading;
  while (isBusy()) await new Promise(done => setTimeout(done, LOOK_MS));
}
