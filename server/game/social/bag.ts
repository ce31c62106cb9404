import { salePrice } from '../../../content/rules/refunds';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { multiplied, readRewards, showGains } from '../goods/gains';
import { gear } from '../goods/gear';
import { bag, itemRecord } from '../goods/stacks';
import { trade } from '../goods/trade';
import { heroRecord, team } from '../heroes/team';
import { proto } from '../protocol';
import { Refusal } from '../refusal';

/** `isuse` of an item. */
const SELL = 2;

answer(proto.Bag.MsgBagDataReq, player => {
  const { role } = player;
  player.send(proto.Bag.MsgBagDataRsp, {
    cardBag: team(role).heroes.map(heroRecord),
    mapBag: bag(role).stacks.map(itemRecord),
    ...gear(role),
  });
});

answer(proto.Bag.MsgSellReq, (player, { list = [] }) => {
  for (const { id: uid, count = 1 } of list) {
    const { id = 0 } = bag(player.role).stacks.find(stack => stack.uid === uid) ?? {};
    const { isuse, quality } = table('item')[id] ?? {};
    if (isuse !== SELL || count < 1) throw new Refusal();
    const give = multiplied(readRewards(salePrice(quality)), count);
    trade(player, { take: [{ id, count }], give });
    showGains(player, give);
  }
});
