import { DAY, HOUR } from '../../../content/rules/time';
import type { Person } from '../../world/people/person';
import { seen } from '../../world/people/seen';
import { oneOf } from '../../world/random';
import { table } from '../../world/tables';
import { happens, type Server } from '../diary';
import { type Find, onFind } from '../goods/draws';
import { itemRecord } from '../goods/stacks';
import { latestCompanion } from '../heroes/squads';
import { NOTICES } from '../warnings';
import { quote } from './chat';

/** Rows of `i18n`, by what has been drawn. */
export const FOUND: Record<Find, number> = { hero: 1036396, heavenlyHero: 1036397, troop: 1036450 };
/** From orange on others hear of it. */
const GREAT = 5;

const qualityOf = (id: number) => table('item')[id]?.quality ?? 0;

/** Everybody on the server hears of the best that a player has drawn, if that is worth a notice. */
onFind((player, kind, drawn) => {
  const best = drawn.reduce((one, other) => (qualityOf(other.id) > qualityOf(one.id) ? other : one));
  const finder = qualityOf(best.id) < GREAT ? undefined : player.realm.people.byId(player.role.roleId);
  if (finder) tell(player, finder, kind, best.id);
});

function tell(server: Server, { roleId, name, lv, serverId: servId }: Person, kind: Find, id: number): void {
  const item = [itemRecord({ uid: 0, id, count: 1 })];
  quote(server, NOTICES, { roleId, name, lv, servId }, { txtId: FOUND[kind], player: [{ name }], item });
}

// ---- the world's people

declare module '../../world/people/person' {
  interface Person {
    /** The hero whom one of the world's people has just found, 0 for none. Players are told of at once. */
    readonly find: number;
  }
}

/** So often one of them is told of, in hours. */
const PAUSE = 2;
seen(
  'find',
  () => 0,
  person => latestCompanion(person, (PAUSE * HOUR) / DAY),
);

happens({
  at: [10, 12, 14, 16, 18, 20, 22].map(hour => hour * HOUR),
  act(server) {
    const { game, realm, serverId } = server;
    if (!game.playersOn(serverId).length) return;
    const finders = realm.people.ofWorld(serverId).filter(({ find }) => find);
    const finder = oneOf(finders, realm.random);
    if (finder) tell(server, finder, 'hero', finder.find);
  },
});
