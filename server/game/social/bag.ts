import { answer } from '../answers';
import { gear } from '../goods/gear';
import { bag, itemRecord } from '../goods/stacks';
import { heroRecord, team } from '../heroes/team';
import { proto } from '../protocol';

answer(proto.Bag.MsgBagDataReq, player => {
  const { role } = player;
  player.send(proto.Bag.MsgBagDataRsp, {
    cardBag: team(role).heroes.map(heroRecord),
    mapBag: bag(role).stacks.map(itemRecord),
    ...gear(role),
  });
});
