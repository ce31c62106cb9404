import { ACTIVITY } from '../../../content/names';
import { activities, season } from '../../world/calendar';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import type { Player } from '../player';
import { proto } from '../protocol';

answer(proto.Activity.MsgActListReq, tellActivities);
eachMorning(tellActivities);

export function tellActivities(player: Player): void {
  player.send(proto.Activity.MsgActListRsp, { list: activities(player.realm, player.role) });
}

// caskets and what is sold in haste can be bought again each day
season({ actId: ACTIVITY.bargains, every: 'day' });
