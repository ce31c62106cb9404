/*
 * Sends the activities that the calendar gives for the player's realm and role, both on request
 * and in the morning round.
 */
import { activities } from '../../world/calendar';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import type { Player } from '../player';
import { proto } from '../protocol';

answer(proto.Activity.MsgActListReq, tellActivities);
eachMorning(tellActivities);

export function tellActivities(player: Player): void {
  player.send(proto.Activity.MsgActListRsp, { list: activities(player.realm, player.role) });
}
