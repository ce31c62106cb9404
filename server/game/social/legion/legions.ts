import type { Alliance } from '../../../../content/made/messages';
import { LEGIONS } from '../../../world/people/names';
import type { Person } from '../../../world/people/person';
import { dice } from '../../../world/random';
import type { Realm } from '../../../world/realm';
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import { Opt } from '../../opt';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, Refusal } from '../../refusal';
import { membership, Post } from './membership';
import { appoint, enlist, tellPost } from './posts';

/** What is kept of a legion. All else of those that the world's people lead follows from the clock. */
interface Kept {
  name: string;
  declar: string;
  /** What roles have given to it. */
  gifts: number;
  /** Who would like to join. */
  requests: number[];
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
}

/** Those of the world's people come first. */
const FIRST_FOUNDED = 101;
/** A legion has given so many times as much as its leader alone: some are eager, others take it easy. */
const ZEAL = { least: 2, more: 6 };
/** Until somebody else leads a legion whose leader stays away, in seconds. */
const IMPEACHMENT = 24 * 3600;

const allKept = ({ disk }: Realm, serverId: number) =>
  disk.open<Record<number, Kept>>(`legions/${serverId}`, () => ({}));
const begun = ({ name, declar }: Pick<Kept, 'name' | 'declar'>): Kept => ({
  ...{ name, declar },
  ...{ gifts: 0, requests: [], accuse: [] },
});

const isMadeUp = (id: number) => id > 0 && id <= LEGIONS.length;

// ---- what there is

export function legionsFor(player: Player): Legion[] {
  const { realm, serverId } = player;
  const kept = allKept(realm, serverId);
  endImpeachments(player, kept);
  const members = realm.people.on(serverId).filter(({ aid }) => aid);
  const ids = [...new Set(members.map(({ aid }) => aid))].sort((one, other) => one - other);
  return ids.map(id => {
    kept[id] ??= begun(LEGIONS[id - 1]);
    const own = members.filter(({ aid }) => aid === id);
    return { id, kept: kept[id], ...progress(id, kept[id], own), members: own };
  });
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

export const leaderOf = ({ members }: Pick<Legion, 'members'>) =>
  members.find(({ allipos }) => allipos === Post.Leader)!;

/** How many more it can take. */
export const roomIn = ({ lv, members }: Legion) => (table('alliancelevelup')[lv].limit ?? 0) - members.length;

// ---- what changes

/** Gives the id of a new legion, which needs a leader at once. */
export function found({ realm, serverId }: Player, name: string): number {
  const kept = allKept(realm, serverId);
  const names = [...LEGIONS, ...Object.values(kept)].map(legion => legion.name);
  if (names.includes(name)) throw new Refusal(ErrorId.NameTaken);
  const id = Math.max(FIRST_FOUNDED - 1, ...Object.keys(kept).map(Number)) + 1;
  kept[id] = begun({ name, declar: '' });
  return id;
}

export function dissolve({ realm, serverId }: Player, id: number): void {
  delete allKept(realm, serverId)[id];
}

/** Somebody belongs to a legion from now on, or to none: who plays is told, and nobody wants to join another. */
export function settle(by: Player, roleId: number, id = 0, allipos = id ? Post.Member : 0): void {
  const { game, realm, serverId } = by;
  const kept = allKept(realm, serverId);
  enlist(by, roleId, { aid: id, aname: kept[id]?.name ?? '', allipos });
  for (const [wanted, legion] of Object.entries(kept)) {
    if (!legion.requests.includes(roleId)) continue;
    legion.requests = legion.requests.filter(each => each !== roleId);
    tellOfficers({ game }, Number(wanted));
  }
  const player = game.playing(roleId);
  if (!player) return;
  tellLegions(player);
  tellPost(player);
}

/** Whoever began an impeachment leads the legion a day later, unless the leader has come back. */
function endImpeachments(player: Player, kept: Record<number, Kept>): void {
  const { roles, clock } = player.realm;
  for (const [id, legion] of Object.entries(kept)) {
    const [until, accuser] = legion.accuse;
    if (!until) continue;
    const members = roles.on(player.serverId).filter(role => membership(role).aid === Number(id));
    const leader = members.find(role => membership(role).allipos === Post.Leader);
    const isBack = !leader || leader.lastlogout > until - IMPEACHMENT;
    if (!isBack && until > clock.seconds()) continue;
    legion.accuse = [];
    const heir = members.find(({ roleId }) => roleId === accuser);
    if (isBack || !heir) continue;
    appoint(player, leader.roleId, Post.Member);
    appoint(player, accuser, Post.Leader);
  }
}

/** The requests to join have changed. */
export function tellOfficers({ game }: Pick<Player, 'game'>, id: number): void {
  const officers = game.playingAll().filter(({ role }) => {
    const { aid, allipos } = membership(role);
    return aid === id && allipos <= Post.Deputy;
  });
  for (const officer of officers) officer.send(proto.Alliance.MsgUpdateCheckListRsp, {});
}

export function impeach({ role, realm }: Player, { kept }: Legion): void {
  kept.accuse = [realm.clock.seconds() + IMPEACHMENT, role.roleId];
}

// ---- what players hear

function entryFor({ role }: Player, { id, lv, contribution, members, kept }: Legion): Alliance.Legion {
  const { name, declar, requests, accuse } = kept;
  const isreq = requests.includes(role.roleId);
  return { id, name, lv, num: members.length, isreq, declar, contribution, accuse: accuse.slice(0, 1) };
}

function tellLegions(player: Player): void {
  const list = legionsFor(player).map(legion => entryFor(player, legion));
  player.send(proto.Alliance.MsgAllianceListRsp, { list });
}
answer(proto.Alliance.MsgAllianceListReq, tellLegions);

const GONE = { name: '', lv: 0, num: 0, isreq: false, declar: '', contribution: 0 };

/** Everybody on the server hears of a legion that has changed, is new, or has gone. */
export function tellLegion(player: Player, id: number, opt = Opt.Replace): void {
  const legion = legionsFor(player).find(each => each.id === id);
  for (const hearer of player.game.playersOn(player.serverId).filter(({ hasRole }) => hasRole)) {
    hearer.send(proto.Alliance.MsgAllianceListUpdate, {
      opt: legion ? opt : Opt.Remove,
      data: legion ? entryFor(hearer, legion) : { ...GONE, id },
    });
  }
}
