import type { TongQueTan } from '../../../../content/made/messages';
import { outcome } from '../../../../content/rules/draws';
import type { MadeUp } from '../../../world/people/made_up';
import type { Person } from '../../../world/people/person';
import { endOfWork } from '../../../world/people/presence';
import { seen } from '../../../world/people/seen';
import { dice, shuffled } from '../../../world/random';
import { part } from '../../../world/roles';
import { table } from '../../../world/tables';
import type { Server } from '../../diary';
import type { Player } from '../../player';
import { guidanceOf } from './guidance';

declare module '../../../world/people/person' {
  interface Person {
    /** What it paints on the terrace; `id` 0 for nothing. */
    readonly painting: Painting;
  }
}

interface Painting {
  /** `tongque` row. */
  id: number;
  begun: number;
  expired: number;
}

const SHOWN = 8;
/** They are chosen among so many of a similar level; half of them may be played by somebody. */
const CHOICE = 40;
const MOST_PLAYED = SHOWN / 2;
/** Of what the world's people paint, in percent, by `tongque` row. */
const CHANCES: [painting: number, chance: number][] = [
  [1, 30],
  [2, 35],
  [3, 25],
  [4, 10],
];

export const terrace = part('terrace', () => ({
  painting: { id: 0, begun: 0, expired: 0 },
  /** Whose paintings the player sees, by their places. */
  painters: [] as number[],
  log: [] as TongQueTan.PaintingLog[],
}));

/** One of the world's people always has a painting in work. */
function paintingOf({ roleId, world }: MadeUp): Painting {
  const id = outcome(CHANCES, dice(roleId)());
  const seconds = table('tongque')[id].expired!;
  const expired = endOfWork(roleId, seconds, world.clock);
  return { id, begun: expired - seconds, expired };
}
seen('painting', role => terrace(role).painting, paintingOf);

export const isAtWork = ({ painting }: Person, { realm }: Server) =>
  painting.id > 0 && painting.expired > realm.clock.seconds();

// ---- as players see them

function recordOf(server: Server, painter: Person): TongQueTan.Painting {
  const { roleId, name, aname, lv, painting } = painter;
  const { robList, guide } = guidanceOf(server, painter);
  const record = { id: painting.id, roleId, name, aname, lv, expired: painting.expired, robList: [...robList] };
  return guide ? { ...record, curRob: [{ expired: guide.expired }] } : record;
}

/** The painting of a role, if there is one. */
export function ownPainting(server: Server, roleId: number): TongQueTan.Painting[] {
  const painter = server.realm.people.byId(roleId);
  return painter?.painting.id ? [recordOf(server, painter)] : [];
}

/** Others who paint, each time others. */
export function findPainters(player: Player): Person[] {
  const { role, realm } = player;
  const all = realm.people.similar(role).filter(person => isAtWork(person, player));
  const [played, madeUp] = [true, false].map(isPlayed => {
    return shuffled(all.filter(person => person.isPlayed === isPlayed).slice(0, CHOICE), realm.random);
  });
  return shuffled([...played.slice(0, MOST_PLAYED), ...madeUp].slice(0, SHOWN), realm.random);
}

/** What others paint, by their places: whoever is done makes room for somebody else. */
export function otherPaintings(player: Player): TongQueTan.Painting[] {
  const own = terrace(player.role);
  const people = own.painters.map(roleId => player.realm.people.byId(roleId));
  const shown = Array.from({ length: SHOWN }, (_, place) => {
    const person = people[place];
    return person && isAtWork(person, player) ? person : undefined;
  });
  if (shown.includes(undefined)) {
    const others = findPainters(player).filter(({ roleId }) => !own.painters.includes(roleId));
    for (const place of shown.keys()) shown[place] ??= others.pop();
    own.painters = shown.flatMap(person => person?.roleId ?? []);
  }
  return shown.flatMap(person => (person ? recordOf(player, person) : []));
}
