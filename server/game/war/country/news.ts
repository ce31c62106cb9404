/*
 * Remembers which players have the map of the war open, turns cities and teams into the records
 * that clients get, and sends them. Changes gather in the sets of turn.news until tell builds
 * records from them, sends these to the watchers of the same zone and empties the sets. A player's
 * own teams go out separately through tellTeams, which does not ask whether he is watching. Once a
 * minute watchers also get their teams and the time of the next raid.
 */
import type { CountryFight, Sent } from '../../../../content/made/messages';
import type { Person } from '../../../world/people/person';
import { eachMinute } from '../../arrival';
import { team as house } from '../../heroes/team';
import { Opt } from '../../opt';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { nextRaid } from './raids';
import { bodyOf, hpOf, recount, slotsOf } from './teams';
import { type City, type Rank, type Team, type Turn, teamsOf, turnOf, type War, zoneOf } from './war';

const { CountryFight: Fight } = proto;
const PLACES = [1, 2, 3, 4, 5, 6];

/** Who has the map of the war open. */
const watching = new WeakSet<Player>();
export const watch = (player: Player) => watching.add(player);
export const isWatching = (player: Player) => watching.has(player);
export const lookAway = (player: Player) => watching.delete(player);
/**
 * A WeakSet cannot be listed, so the players of the game are gone through instead. Somebody who
 * left without closing the map does not count while he is not playing.
 */
export const watchers = ({ server, zone }: Pick<Turn, 'server' | 'zone'>): Player[] =>
  server.game.playingAll().filter(player => watching.has(player) && zoneOf(player.serverId) === zone);

/** Somebody as the war shows him. */
export function playerRecord(person: Person, country: number): CountryFight.WarPlayer {
  const { roleId, serverId, sex, job, title, outfit, name } = person;
  return { info: [roleId, serverId, sex, job, country, title], name, robotId: 0, outfit };
}

/** So many teams of each country stand in a queue, the first one's country first. */
function countsOf(war: War, queue: readonly Rank[], first: number): number[] {
  // The first country is entered at 0 to fix its place, and dropped at the end if it stays there.
  // With country 1 first, a queue of countries 2, 1, 2 gives [1, 1, 2, 2]: pairs of country and
  // count.
  const counts = new Map([[first, 0]]);
  for (const rank of queue) {
    const body = bodyOf(war, rank);
    // Garrisons have no country of their own and count for the first one.
    const country = 'country' in body ? body.country : first;
    counts.set(country, (counts.get(country) ?? 0) + 1);
  }
  return [...counts].filter(([, count]) => count).flat();
}

export function cityRecord({ server: { realm }, war }: Turn, city: City): CountryFight.WarCity {
  const { id, country, yellow, t, governor, siege } = city;
  const record: Sent<CountryFight.WarCity> = {
    id,
    country,
    yellow,
    t,
    attack: siege ? countsOf(war, siege.attack, siege.country) : [],
    defence: siege ? countsOf(war, siege.defence, yellow || country) : [],
  };
  const owner = realm.people.byId(governor);
  if (owner) record.owner = playerRecord(owner, country);
  return record as CountryFight.WarCity;
}

/** Those of who is gone are left out. Whoever was sent home, and has not left again, walks there in no time. */
export function mapRecords({ server: { realm }, news }: Turn, teams: readonly Team[]): CountryFight.MapTeam[] {
  return teams.flatMap(team => {
    const { uid, roleId, country, from, to, stime, etime } = team;
    const person = realm.people.byId(roleId);
    const way = !to.length && news.home.has(team) ? [from] : to;
    return person ? { uid, player: playerRecord(person, country), from, to: way, stime, etime } : [];
  });
}

export function ownTeams(player: Player, { war, now }: Turn): CountryFight.OwnTeam[] {
  return teamsOf(war, player.role.roleId).map(team => {
    // Comes before the fields are read, so that the reply shows the team as recount leaves it.
    recount(player.role, team, now);
    const { uid, state, military, from, to, stime, etime } = team;
    const slots = slotsOf(player.role, uid);
    const hp = hpOf(team, now);
    const list = PLACES.map(pos => {
      // An empty place finds no slot, hence no hero, and is sent with zeros for card and uid. The
      // hit points belong to the whole team and are the same in all six places.
      const hero = house(player.role).heroes.find(each => each.uid === slots.find(slot => slot.pos === pos)?.uid);
      return { cardId: hero?.id ?? 0, uid: hero?.uid ?? 0, hp };
    });
    return { uid, list, hp, state, military, from, to, stime, etime };
  });
}

export function tellTeams(player: Player, turn: Turn): void {
  player.send(Fight.MsgSelfTeamInfoUpdate, { list: ownTeams(player, turn) });
}

/** Tells who watches what has changed in a moment of the war since this was called last. */
export function tell(turn: Turn): void {
  const all = watchers(turn);
  if (all.length) tellAll(turn, all);
  // Emptied even when nobody watches, or old changes would pile up for the next watcher. It has to
  // come last, because mapRecords still looks into news.home.
  for (const told of Object.values(turn.news)) told.clear();
}

function tellAll(turn: Turn, all: readonly Player[]): void {
  const { cities, teams, home } = turn.news;
  // A team can be in both sets but is sent once. The lists are the same for all watchers, so they
  // are built before the loop.
  const moved = [...new Set([...teams, ...home])];
  const list = [...cities].map(city => cityRecord(turn, city));
  const marches = mapRecords(turn, moved).map(data => ({ opt: Opt.Replace, data }));
  for (const player of all) {
    if (list.length) player.send(Fight.MsgCityUpdate, { list });
    if (marches.length) player.send(Fight.MsgMapTeamUpdate, { list: marches });
    if (moved.some(({ roleId }) => roleId === player.role.roleId)) tellTeams(player, turn);
  }
}

/** Teams recover, and raiders come. */
eachMinute(player => {
  if (!watching.has(player)) return;
  // Takes turnOf and not warOf, which throws when the war is closed: here no request waits to be
  // refused.
  tellTeams(player, turnOf(player, zoneOf(player.serverId)));
  player.send(Fight.MsgYellowTimeUpdate, { nextyellow: nextRaid(player) });
});
