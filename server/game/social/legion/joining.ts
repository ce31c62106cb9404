/*
 * Brings people into legions: by founding one, by joining at once, or by a request that an officer
 * decides. All ways in end in `settle`, which writes the membership and drops the person's
 * requests elsewhere; the messages that follow read the state it leaves. Founding and joining are
 * open only while the legion button is. Deciding needs the office of a deputy or higher, and goes
 * through `admit`, as does joining a legion whose leader is not a role.
 */
import { BUTTON, SETTING } from '../../../../content/names';
import { numbersIn, setting } from '../../../world/tables';
import { answer } from '../../answers';
import { payFor } from '../../goods/trade';
import { whileOpen } from '../../openings';
import { Opt } from '../../opt';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, Refusal } from '../../refusal';
import { isProper } from '../../start/role_name';
import { tellLines } from './chat';
import {
  found,
  type Legion,
  leaderOf,
  legionOf,
  legionsFor,
  ownLegion,
  request,
  roomIn,
  settle,
  tellLegion,
  tellOfficers,
} from './legions';
import { tellMember } from './members';
import { membership, Post } from './membership';

const { Alliance } = proto;

function checkFree({ role }: Player): void {
  if (membership(role).aid) throw new Refusal(ErrorId.InLegion);
}

answer(
  Alliance.MsgNewAllianceReq,
  whileOpen(BUTTON.legion, (player, { name = '' }) => {
    checkFree(player);
    if (!isProper(name)) throw new Refusal(ErrorId.NameRefused);
    const id = found(player, name);
    payFor(player, [{ type: 'currency', value: setting(SETTING.legionPrice).join(':') }]);
    // Needs the record that `found` has written, as the legion's name is copied from there. It
    // also has to precede `tellLegion`: a legion without members is not listed and would be
    // announced as removed.
    settle(player, player.role.roleId, id, Post.Leader);
    tellLegion(player, id, Opt.Add);
    player.send(Alliance.MsgNewAllianceRsp, {});
  }),
);

/** The world's people are glad of everybody; a player decides. */
answer(
  Alliance.MsgJoinAllianceReq,
  whileOpen(BUTTON.legion, (player, { allianceId = 0 }) => {
    checkFree(player);
    const legion = legionOf(player, allianceId);
    if (roomIn(legion) < 1) throw new Refusal(ErrorId.LegionFull);
    // A leader found among the roles is a player, so the request has to wait for a decision.
    if (player.realm.roles.byId(leaderOf(legion).roleId)) ask(player, legion);
    else admit(player, legion, player.role.roleId);
  }),
);

function ask(player: Player, legion: Legion): void {
  const { roleId } = player.role;
  const asked = legionsFor(player).filter(({ requests }) => requests.includes(roleId));
  const isKnown = asked.some(({ id }) => id === legion.id);
  // Refuses a second request to the same legion, and one more than the setting allows across all
  // legions of the server.
  if (isKnown || asked.length >= numbersIn(SETTING.mostRequests)[0]) throw new Refusal(ErrorId.Requested);
  request(player, legion, roleId);
  tellLegion(player, legion.id);
  tellOfficers(player, legion.id);
}

function admit(player: Player, { id }: Legion, roleId: number): void {
  // Somebody unknown gives `undefined`, which differs from 0 and is refused too.
  if (player.realm.people.byId(roleId)?.aid !== 0) throw new Refusal(ErrorId.InLegion);
  settle(player, roleId, id);
  tellLegion(player, id);
  tellMember(player, id, roleId, Opt.Add);
  const newcomer = player.game.playing(roleId);
  // Who is let in while away, or is one of the world's people, has no connection to send to.
  if (!newcomer) return;
  tellLines(newcomer);
  newcomer.send(Alliance.MsgJoinAllianceRsp, { result: true });
}

// ---- requests

answer(Alliance.MsgRequestListReq, player => {
  const { requests } = ownLegion(player, Post.Deputy);
  // Requests from people who can no longer be found are left out of the list.
  const people = requests.flatMap(roleId => player.realm.people.byId(roleId) ?? []);
  player.send(Alliance.MsgRequestListRsp, {
    list: people.map(({ roleId, name, lv: totallv }) => ({ roleId, name, totallv })),
  });
});

/** Accepts or refuses some of those who have asked: all of them, or none when there is no room. */
function decide(player: Player, roleIds: readonly number[], accepts = false): void {
  const legion = ownLegion(player, Post.Deputy);
  const { id, kept, requests } = legion;
  // An empty list passes this check, so deciding on nobody is answered like any other decision.
  if (!roleIds.every(roleId => requests.includes(roleId))) throw new Refusal(ErrorId.Missing);
  // With room for 2 and 3 to accept, nobody gets in.
  if (accepts && roomIn(legion) < roleIds.length) throw new Refusal(ErrorId.LegionFull);
  kept.asked = kept.asked.filter(({ roleId }) => !roleIds.includes(roleId));
  // `admit` announces the legion for each newcomer; a refusal has to do so itself, since the
  // entries also say who has a request open.
  if (accepts) for (const roleId of roleIds) admit(player, legion, roleId);
  else tellLegion(player, id);
  tellOfficers(player, legion.id);
  player.send(Alliance.MsgReqListOptRsp, {});
}

answer(Alliance.MsgReqListOptReq, (player, { roleId = 0, opt }) => decide(player, [roleId], opt));
answer(Alliance.MsgReqListOneClickReq, (player, { opt }) => {
  decide(player, ownLegion(player, Post.Deputy).requests, opt);
});
