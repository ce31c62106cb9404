/*
 * Passes private lines between friends and stores a copy with each side. Sending checks the
 * friendship, stores the line and tells whoever is playing; at arrival the whole history is sent.
 */
import type { Chat } from '../../../content/made/messages';
import { part, type Role } from '../../world/roles';
import { answer } from '../answers';
import { greet } from '../arrival';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { keepPace, speech } from './chat';
import { closeness, FRIEND } from './friends';

/** Of what a role and one of its friends have written to each other. */
const KEPT = 50;

export const lines = part<Chat.PrivateLine[]>('privateLines', () => []);

answer(proto.Chat.MsgSendPMReq, (player, { roleId: toId = 0, msg }) => {
  const { role, realm, game } = player;
  const { roleId, name } = role;
  if (closeness(player, toId) !== FRIEND) throw new Refusal(ErrorId.NoFriend);
  const line = { roleId, name, msg: speech(msg), toId };
  keepPace(player);
  const hearer = game.playing(toId);
  const other = realm.roles.byId(toId);
  keep(role, { ...line, read: true });
  // A copy of its own, so that each side has its own read mark.
  if (other) keep(other, { ...line, read: !!hearer });
  for (const side of [player, hearer]) side?.send(proto.Chat.MsgPMUpdate, { roleId, name, msg: line.msg });
});

export function keep(role: Role, line: Chat.PrivateLine): void {
  const kept = lines(role);
  kept.push(line);
  const partnerOf = ({ roleId, toId }: Chat.PrivateLine) => (roleId === role.roleId ? toId : roleId);
  const same = kept.filter(each => partnerOf(each) === partnerOf(line));
  // The list mixes all partners, so the oldest line of this partner goes: the 51st pushes out the
  // first, and other talks stay whole.
  if (same.length > KEPT) kept.splice(kept.indexOf(same[0]), 1);
}

/** What came while the role was away is new to it once. */
function tellHistory(player: Player): void {
  const list = lines(player.role);
  player.send(proto.Chat.MsgPMLogin, { list });
  // Marked after sending, so this greeting still shows the lines as new.
  for (const line of list) if (!line.read) line.read = true;
}
greet(tellHistory);
