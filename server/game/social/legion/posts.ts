import type { Server, Where } from '../../diary';
import { tellAttributes } from '../../goods/gains';
import type { Player } from '../../player';
import { existing } from '../../refusal';
import { membership, type Post, type Recruit, recruits } from './membership';

type Farewell = (server: Server, roleId: number) => void;

const farewells: Farewell[] = [];

/** Says what else ends for somebody who leaves a legion. It is still a member by then. */
export function beforeLeaving(farewell: Farewell): void {
  farewells.push(farewell);
}

const keepsakes: string[] = [];

/** What a feature keeps of a legion, as long as there is one. */
export function partOfLegion<Piece extends object>(name: string, make: (server: Where, id: number) => Piece) {
  keepsakes.push(name);
  return (server: Where, id: number): Piece =>
    server.realm.disk.openPiece(`${name}/${server.serverId}`, String(id), () => make(server, id));
}

/** A legion is dissolved: nothing is left of it. */
export function forgetLegion({ realm, serverId }: Where, id: number): void {
  for (const name of keepsakes) realm.disk.dropPiece(`${name}/${serverId}`, String(id));
}

/** Somebody belongs to a legion from now on, or to none: a role, or one of the world's people. */
export function enlist(server: Server, roleId: number, place: Omit<Recruit, 'since'>): void {
  const { realm, serverId } = server;
  if (!place.aid) for (const farewell of farewells) farewell(server, roleId);
  const role = realm.roles.byId(roleId);
  if (role) Object.assign(membership(role), place, { given: 0 });
  else if (place.aid) recruits(realm.disk, serverId)[roleId] = { ...place, since: realm.clock.seconds() };
  else delete recruits(realm.disk, serverId)[roleId];
}

/** Another office in the same legion. */
export function appoint({ game, realm, serverId }: Server, roleId: number, post: Post): void {
  const role = realm.roles.byId(roleId);
  existing(role ? membership(role) : recruits(realm.disk, serverId)[roleId]).allipos = post;
  const player = game.playing(roleId);
  if (player) tellPost(player);
}

export function tellPost(player: Player): void {
  const { aid, aname, allipos } = membership(player.role);
  tellAttributes(player, { aid, aname, allipos });
}
