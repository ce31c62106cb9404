/*
 * Sends a role's lineup on request. Other modules can call showTeam to send its members and the
 * heroes it has met.
 */
import { members, team } from '../parts/team';
import type { Player } from '../player';
import { proto } from '../protocol';
import type { Handlers } from '.';

export const Card: Handlers<'Card'> = {
  MsgFightGroupReq(player) {
    player.send(proto.Card.MsgFightGroupRsp, { list: team(player.role).lineup });
  },
};

export function showTeam(player: Player): void {
  // Both lists are sent whole, not as changes since the last call.
  player.send(proto.Card.MsgUpdateCardDataRsp, { list: members(player.role) });
  player.send(proto.Card.MsgUpdateBookletRsp, { list: team(player.role).met });
}
