import type { Common } from '../../../content/made/messages';
import { isUntouched, watch } from '../../world/disk/unit';
import { part, placeIn, type Role } from '../../world/roles';
import { inherit } from '../legacies';

/**
 * What is raised had many small steps once, and has few great ones now. Older roles get for theirs what is at least as
 * much. Each line: fields, the first step, the last one then and now.
 */
type Steps = readonly [fields: readonly string[], first: number, then: number, now: number];
const GEAR: Partial<Record<string, readonly Steps[]>> = {
  equipBag: [
    [['streng'], 0, 200, 20],
    [['refine'], 0, 30, 5],
    [['pour'], 0, 20, 5],
  ],
  clothBag: [[['lv'], 1, 30, 6]],
  jewelyBag: [[['lv'], 1, 30, 4]],
  weaponBag: [
    [['refine'], 0, 20, 5],
    [['lv'], 0, 50, 10],
  ],
  mountBag: [
    [['refine'], 0, 20, 5],
    [['lv'], 0, 50, 10],
  ],
};
const [GEM, RAISE]: Steps[] = [
  [['level'], 0, 15, 5],
  [['0'], 0, 50, 12],
];
/** Lists of other parts. */
const OTHERS: readonly [part: string, list: string, ...Steps[]][] = [
  ['library', 'books', [['lv'], 0, 20, 5], [['rank'], 1, 20, 5]],
  ['gallery', 'paintings', [['lv'], 1, 15, 5]],
  ['legionBonuses', 'list', [['lv'], 0, 50, 10]],
  ['flags', 'list', [['flagLv', 'strengLv'], 0, 30, 6], [['skillLv'], 1, 30, 6]],
  ['machines', 'list', [['lv'], 1, 30, 6]],
];

const mark = part('fewerSteps', () => ({ done: false }));

function convert(thing: object | undefined, [fields, first, then, now]: Steps): void {
  const levels = thing as Record<string, number> | undefined;
  for (const field of fields) {
    const level = levels?.[field] ?? 0;
    if (levels && level > first) levels[field] = first + Math.ceil(((level - first) * (now - first)) / (then - first));
  }
}

/** What a feature keeps of a role; its changes are saved. */
function kept(role: Role, name: string): Record<string, object[]> {
  const piece = role.parts[name];
  if (piece && isUntouched(piece)) watch(piece, placeIn(role, 'parts', name));
  return (piece ?? {}) as Record<string, object[]>;
}

function convertRole(role: Role): void {
  const gear = kept(role, 'gear');
  for (const [family, steps] of Object.entries(GEAR)) {
    for (const piece of (gear[family] ?? []) as Common.Item[]) {
      for (const each of steps ?? []) convert(piece, each);
      for (const gem of piece.lithosList ?? []) convert(gem, GEM);
      if (family === 'weaponBag' || family === 'mountBag') convert(piece.attr, RAISE);
    }
  }
  for (const [name, list, ...steps] of OTHERS) {
    for (const thing of kept(role, name)[list] ?? []) for (const each of steps) convert(thing, each);
  }
  const { levels = {} } = kept(role, 'temple');
  convert(levels, [Object.keys(levels), 0, 50, 10]);
  convert(kept(role, 'troops'), [['level'], 1, 60, 12]);
}

inherit(({ realm }, roles) => {
  const { before } = realm.disk.open('fewerSteps', () => ({ before: realm.clock.seconds() }));
  for (const role of roles.filter(({ created }) => created <= before)) {
    if (mark(role).done) continue;
    convertRole(role);
    mark(role).done = true;
  }
});
