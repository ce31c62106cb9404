import type { Alliance as Messages } from '../../../content/made/messages';
import type { Person } from '../../world/people/person';
import type { Role } from '../../world/roles';
import { setting } from '../../world/tables';
import { answer } from '../answers';
import { Opt } from '../opt';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { linesOf } from './legion_chat';
import { appoint, dissolve, impeach, type Legion, legionOf, ownLegion, settle, tellLegion } from './legions';
import { membership, Post } from './membership';

const { Alliance } = proto;
/** `configvalue`: seconds that a leader stays away before others may want another one. */
const PATIENCE = 10090;

const entryOf = ({ roleId, name, lv, allipos, lastlogout, given, power }: Person): Messages.LegionMember => ({
  ...{ roleId, name, lv, pos: allipos, lastlogout, totalpay: given, contribution: given, power },
});

answer(Alliance.MsgAllianceMemberListReq, (player, { allianceId = 0 }) => {
  const { members } = legionOf(player, allianceId);
  player.send(Alliance.MsgAllianceMemberListRsp, { list: members.map(entryOf) });
});

/** The others hear that somebody has come, has changed or is gone. */
export function tellMember({ game, realm }: Player, id: number, roleId: number, opt = Opt.Replace): void {
  const person = realm.people.byId(roleId)!;
  const members = game.playingAll().filter(({ role }) => membership(role).aid === id);
  for (const member of members) {
    if (member.plays(roleId) && opt === Opt.Add) continue;
    member.send(Alliance.MsgAllianceMemberListUpdate, { opt, data: entryOf(person) });
  }
}

// ---- offices

/** Somebody below the player in the same legion. Deputies stand beside each other. */
function inferior(player: Player, { id, members }: Legion, roleId = 0): Role {
  const role = player.realm.roles.byId(roleId);
  const isThere = members.some(member => member.roleId === roleId);
  if (!role || !isThere || player.plays(roleId)) throw new Refusal(ErrorId.Unavailable);
  if (membership(role).aid !== id || membership(role).allipos === Post.Leader) throw new Refusal(ErrorId.NoOffice);
  return role;
}

answer(Alliance.MsgUpgradeMemberReq, (player, { roleId, pos = 0 }) => {
  const legion = ownLegion(player, Post.Deputy);
  const role = inferior(player, legion, roleId);
  const highest = membership(player.role).allipos + 1;
  if (!Post[pos] || pos < highest) throw new Refusal(ErrorId.NoOffice);
  appoint(player, role, pos);
  tellMember(player, legion.id, role.roleId);
});

/** Leader and successor exchange their offices. */
answer(Alliance.MsgDemiseReq, (player, { roleId }) => {
  const legion = ownLegion(player, Post.Leader);
  const heir = inferior(player, legion, roleId);
  appoint(player, player.role, membership(heir).allipos);
  appoint(player, heir, Post.Leader);
  legion.kept.accuse = [];
  for (const role of [player.role, heir]) tellMember(player, legion.id, role.roleId);
});

answer(Alliance.MsgKickMemberReq, (player, { roleId }) => {
  const legion = ownLegion(player, Post.Deputy);
  leave(player, legion, inferior(player, legion, roleId));
});

function leave(player: Player, { id }: Legion, role: Role): void {
  tellMember(player, id, role.roleId, Opt.Remove);
  settle(player, role);
  tellLegion(player, id);
}

/** The last one to go takes the legion along. A leader of others first needs a successor. */
answer(Alliance.MsgQuitReq, player => {
  const legion = ownLegion(player);
  const isLeader = membership(player.role).allipos === Post.Leader;
  if (isLeader && legion.members.length > 1) throw new Refusal(ErrorId.NoOffice);
  if (isLeader) {
    dissolve(player, legion.id);
    linesOf(player.realm, player.serverId, legion.id).length = 0;
  }
  leave(player, legion, player.role);
  player.send(Alliance.MsgQuitRsp, {});
});

answer(Alliance.MsgAlliAccuseReq, player => {
  const legion = ownLegion(player);
  const leader = legion.members.find(({ allipos }) => allipos === Post.Leader)!;
  const away = leader.lastlogout && player.realm.clock.seconds() - leader.lastlogout;
  const isPatient = away < Number(setting(PATIENCE)[0]);
  if (isPatient || legion.kept.accuse.length) throw new Refusal(ErrorId.Unavailable);
  impeach(player, legion);
  tellLegion(player, legion.id);
  player.send(Alliance.MsgAlliAccuseRsp, {});
});
