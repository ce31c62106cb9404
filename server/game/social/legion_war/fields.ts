import type { AllianceWar as Messages } from '../../../../content/made/messages';
import { BUTTON } from '../../../../content/names';
import { afterwards } from '../../../world/disk/unit';
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import { appointment } from '../../appointments';
import { greet } from '../../arrival';
import type { Server } from '../../diary';
import { whileOpen } from '../../openings';
import { type Player, tellAll } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, Refusal } from '../../refusal';
import { membership } from '../legion/membership';
import { beforeLeaving } from '../legion/posts';
import {
  type Fighter,
  newFighter,
  READY,
  RESTING,
  rankedFighters,
  rankedLegions,
  runningWar,
  stateOf,
  warOf,
} from './war';

const { AllianceWar } = proto;

const FIELDS = Object.entries(table('alliscene')).map(([id, { countlimit = 0 }]) => ({ id: Number(id), countlimit }));

/** By field, everybody who holds a seat there, in the order in which they came. */
export function seatsOn(server: Server, field: number): Fighter[] {
  const { game, realm } = server;
  const now = realm.clock.seconds();
  const holds = ({ roleId, since, isThere, isPlayed, fights }: Fighter) =>
    since <= now && (isThere || now < fights) && (!isPlayed || !!game.playing(roleId));
  const there = Object.values(warOf(server).fighters).filter(fighter => fighter.field === field && holds(fighter));
  return there.sort((one, other) => one.since - other.since);
}

/** The more have come, the farther the war goes. */
export function openFields(server: Server): void {
  const war = warOf(server);
  const total = FIELDS.reduce((sum, { id }) => sum + seatsOn(server, id).length, 0);
  war.open = FIELDS.filter(({ id, countlimit }) => war.open.includes(id) || countlimit <= total).map(({ id }) => id);
}

// ---- what players hear

/** Who sat where when a player was last told: by these places others are challenged. */
const told = new WeakMap<Player, number[]>();

export const rivalAt = (player: Player, place: number): number | undefined => told.get(player)?.[place - 1];

/** A field as these players see it from now on. */
function seatsFor(players: readonly Player[], { realm }: Server, seats: readonly Fighter[]): Messages.Seat[] {
  const now = realm.clock.seconds();
  const places = seats.map(({ roleId }) => roleId);
  afterwards(() => {
    for (const player of players) told.set(player, places);
  });
  return seats.map(fighter => {
    const { roleId, name, aid, aname, head, outfit } = fighter;
    return { roleId, name, aid, aname, status: stateOf(fighter, now), head, outfit };
  });
}

/** Everybody on a field sees who has come, gone, or fights. */
export function tellField(server: Server, field: number): void {
  const seats = seatsOn(server, field);
  const hearers = seats.flatMap(({ roleId, isThere, isPlayed }) => {
    return (isThere && isPlayed && server.game.playing(roleId)) || [];
  });
  if (hearers.length) tellAll(hearers, AllianceWar.BattleListUpdate, { list: seatsFor(hearers, server, seats) });
}

/** The same of whatever players do there: hundreds may come or fight in the same second. */
const news = appointment('legionField', tellField);
export const tellSoon = (server: Server, field: number) => news.set(server, field, server.realm.clock.seconds() + 1);

function warRecord(server: Server): Messages.AlliWarInfoUpdate {
  const war = warOf(server);
  return {
    endGame: war.isOver,
    aidList: rankedLegions(war),
    roleList: rankedFighters(war).map(({ roleId, name, point, killCount, winCount }) => {
      return { roleId, name, point, killCount, winCount };
    }),
    sceneList: FIELDS.map(({ id: sceneId }) => ({ sceneId, count: seatsOn(server, sceneId).length })),
    activeList: war.open,
  };
}
export const tellWar = (player: Player) => player.send(AllianceWar.AlliWarInfoUpdate, warRecord(player));

/** Members of legions follow the war, wherever they are. */
export function tellLegions(server: Server): void {
  const members = server.game.playersOn(server.serverId).filter(({ role }) => membership(role).aid);
  if (!members.length) return;
  tellAll(members, AllianceWar.AlliWarInfoUpdate, warRecord(server));
}

answer(AllianceWar.MsgAlliWarInfoReq, tellWar);

answer(AllianceWar.MsgLastRankReq, player => {
  const war = warOf(player);
  player.send(AllianceWar.MsgLastRankRsp, {
    aidList: rankedLegions(war),
    roleList: rankedFighters(war).map(({ roleId, name, point, killCount }) => ({ roleId, name, point, killCount })),
  });
});

// ---- coming and going

answer(
  AllianceWar.MsgEnterSceneReq,
  whileOpen(BUTTON.legion, (player, { sceneId = 0 }) => {
    const { role, realm } = player;
    const { fighters, open } = runningWar(player);
    const self = realm.people.who(role);
    const { aid, aname, power } = self;
    if (!aid) throw new Refusal(ErrorId.NoLegion);
    if (!open.includes(sceneId)) throw new Refusal(ErrorId.Closed);
    fighters[role.roleId] ??= newFighter(self);
    const own = fighters[role.roleId];
    if (own.point && own.aid !== aid) throw new Refusal(ErrorId.OtherLegion);
    const now = realm.clock.seconds();
    const former = own.field;
    if (former !== sceneId) Object.assign(own, { field: sceneId, since: now });
    Object.assign(own, { aid, aname, power, isThere: true });
    openFields(player);
    const { point, killCount, winCount, ready: cd } = own;
    player.send(AllianceWar.MsgEnterSceneRsp, {
      sceneData: seatsFor([player], player, seatsOn(player, sceneId)),
      point,
      killCount,
      winCount,
      cd,
      status: now < cd ? RESTING : READY,
    });
    tellSoon(player, sceneId);
    if (former && former !== sceneId) tellSoon(player, former);
    tellWar(player);
  }),
);

function leave(server: Server, roleId: number): void {
  const own = warOf(server).fighters[roleId];
  if (!own?.isThere) return;
  own.isThere = false;
  tellSoon(server, own.field);
}
beforeLeaving(leave);

answer(AllianceWar.MsgLeaveSceneReq, player => leave(player, player.role.roleId));

/** Whoever lost the link has lost the field as well. */
greet(player => {
  leave(player, player.role.roleId);
  if (!warOf(player).isOver) tellWar(player);
});
