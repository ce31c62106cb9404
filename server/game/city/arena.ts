import type { Race } from '../../../content/made/messages';
import { BATTLE, BUTTON, COUNTER } from '../../../content/names';
import { isWithin } from '../../../content/rules/bands';
import { placesText } from '../../../content/rules/terms';
import { HOUR } from '../../../content/rules/time';
import type { Band } from '../../../content/tables/forms';
import type { Realm } from '../../world/realm';
import { part, type Role } from '../../world/roles';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { greet } from '../arrival';
import { duel } from '../battle/duel';
import { Result } from '../battle/fight';
import { deed } from '../deeds';
import { happens, type Where } from '../diary';
import { eveningPrize } from '../goods/evening_prizes';
import { rewardsOf } from '../goods/gains';
import { trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { spend } from '../main/counts';
import { isFunctionOpen, whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

gives(BUTTON.arena, 'arearank.reward', 'rankpres.winreward');

/** Where rivals stand, as parts of the player's own place: four before it, the last behind. */
const OFFERS = [0.6, 0.72, 0.83, 0.92, 1.14];

/** Everybody in the arena of a server, from the first place on. It begins with the people of the world, by strength. */
function placesOf({ disk, people }: Realm, serverId: number): number[] {
  const begin = () => {
    const others = people.ofWorld(serverId);
    return others.sort((one, other) => other.power - one.power).map(({ roleId }) => roleId);
  };
  return disk.open(`race/${serverId}`, () => ({ places: begin() })).places;
}

export const firstInArena = ({ realm, serverId }: Where) => realm.people.byId(placesOf(realm, serverId)[0]);

/** Who was offered last, by their ids. */
const race = part('race', () => ({ rivals: [] as number[] }));

/** From 1; 0 for who has never been there. */
export const raceRank = (realm: Realm, { roleId, serverId }: Pick<Role, 'roleId' | 'serverId'>) =>
  placesOf(realm, serverId).indexOf(roleId) + 1;

function offer({ realm, role, serverId }: Player): Race.Rival[] {
  const places = placesOf(realm, serverId);
  const own = places.indexOf(role.roleId);
  const chosen: number[] = [];
  for (const part of OFFERS) {
    const wanted = Math.max(0, Math.min(places.length - 1, Math.round(part * (own + 1)) - 1));
    chosen.push(nearest(places, wanted, [own, ...chosen]));
  }
  chosen.sort((one, other) => one - other);
  race(role).rivals = chosen.map(place => places[place]);
  return chosen.flatMap(place => {
    const person = realm.people.byId(places[place]);
    if (!person) return [];
    const { name, lv, power, head, outfit } = person;
    return { name, lv, rank: place + 1, power, head, outfit };
  });
}

/** The place nearest to a wanted one that is not taken yet. */
function nearest(places: readonly number[], wanted: number, taken: readonly number[]): number {
  for (let distance = 0; distance < places.length; distance++) {
    const free = [wanted - distance, wanted + distance].find(place => places[place] && !taken.includes(place));
    if (free !== undefined) return free;
  }
  throw new Refusal();
}

/** Players see their rank wherever they are told of themselves. */
greet(player => {
  const rank = isFunctionOpen(player, BUTTON.arena) && raceRank(player.realm, player.role);
  if (rank) player.send(proto.Race.MsgRaceUpdateRankRsp, { rank });
});

answer(
  proto.Race.MsgBattleListInfoReq,
  whileOpen(BUTTON.arena, player => {
    const { realm, role, serverId } = player;
    if (!raceRank(realm, role)) placesOf(realm, serverId).push(role.roleId);
    player.send(proto.Race.MsgBattleListInfoRsp, { list: offer(player), rank: raceRank(realm, role) });
  }),
);

answer(
  proto.Race.MsgRaceBattleReq,
  whileOpen(BUTTON.arena, (player, { rank: row = 0 }) => {
    const { role, realm, serverId } = player;
    const person = realm.people.byId(race(role).rivals[row - 1]);
    if (!person) throw new Refusal(ErrorId.Gone);
    spend(player, COUNTER.arena);
    deed(player, 'arena');
    const rivalRank = raceRank(realm, person);
    const report = duel(player, person, BATTLE.arena, '竞技场');
    if (report.result === Result.Won) {
      trade(player, { give: rewardsOf(inBand(table('rankpres'), rivalRank, 'ranklimit').winreward!) });
      rise(placesOf(realm, serverId), raceRank(realm, role), rivalRank);
    }
    player.send(proto.Race.MsgRaceRefreshListRsp, { list: offer(player) });
    player.send(proto.Race.MsgRaceUpdateRankRsp, { rank: raceRank(realm, role) });
    player.send(proto.History.MsgBattleRsp, report);
  }),
);

/** Who has won against somebody who stands before takes that place, and leaves the own one. */
function rise(places: number[], own: number, other: number): void {
  if (other < own) [places[own - 1], places[other - 1]] = [places[other - 1], places[own - 1]];
}

function inBand<Name extends string, Row extends Partial<Record<Name, Band>>>(
  rows: Record<string, Row>,
  rank: number,
  column: Name,
): Row {
  return Object.values(rows).find(row => isWithin(rank, row[column]))!;
}

/** Every other hour the people of the world take the places of whoever stands before them and is weaker. */
happens({
  at: [8, 10, 12, 14, 16, 18, 20].map(hour => hour * HOUR),
  latest: 7,
  act({ realm, serverId }) {
    const places = placesOf(realm, serverId);
    const people = places.map(roleId => realm.people.byId(roleId));
    for (let place = places.length - 1; place; place--) {
      const [before, next] = [people[place - 1], people[place]];
      if (!next || next.isPlayed || next.power <= (before?.power ?? 0)) continue;
      rise(places, place + 1, place);
      [people[place - 1], people[place]] = [next, before];
    }
  },
});

eveningPrize(
  ({ realm, serverId }) => [...placesOf(realm, serverId)],
  ({ roleId }, places) => {
    const rank = places.indexOf(roleId) + 1;
    if (!rank) return undefined;
    const { reward } = inBand(table('arearank'), rank, 'rank');
    return { title: '竞技场每日奖励', text: `主公位列竞技场${placesText(rank)}，今日奖励请查收。`, reward: reward! };
  },
);
