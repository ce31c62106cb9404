import type { Common } from '../../../content/made/messages';
import { soulExperience } from '../../../content/rules/souls';
import { attempt } from '../../world/disk/unit';
import { formerPart, type Role } from '../../world/roles';
import { rowsBy } from '../../world/row_index';
import { table } from '../../world/tables';
import { inherit } from '../legacies';
import { grow } from './souls';

/**
 * What is raised had many small steps once, and has few great ones now. Older roles get for theirs what gives at least
 * as much. By field: the first step, the last one then, and the last one now.
 */
type Steps = Record<string, readonly [first: number, then: number, now: number]>;

const STEED: Steps = { refine: [0, 20, 5], lv: [0, 50, 10] };
const GEAR: Record<string, Steps> = {
  equipBag: { streng: [0, 200, 20], refine: [0, 30, 5], pour: [0, 20, 5] },
  clothBag: { lv: [1, 30, 6] },
  jewelyBag: { lv: [1, 30, 4] },
  weaponBag: STEED,
  mountBag: STEED,
};
const GEM: Steps = { level: [0, 15, 5] };
/** The level of sublimation stands first in its list. */
const SUBLIMATION: Steps = { 0: [0, 50, 12] };
/** Levels of blessings, by their types. */
const BLESSINGS: Steps = Object.fromEntries([1, 2, 3, 4, 5, 6].map(type => [type, [0, 50, 10]]));
const TROOPS: Steps = { level: [1, 60, 12] };

/** What other parts list. */
const LISTS: [part: string, list: string, steps: Steps][] = [
  ['library', 'books', { lv: [0, 20, 5], rank: [1, 20, 5] }],
  ['gallery', 'paintings', { lv: [1, 15, 5] }],
  ['legionBonuses', 'list', { lv: [0, 50, 10] }],
  ['flags', 'list', { flagLv: [0, 30, 6], strengLv: [0, 30, 6], skillLv: [1, 30, 6] }],
  ['machines', 'list', { lv: [1, 30, 6] }],
];

function convert(thing: object | undefined, steps: Steps): void {
  const levels = (thing ?? {}) as Record<string, number>;
  for (const [field, [first, then, now]] of Object.entries(steps)) {
    const part = (levels[field] - first) / (then - first);
    if (part > 0) levels[field] = Math.min(now, first + Math.ceil(part * (now - first)));
  }
}

const listIn = <Thing>(part: object | undefined, name: string) => {
  const list = (part as Record<string, unknown> | undefined)?.[name];
  return (Array.isArray(list) ? list : []) as Thing[];
};

const machineRow = rowsBy('jiguanshulv', 'itemid', 'level');

function convertRole(role: Role): void {
  const gear = formerPart(role, 'gear');
  for (const [family, steps] of Object.entries(GEAR)) {
    for (const piece of listIn<Common.Item>(gear, family)) {
      convert(piece, steps);
      convert(piece.attr, SUBLIMATION);
      for (const gem of piece.lithosList ?? []) convert(gem, GEM);
    }
  }
  for (const [part, list, steps] of LISTS) {
    for (const thing of listIn<object>(formerPart(role, part), list)) convert(thing, steps);
  }
  convert(formerPart<{ levels: object }>(role, 'temple')?.levels, BLESSINGS);
  convert(formerPart(role, 'troops'), TROOPS);
  // where experience is counted, it has to fit the level
  for (const soul of listIn<Common.Item>(gear, 'soulBag')) grow(soul, soulExperience(table, soul));
  for (const machine of listIn<{ id: number; lv: number; exp: number }>(formerPart(role, 'machines'), 'list')) {
    machine.exp = Math.max(machine.exp, machineRow(machine.id, machine.lv)?.lowexp ?? 0);
  }
}

/** Each server's roles are looked at once, when the first version starts that knows of it. */
function once(name: string, convertOne: (role: Role) => void): void {
  inherit(({ realm, serverId }, roles) => {
    // whoever comes after the first start has new steps
    const { servers } = realm.disk.open(name, () => ({ servers: [...realm.roles.begun().keys()] }));
    const place = servers.indexOf(serverId);
    if (place < 0) return;
    servers.splice(place, 1);
    for (const role of roles) attempt(`${name} for role ${role.roleId}`, () => convertOne(role));
  });
}

once('fewerSteps', convertRole);
// the twenty steps of strengthening became ten a little later
once('tenSteps', role => {
  for (const piece of listIn<Common.Item>(formerPart(role, 'gear'), 'equipBag'))
    convert(piece, { streng: [0, 20, 10] });
});
