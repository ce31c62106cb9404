import type { DigOre } from '../../../content/made/messages';
import { outcome } from '../../../content/rules/draws';
import { HOUR } from '../../../content/rules/time';
import type { MadeUp } from '../../world/people/made_up';
import type { Person } from '../../world/people/person';
import { endOfWork } from '../../world/people/presence';
import { seen } from '../../world/people/seen';
import { dice, shuffled } from '../../world/random';
import type { Realm } from '../../world/realm';
import { part } from '../../world/roles';
import { table } from '../../world/tables';
import type { Player } from '../player';

declare module '../../world/people/person' {
  interface Person {
    /** What it digs, and until when; `id` 0 for nothing. */
    readonly ore: { id: number; expired: number; robList: Robber[] };
  }
}

/** In percent, by `digore` row. */
export const CHANCES: [ore: number, chance: number][] = [
  [1, 50],
  [2, 30],
  [3, 15],
  [4, 5],
];
export type Robber = DigOre.Robber;

export const mine = part('ore', () => ({
  /** `digore` row that was drawn; 0 for none. */
  quality: 0,
  /** 0: the next draw is free. */
  refresh: 0,
  /** What is dug; `id` 0 for nothing. */
  work: { id: 0, begun: 0, expired: 0, robList: [] as Robber[] },
  /** Whose ores the player sees, by their places. */
  targets: [] as number[],
}));

/** Whether the player's own ore is still in work. */
export const isDigging = ({ role, realm }: Player) => mine(role).work.expired > realm.clock.seconds();

/** Who has robbed the ores of the world's people: until when each is dug, by their owners. */
export const robbed = ({ disk }: Pick<Realm, 'disk'>, serverId: number) =>
  disk.open(`robbed/${serverId}`, () => ({ ores: {} as Record<number, { until: number; robList: Robber[] }> }));

/** What one of the world's people digs: there is always something. */
function workOf({ roleId, serverId, world }: MadeUp): Person['ore'] {
  const id = outcome(CHANCES, dice(roleId)());
  const expired = endOfWork(roleId, table('digore')[id].expired ?? HOUR, world.clock);
  const { until, robList } = robbed(world, serverId).ores[roleId] ?? {};
  return { id, expired, robList: until === expired ? robList! : [] };
}
seen('ore', role => mine(role).work, workOf);

/** The ore of somebody, if there is one in work. */
export function oreOf(player: Player, person: Person): DigOre.Ore | undefined {
  const ore = recordOf(person);
  return ore.id > 0 && ore.expired > player.realm.clock.seconds() ? ore : undefined;
}

function recordOf({ roleId, name, lv, aname, head, outfit, ore }: Person): DigOre.Ore {
  const { id, expired, robList } = ore;
  return { id, roleId, name, lv, aname, head, outfit, expired, robList };
}

export function targets(player: Player): DigOre.Ore[] {
  const { role, realm } = player;
  if (!mine(role).targets.length) mine(role).targets = realm.people.near(role).map(({ roleId }) => roleId);
  const people = mine(role).targets.flatMap(roleId => realm.people.byId(roleId) ?? []);
  const ores = people.flatMap(person => oreOf(player, person) ?? []);
  // places are counted in what the player sees
  if (ores.length < mine(role).targets.length) mine(role).targets = ores.map(({ roleId }) => roleId);
  return ores;
}

const TARGETS = 5;
/** The power of who is offered, as a part of the player's own. */
const [WEAKEST, STRONGEST] = [0.6, 1.3];

export function findOthers(player: Player): void {
  const { role, realm, serverId } = player;
  const { power } = realm.people.who(role);
  const others = realm.people.on(serverId).filter(({ roleId }) => roleId !== role.roleId);
  const fits = ({ power: other }: Person) => other >= WEAKEST * power && other <= STRONGEST * power;
  const equals = others.filter(person => fits(person) && oreOf(player, person));
  const chosen = shuffled(equals, realm.random).slice(0, TARGETS);
  mine(role).targets = chosen.map(({ roleId }) => roleId);
}

export function ownOres({ role, realm }: Player): DigOre.Ore[] {
  return mine(role).work.id ? [recordOf(realm.people.who(role))] : [];
}
