import { BUTTON } from '../../../content/names';
import { part, removePart } from '../../world/roles';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { greet } from '../arrival';
import { rewardsOf } from '../goods/gains';
import { trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { inherit } from '../legacies';
import { isFunctionOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

gives(null, 'buttonrwd.reward');

/** Functions whose gift was taken. */
const greeted = part<number[]>('openingGifts', () => []);

/** Rows of `buttonrwd` that have become gear since the first were taken: everybody may have that. */
const NOW_GEAR: readonly number[] = [BUTTON.equipment, BUTTON.ornaments, BUTTON.mounts, BUTTON.souls];

inherit((_server, roles) => {
  for (const role of roles) {
    const taken = removePart<number[]>(role, 'openings') ?? [];
    greeted(role).push(...taken.filter(id => !NOW_GEAR.includes(id)));
  }
});

/** Each function brings its gift once, when the role has come far enough for it. */
answer(proto.OpenFunction.MsgGetRewardReq, (player, { id = 0 }) => {
  const taken = greeted(player.role);
  const reward = table('buttonrwd')[id]?.reward;
  if (!reward || taken.includes(id) || !isFunctionOpen(player, id)) throw new Refusal(ErrorId.NoReward);
  trade(player, { give: rewardsOf(reward) });
  taken.push(id);
  player.send(proto.OpenFunction.MsgGetRewardRsp, { reward });
  tellGifts(player);
});

function tellGifts(player: Player): void {
  player.send(proto.OpenFunction.MsgRewardInfoRsp, { list: greeted(player.role) });
}
greet(tellGifts);
