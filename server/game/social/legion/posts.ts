import type { Server } from '../../diary';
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
