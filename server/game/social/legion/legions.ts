import type { Alliance } from '../../../../content/made/messages';
import { DAY } from '../../../../content/rules/time';
import { newId } from '../../../world/disk/ids';
import { mended } from '../../../world/disk/mended';
import { LEGIONS } from '../../../world/people/names';
import type { Person } from '../../../world/people/person';
import { dice } from '../../../world/random';
import type { Realm } from '../../../world/realm';
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import { appointment } from '../../appointments';
import { eachMorning, greet } from '../../arrival';
import type { Server } from '../../diary';
import { inherit } from '../../legacies';
import { Opt } from '../../opt';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, Refusal } from '../../refusal';
import { membership, Post } from './membership';
import { appoint, enlist, forgetLegion, tellPost } from './posts';

/** What is kept of a legion. All else of those that the world's people lead follows from the clock. */
interface Kept {
  name: string;
  declar: string;
  /** What roles have given to it. */
  gifts: number;
  /** Who would like to join, and how long that holds. */
  asked: { roleId: number; until: number }[];
  /** When a running impeachment ends, and who began it. */
  accuse: number[];
}

export interface Legion {
  id: number;
  kept: Kept;
  lv: number;
  /** Since it has reached its level. */
  contribution: number;
  members: Person[];
  /** Who would like to join. */
  requests: number[];
}

/** Those of the world's people come first. */
const BEFORE_FOUNDED = 100;
/** A legion has given so many times as much as its leader alone: some are eager, others take it easy. */
const ZEAL = { least: 2, more: 6 };
/** So long somebody waits to be let in, and to lead in place of who stays away. */
const PATIENCE = DAY;

const allKept = ({ disk }: Realm, serverId: number) =>
  disk.open<Record<number, Kept>>(`legions/${serverId}`, () => ({}));
const begun = ({ name, declar }: Pick<Kept, 'name' | 'declar'>): Kept => ({
  name,
  declar,
  gifts: 0,
  asked: [],
  accuse: [],
});

const isMadeUp = (id: number) => id > 0 && id <= LEGIONS.length;

// ---- what there is

export function legionsFor(server: Server): Legion[] {
  const { realm, serverId } = server;
  const all = allKept(realm, serverId);
  const people = realm.people.on(serverId).filter(({ aid }) => aid);
  const ids = [...new Set(people.map(({ aid }) => aid))].sort((one, other) => one - other);
  return ids.map(id => {
    const members = people.filter(({ aid }) => aid === id);
    const leader = leaderOf({ members });
    if (!isMadeUp(id) && leader.allipos !== Post.Leader) appoint(server, leader.roleId, Post.Leader);
    // what was lost begins anew, with the name that its members know
    const { aname: name } = leader;
    all[id] = mended(all[id], begun(LEGIONS[id - 1] ?? { name, declar: '' }), `legions/${serverId}.json: ${id}`);
    const kept = current(all[id], realm.clock.seconds());
    const requests = kept.asked.map(({ roleId }) => roleId);
    return { id, kept, ...progress(id, kept, members), members, requests };
  });
}

/** Nothing is left of what nobody has decided in time. */
function current(kept: Kept, now: number): Kept {
  kept.asked = kept.asked.filter(({ until }) => until > now);
  if (kept.accuse[0] < now) kept.accuse = [];
  return kept;
}

type Progress = Pick<Legion, 'lv' | 'contribution'>;

function progress(id: number, { gifts }: Kept, members: Person[]): Progress {
  const recruits = members.filter(({ isPlayed }) => !isPlayed);
  const { least, more } = ZEAL;
  const given = isMadeUp(id)
    ? Math.round((least + more * dice(id)()) * leaderOf({ members }).given)
    : recruits.reduce((sum, recruit) => sum + recruit.given, 0);
  let contribution = gifts + given;
  let lv = 1;
  for (;;) {
    const price = table('alliancelevelup')[lv].consumeAllianceExp;
    if (!price || contribution < price) return { lv, contribution };
    contribution -= price;
    lv++;
  }
}

/** Refuses the request at hand when there is no such legion. */
export function legionOf(player: Player, id: number): Legion {
  const legion = legionsFor(player).find(each => each.id === id);
  if (!legion) throw new Refusal(ErrorId.NoLegion);
  return legion;
}

/** The player's own legion; refuses when it has none, or too low an office there. */
export function ownLegion(player: Player, lowest = Post.Member): Legion {
  const { aid, allipos } = membership(player.role);
  if (!aid) throw new Refusal(ErrorId.NoLegion);
  if (allipos > lowest) throw new Refusal(ErrorId.NoOffice);
  return legionOf(player, aid);
}

/** Who has the highest office, should there be no leader. */
export const leaderOf = ({ members }: Pick<Legion, 'members'>): Person =>
  members.reduce((best, member) => (member.allipos < best.allipos ? member : best));

/** How many more it can take. */
export const roomIn = ({ lv, members }: Legion) => (table('alliancelevelup')[lv].limit ?? 0) - members.length;

// ---- what changes

/** Gives the id of a new legion, which needs a leader at once. */
export function found(player: Player, name: string): number {
  const { realm, serverId } = player;
  const legions = legionsFor(player);
  const names = [...LEGIONS, ...legions.map(({ kept }) => kept)].map(legion => legion.name);
  if (names.includes(name)) throw new Refusal(ErrorId.NameTaken);
  const id = newId(realm.disk, `legion ${serverId}`, Math.max(BEFORE_FOUNDED, ...legions.map(legion => legion.id)));
  allKept(realm, serverId)[id] = begun({ name, declar: '' });
  return id;
}

export function dissolve(player: Player, id: number): void {
  delete allKept(player.realm, player.serverId)[id];
  forgetLegion(player, id);
}

/** Somebody belongs to a legion from now on, or to none: who plays is told, and nobody wants to join another. */
export function settle(by: Player, roleId: number, id = 0, allipos = id ? Post.Member : 0): void {
  const { game, realm, serverId } = by;
  enlist(by, roleId, { aid: id, aname: allKept(realm, serverId)[id]?.name ?? '', allipos });
  for (const { id: wanted, kept, requests } of legionsFor(by)) {
    if (!requests.includes(roleId)) continue;
    kept.asked = kept.asked.filter(each => each.roleId !== roleId);
    tellOfficers({ game }, wanted);
  }
  const player = game.playing(roleId);
  if (!player) return;
  tellLegions(player);
  tellPost(player);
}

/** The requests to join have changed. */
export function tellOfficers({ game }: Pick<Player, 'game'>, id: number): void {
  const officers = game.playingAll().filter(({ role }) => {
    const { aid, allipos } = membership(role);
    return aid === id && allipos <= Post.Deputy;
  });
  for (const officer of officers) officer.send(proto.Alliance.MsgUpdateCheckListRsp, {});
}

export function request({ realm }: Player, { kept }: Legion, roleId: number): void {
  kept.asked.push({ roleId, until: realm.clock.seconds() + PATIENCE });
}

/** Whoever began an impeachment leads the legion a day later. */
const verdict = appointment('impeachment', (server, id) => {
  // it may come late: a server that nobody visits sleeps
  const [, accuser] = allKept(server.realm, server.serverId)[id]?.accuse ?? [];
  const legion = legionsFor(server).find(each => each.id === id);
  const heir = legion?.members.find(({ roleId }) => roleId === accuser);
  if (!heir) return;
  legion!.kept.accuse = [];
  appoint(server, leaderOf(legion!).roleId, Post.Member);
  appoint(server, heir.roleId, Post.Leader);
  tellLegion(server, id);
});

inherit(server => {
  const { realm, serverId } = server;
  const until = realm.clock.seconds() + PATIENCE;
  for (const [id, legion] of Object.entries(
    allKept(realm, serverId) as Record<number, Kept & { requests?: number[] }>,
  )) {
    const { requests = [], accuse } = legion;
    legion.asked ??= requests.map(roleId => ({ roleId, until }));
    delete legion.requests;
    if (accuse.length) verdict.set(server, Number(id), accuse[0]);
  }
});

export function impeach(player: Player, { id, kept }: Legion): void {
  const { role, realm } = player;
  kept.accuse = [realm.clock.seconds() + PATIENCE, role.roleId];
  verdict.set(player, id, kept.accuse[0]);
}

/** The leader has come back, or has found a successor. */
export function acquit(player: Player, { id, kept }: Legion): void {
  kept.accuse = [];
  verdict.cancel(player, id);
}

greet(player => {
  const { aid, allipos } = membership(player.role);
  const legion = allipos === Post.Leader ? legionOf(player, aid) : undefined;
  if (!legion?.kept.accuse.length) return;
  acquit(player, legion);
  tellLegion(player, aid);
});

// ---- what players hear

function entryFor({ role }: Player, { id, lv, contribution, members, kept, requests }: Legion): Alliance.Legion {
  const { name, declar, accuse } = kept;
  const isreq = requests.includes(role.roleId);
  return { id, name, lv, num: members.length, isreq, declar, contribution, accuse: accuse.slice(0, 1) };
}

function tellLegions(player: Player): void {
  const list = legionsFor(player).map(legion => entryFor(player, legion));
  player.send(proto.Alliance.MsgAllianceListRsp, { list });
}
answer(proto.Alliance.MsgAllianceListReq, tellLegions);
/** Those of the world grow by themselves. */
eachMorning(tellLegions);

const GONE = { name: '', lv: 0, num: 0, isreq: false, declar: '', contribution: 0 };

/** Everybody on the server hears of a legion that has changed, is new, or has gone. */
export function tellLegion(server: Server, id: number, opt = Opt.Replace): void {
  const legion = legionsFor(server).find(each => each.id === id);
  for (const hearer of server.game.playersOn(server.serverId)) {
    hearer.send(proto.Alliance.MsgAllianceListUpdate, {
      opt: legion ? opt : Opt.Remove,
      data: legion ? entryFor(hearer, legion) : { ...GONE, id },
    });
  }
}
