import { part } from '../../world/roles';
import { table } from '../../world/tables';
import { isFunctionOpen } from '../openings';
import { give, rewardsOf } from '../parts/gains';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import type { Handlers } from '.';

/** Functions whose gift was taken. */
const greeted = part<number[]>('openings', () => []);

export const OpenFunction: Handlers<'OpenFunction'> = {
  /** Each function brings its gift once, when the role has come far enough for it. */
  MsgGetRewardReq(player, { id = 0 }) {
    const taken = greeted(player.role);
    const reward = table('buttonrwd')[id]?.reward;
    if (!reward || taken.includes(id) || !isFunctionOpen(player, id)) throw new Refusal(ErrorId.NoReward);
    give(player, rewardsOf(reward));
    taken.push(id);
    player.send(proto.OpenFunction.MsgGetRewardRsp, { reward });
    tellGifts(player);
  },
};

export function tellGifts(player: Player): void {
  player.send(proto.OpenFunction.MsgRewardInfoRsp, { list: greeted(player.role) });
}
