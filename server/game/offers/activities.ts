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

// race of levels
season({ actId: 10154, every: 'week', to: 6, claimDays: 1 });
// spirits, abacus, weekend wheel
season({ actId: 10157, every: 'week' });
season({ actId: 10170, every: 'month', to: 9 });
season({ actId: 10164, every: 'week', from: 5 });
