import { table } from '../../../world/tables';
import type { Server } from '../../diary';
import { beforeLeaving } from '../legion/posts';
import { cityIds, dug, specialCities } from './cities';

/** Somebody's day in the ore war. */
export interface Stay {
  roleId: number;
  /** 0 for who is in none of them, but has been there. */
  city: number;
  since: number;
  paid: number;
  /** Dug and not fetched yet. */
  gold: number;
  /** Of the world's people; players have a counter for theirs. */
  troops: number;
}

/** Who is in a city, with the legion for which it is there. */
export interface Member {
  stay: Stay;
  name: string;
  aid: number;
  aname: string;
}

/** Everybody who has been in a city today, in the order in which they came, and what each city has brought. */
export const oreWar = ({ realm, serverId }: Server) =>
  realm.disk.open(`oreWars/${serverId}`, () => ({ stays: [] as Stay[], brought: {} as Record<number, number> }));

export const stayOf = (server: Server, roleId: number): Stay | undefined =>
  oreWar(server).stays.find(stay => stay.roleId === roleId);

export function garrison(server: Server, city: number): Member[] {
  const there = oreWar(server).stays.filter(stay => stay.city === city);
  return there.flatMap(stay => {
    const person = server.realm.people.byId(stay.roleId);
    return person?.aid ? [{ stay, name: person.name, aid: person.aid, aname: person.aname }] : [];
  });
}

export const roomIn = (city: number, { length }: readonly Member[]) => (table('allimine')[city].fullnum ?? 0) - length;

/** One of the legion that has most members there; against an equal, who came first holds the city. */
export function holderOf(server: Server, city: number, members = garrison(server, city)): Member | undefined {
  if (specialCities(server).truce === city) return undefined;
  const counts = new Map<number, number>();
  for (const { aid } of members) counts.set(aid, (counts.get(aid) ?? 0) + 1);
  const most = Math.max(...counts.values());
  return members.find(({ aid }) => counts.get(aid) === most);
}

/** What everybody in a city has dug since it was last paid. */
export function yieldOf(server: Server, city: number, members = garrison(server, city)) {
  const holder = holderOf(server, city, members);
  return members.map(({ stay, aid }) => ({ stay, ...dug(server, stay, aid === holder?.aid) }));
}

/** Pays everybody in a city: always before anybody comes or goes there. */
export function payOut(server: Server, city: number): void {
  const { brought } = oreWar(server);
  const now = server.realm.clock.seconds();
  for (const { stay, gold, seconds } of yieldOf(server, city)) {
    Object.assign(stay, { since: now, paid: stay.paid + seconds, gold: stay.gold + gold });
    brought[city] = (brought[city] ?? 0) + gold;
  }
}

export function enter(server: Server, roleId: number, city: number, troops = 0): void {
  leave(server, roleId);
  payOut(server, city);
  const { paid = 0, gold = 0 } = stayOf(server, roleId) ?? {};
  const war = oreWar(server);
  war.stays = war.stays.filter(stay => stay.roleId !== roleId);
  war.stays.push({ roleId, city, since: server.realm.clock.seconds(), paid, gold, troops });
}

/** What it has dug stays its own. */
export function leave(server: Server, roleId: number): void {
  const stay = stayOf(server, roleId);
  if (!stay?.city) return;
  payOut(server, stay.city);
  stay.city = 0;
}
beforeLeaving(leave);

/** Players find there what they have not fetched. */
export function goHome(server: Server): void {
  const war = oreWar(server);
  for (const city of cityIds) payOut(server, city);
  const left = war.stays.filter(({ roleId, gold }) => gold && server.realm.roles.byId(roleId));
  war.stays = left.map(stay => ({ ...stay, city: 0, paid: 0 }));
  war.brought = {};
}
