import type { Alliance as Messages } from '../../../../content/made/messages';
import { SETTING } from '../../../../content/names';
import type { Person } from '../../../world/people/person';
import { numbersIn } from '../../../world/tables';
import { answer } from '../../answers';
import { post } from '../../goods/mail';
import { Opt } from '../../opt';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, Refusal } from '../../refusal';
import { tellLines } from './chat';
import { acquit, dissolve, impeach, type Legion, leaderOf, legionOf, ownLegion, settle, tellLegion } from './legions';
import { membership, Post } from './membership';
import { appoint } from './posts';

const { Alliance } = proto;

const entryOf = ({ roleId, name, lv, allipos, lastlogout, given, power }: Person): Messages.LegionMember => ({
  roleId,
  name,
  lv,
  pos: allipos,
  lastlogout,
  totalpay: given,
  contribution: given,
  power,
});

answer(Alliance.MsgAllianceMemberListReq, (player, { allianceId = 0 }) => {
  const { members } = legionOf(player, allianceId);
  player.send(Alliance.MsgAllianceMemberListRsp, { list: members.map(entryOf) });
});

/** The others hear that somebody has come, has changed or is gone. */
export function tellMember({ game, realm }: Player, id: number, roleId: number, opt = Opt.Replace): void {
  const person = realm.people.byId(roleId);
  if (!person) return;
  const members = game.playingAll().filter(({ role }) => membership(role).aid === id);
  for (const member of members) {
    if (member.plays(roleId) && opt === Opt.Add) continue;
    member.send(Alliance.MsgAllianceMemberListUpdate, { opt, data: entryOf(person) });
  }
}

// ---- offices

/** Somebody below the player in the same legion. Deputies stand beside each other. */
function inferior(player: Player, { members }: Legion, roleId = 0): Person {
  const member = members.find(each => each.roleId === roleId);
  if (!member || player.plays(roleId)) throw new Refusal(ErrorId.Missing);
  if (member.allipos === Post.Leader) throw new Refusal(ErrorId.NoOffice);
  return member;
}

answer(Alliance.MsgUpgradeMemberReq, (player, { roleId: chosen, pos = 0 }) => {
  const legion = ownLegion(player, Post.Deputy);
  const { roleId } = inferior(player, legion, chosen);
  const highest = membership(player.role).allipos + 1;
  if (!Post[pos] || pos < highest) throw new Refusal(ErrorId.NoOffice);
  appoint(player, roleId, pos);
  tellMember(player, legion.id, roleId);
});

/** Leader and successor exchange their offices. */
answer(Alliance.MsgDemiseReq, (player, { roleId }) => {
  const legion = ownLegion(player, Post.Leader);
  const heir = inferior(player, legion, roleId);
  appoint(player, player.role.roleId, heir.allipos);
  appoint(player, heir.roleId, Post.Leader);
  acquit(player, legion);
  for (const { roleId } of [player.role, heir]) tellMember(player, legion.id, roleId);
});

answer(Alliance.MsgKickMemberReq, (player, { roleId }) => {
  const legion = ownLegion(player, Post.Deputy);
  const member = inferior(player, legion, roleId);
  const role = player.realm.roles.byId(member.roleId);
  // what players give is counted at once
  if (!role) legion.kept.gifts += member.given;
  else post(player.game, role, { titleStr: '军团除名', str: [`主公已不在军团「${member.aname}」之列，可另投他处。`] });
  leave(player, legion, member.roleId);
});

function leave(player: Player, { id }: Legion, roleId: number): void {
  tellMember(player, id, roleId, Opt.Remove);
  settle(player, roleId);
  tellLegion(player, id);
  const gone = player.game.playing(roleId);
  if (gone) tellLines(gone);
}

/** The last one to go takes the legion along. A leader of others first needs a successor. */
answer(Alliance.MsgQuitReq, player => {
  const legion = ownLegion(player);
  const isLeader = membership(player.role).allipos === Post.Leader;
  if (isLeader && legion.members.length > 1) throw new Refusal(ErrorId.NoOffice);
  if (isLeader) dissolve(player, legion.id);
  leave(player, legion, player.role.roleId);
  player.send(Alliance.MsgQuitRsp, {});
});

answer(Alliance.MsgAlliAccuseReq, player => {
  const legion = ownLegion(player);
  const { lastlogout } = leaderOf(legion);
  const away = lastlogout && player.realm.clock.seconds() - lastlogout;
  const isPatient = away < numbersIn(SETTING.leaderPatience)[0];
  if (isPatient || legion.kept.accuse.length) throw new Refusal(ErrorId.InOffice);
  impeach(player, legion);
  tellLegion(player, legion.id);
  player.send(Alliance.MsgAlliAccuseRsp, {});
});
