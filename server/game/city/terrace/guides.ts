/*
 * Lets somebody guide another's painting for a while and pays him when he leaves. `beginGuidance`
 * writes the guest into the stored guidance and sets the appointment `ends`; `endGuidance`, run by
 * it or called sooner, turns him into an entry of `robList` and rewards him if he is a player's
 * role. A second appointment, `comes`, brings in one of the world's people. Both are kept under
 * the painter's role id.
 */
import type { Common, TongQueTan } from '../../../../content/made/messages';
import { partOf, shareOfGuide } from '../../../../content/rules/guidance';
import { MINUTE } from '../../../../content/rules/time';
import type { Person } from '../../../world/people/person';
import { oneOf } from '../../../world/random';
import { partOfDay, type Role } from '../../../world/roles';
import { table } from '../../../world/tables';
import { appointment } from '../../appointments';
import type { Server } from '../../diary';
import { readRewards } from '../../goods/gains';
import { post } from '../../goods/mail';
import { proto } from '../../protocol';
import { guidanceOf, lastGuidance } from './guidance';
import { isAtWork, ownPainting, terrace } from './paintings';

/** So long the world's people stay: with one painting of a role a day. */
const VISIT = 10 * MINUTE;
const VISITORS = 20;
const LOGGED = 30;

export const rewardOf = (id: number): Common.Reward[] => readRewards(table('tongque')[id].reward ?? []);
export const shareOf = ({ time }: TongQueTan.Guide): number => shareOfGuide(time, Object.values(table('tongrate')));

export function log(role: Role, entry: TongQueTan.PaintingLog): void {
  const entries = terrace(role).log;
  entries.push(entry);
  // One entry comes in at a time, so dropping the oldest one is enough to stay at 30.
  if (entries.length > LOGGED) entries.shift();
}

/** Whether somebody may come to guide a painting. */
export function isFree(server: Server, painter: Person): boolean {
  const { robList, guide } = guidanceOf(server, painter);
  // The limit counts the guests who have left; a painting without a row or limit gets 0 and is
  // never free.
  const { limit = 0 } = table('tongque')[painter.painting.id] ?? {};
  return isAtWork(painter, server) && !guide && robList.length < limit;
}

function tellPainter(server: Server, painterId: number): void {
  const list = ownPainting(server, painterId);
  // Nothing is sent when the painter is not playing.
  server.game.playing(painterId)?.send(proto.TongQueTan.MsgUpdateTongRsp, { list });
}

/**
 * The guest goes first, so that the list sent afterwards shows him among those who have left.
 */
const ends = appointment('guidance', (server, painterId) => {
  endGuidance(server, painterId);
  tellPainter(server, painterId);
});

/** Somebody comes to guide a painting, and stays until it is done at most. Gives the second in which he leaves. */
export function beginGuidance(server: Server, painter: Person, guide: Pick<Person, 'roleId' | 'name'>, stay: number) {
  const { roleId, name } = guide;
  const begun = server.realm.clock.seconds();
  // A guest who would stay 600 seconds at a painting with 200 left leaves after 200.
  const expired = Math.min(begun + stay, painter.painting.expired);
  // Starts from `guidanceOf`, which gives a fresh record when the stored one belongs to an earlier
  // painting, and then writes it over the stored one. Otherwise old guests would count against the
  // new painting's limit.
  const present = { ...guidanceOf(server, painter), guide: { roleId, name, begun, expired } };
  Object.assign(lastGuidance(server, painter.roleId), present);
  ends.set(server, painter.roleId, expired);
  tellPainter(server, painter.roleId);
  return expired;
}

/** Whoever guides a painting leaves, with a share of its reward that grows with his stay. False when nobody is there. */
export function endGuidance(server: Server, painterId: number): boolean {
  const { realm } = server;
  const guidance = lastGuidance(server, painterId);
  const { id, guide } = guidance;
  if (!guide) return false;
  // Cut off at `expired`, so an appointment that runs late does not lengthen the stay; a guest
  // sent away after 300 of 600 seconds gets 300.
  const record = { time: Math.min(realm.clock.seconds(), guide.expired) - guide.begun, name: guide.name };
  guidance.robList.push(record);
  // Cleared before the payment, so that a second call finds nobody and returns false.
  guidance.guide = null;
  ends.cancel(server, painterId);
  const role = realm.roles.byId(guide.roleId);
  // The world's people have no role here and get nothing.
  if (role) payGuide(server, role, id, realm.people.byId(painterId)?.name ?? '', shareOf(record));
  return true;
}

function payGuide({ game, realm }: Server, role: Role, id: number, tongName: string, rate: number): void {
  const attach = partOf(rewardOf(id), rate);
  // A share too small to yield anything leaves neither a log entry nor a letter.
  if (!attach.length) return;
  log(role, { type: 1, id, time: realm.clock.seconds(), rate, tongName, otherName: '' });
  const str = [`主公指点${tongName}所作《${table('tongque')[id].name}》，对方奉上润笔，聊表谢意。`];
  post(game, role, { titleStr: '铜雀台润笔', str, attach });
}

// ---- the world's people

const visitedToday = partOfDay('terraceVisits', () => ({ count: 0 }));

const comes = appointment('terraceVisit', (server, roleId) => {
  const { realm } = server;
  const painter = realm.people.byId(roleId);
  const role = realm.roles.byId(roleId);
  if (!role || !painter) return;
  const { guide } = guidanceOf(server, painter);
  // Somebody is there already: the visitor tries again a minute after that guest leaves, and
  // `isFree` below ends this attempt.
  if (guide) comes.set(server, roleId, guide.expired + MINUTE);
  if (!isFree(server, painter)) return;
  const others = realm.people.similar(painter).filter(({ isPlayed }) => !isPlayed);
  // Counted when the visit takes place, not when it is planned, so an appointment that comes to
  // nothing does not use up the day's visit.
  visitedToday({ role, realm }).count++;
  beginGuidance(server, painter, oneOf(others.slice(0, VISITORS), realm.random), VISIT);
});

/** One of the world's people may look in while a painting is made. */
export function expectVisitor(server: Server, role: Role): void {
  const { realm } = server;
  const { id, begun, expired } = terrace(role).painting;
  // No visit is planned for a painting without a limit, or once the day's visitor has been.
  if (!table('tongque')[id].limit || visitedToday({ role, realm }).count) return;
  // Taking `VISIT` off the span lets the whole visit fit in: with 7200 seconds of work and a visit
  // of 600, he comes 0 to 6599 seconds after the beginning.
  comes.set(server, role.roleId, begun + Math.floor(realm.random() * (expired - begun - VISIT)));
}

export const expectNobody = (server: Server, roleId: number): void => comes.cancel(server, roleId);
