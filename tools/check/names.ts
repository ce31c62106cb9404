import { readdirSync } from 'node:fs';
import { basename, join, resolve } from 'node:path';
import { FESTIVAL_PAGES, TaskViewNum } from '../../src/global/views';
import { nextFree } from '../content/schema';

const NAMES = 'content/names';
/** Where the numbers of each kind have their rows. Battles and activities have none. */
const TABLES: Record<string, string> = {
  BUTTON: 'buttonsort',
  CURRENCY: 'currency',
  ITEM: 'item',
  GEAR: 'item',
  HERO: 'card',
  COUNTER: 'globalcount',
  HOURS: 'limitedtimeactive',
  SETTING: 'configvalue',
};

type Lists = Record<string, Record<string, number>>;

export async function loadNames(): Promise<Map<string, Lists>> {
  const files = readdirSync(NAMES).filter(file => file !== 'index.ts');
  const modules = files.map(async file => [basename(file, '.ts'), await import(resolve(join(NAMES, file)))] as const);
  return new Map(await Promise.all(modules));
}

/** The pages of a festival and their functions have numbers in a row, of which only the first has a name. */
const isFirstPage = (kind: string, name: string) => ['VIEW', 'BUTTON'].includes(kind) && name.endsWith('Pages');

/** Names of what no table has, and those that two systems give. */
export function* nameFaults(
  systems: ReadonlyMap<string, Lists>,
  tables: ReadonlyMap<string, object>,
): Generator<string> {
  const known = new Map<string, string>();
  for (const [system, lists] of systems) {
    for (const [kind, names] of Object.entries(lists)) {
      const rows = kind === 'VIEW' ? { ...TaskViewNum, ...tables.get('view') } : tables.get(TABLES[kind]);
      for (const [name, number] of Object.entries(names)) {
        const place = `${NAMES}/${system}.ts: ${kind}.${name}`;
        if (rows && !(number in rows)) yield `${place} is ${number}, which has no row`;
        const numbers = isFirstPage(kind, name) ? FESTIVAL_PAGES.map((_page, place) => number + place) : [number];
        for (const key of [`${kind}.${name}`, ...numbers.map(each => `${kind} ${each}`)]) {
          if (known.has(key))
            yield `${place} clashes with ${known.get(key)}; ${freeNumber(kind, number, rows)} is free`;
          else known.set(key, `${system}.ts: ${kind}.${name}`);
        }
      }
    }
  }

  function freeNumber(kind: string, number: number, rows: object = {}): number {
    const named = [...systems.values()].flatMap(lists => Object.values(lists[kind] ?? {}));
    return nextFree(number, [...Object.keys(rows).map(Number), ...named]);
  }
}
