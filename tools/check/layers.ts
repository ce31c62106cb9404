import { dirname, join } from 'node:path';
import type { Syntax } from './syntax';

const SYSTEMS = ['start', 'heroes', 'main', 'city', 'war', 'social', 'offers', 'commands'];
/** Of the systems, those below them know only what a role's heroes are. */
const HEROES = ['team', 'squads', 'strength'];

/** The stairs of the house, from the ground up. Each room knows those below it on its stairs; some share one. */
const STAIRS = [
  [
    ['src/engine'],
    ['content'],
    ['src/lib', 'src/3rdpart', 'src/global', 'src/tables', 'src/made'],
    ['src/helpers'],
    ['src/newStore', 'src/newReducer', 'src/newReducers', 'src/core'],
    ['src/mgrs'],
    ['src/kit', 'src/entities'],
    ['src/view'],
    ['src'],
  ],
  [
    ['content'],
    ['server/world'],
    ['server/game'],
    ['server/game/goods', 'server/game/battle', ...HEROES.map(part => `server/game/heroes/${part}`)],
    SYSTEMS.map(system => `server/game/${system}`),
    ['server'],
  ],
  [['content'], ['server/world'], ['server/http'], ['server/login', 'server/content'], ['server']],
];
const rooms = [...new Set(STAIRS.flat(2))].sort((one, other) => other.length - one.length);

/** The innermost room of a module. */
const roomOf = (module: string) => rooms.find(room => module === room || module.startsWith(`${room}/`));

const mayKnow = (own: string, other: string) =>
  STAIRS.some(stairs => {
    const [high, low] = [own, other].map(room => stairs.findIndex(each => each.includes(room)));
    return low >= 0 && low <= high;
  });

/** Whether a module may import another one. What stands in no room is free to know all, and to be known. */
export function mayImport(file: string, path: string): boolean {
  const [own, other] = [file, path].map(module => roomOf(module.replace(/\.tsx?$/, '')));
  return !own || !other || mayKnow(own, other);
}

/** Imports that run upwards, or to the other side of the house. */
export function* layerFaults(modules: ReadonlyMap<string, Syntax>): Generator<string> {
  for (const [file, module] of modules) {
    for (const { source } of module.body as Syntax[]) {
      const { value = '' } = (source as { value?: string } | null | undefined) ?? {};
      const path = join(dirname(file), value);
      if (value.startsWith('.') && !mayImport(file, path))
        yield `${file} may not know ${path}, as tools/check/layers.ts has it`;
    }
  }
}
