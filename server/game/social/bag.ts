/*
 * Lists what a role owns in a single reply, and sells items at a price set by their quality. A
 * sale is checked as a whole before anything is traded, so one wrong entry refuses all of it.
 */
import { salePrice } from '../../../content/rules/refunds';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { multiplied, readRewards, showGains } from '../goods/gains';
import { gear } from '../goods/gear';
import { bag, itemRecord } from '../goods/stacks';
import { totals, trade } from '../goods/trade';
import { heroRecord, team } from '../heroes/team';
import { chosen } from '../lists';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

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
  const uids = list.map(({ id: uid = 0 }) => uid);
  // Counts are matched by position, so the stacks must come in the order of the uids. A missing
  // count means 1.
  const sold = chosen(bag(player.role).stacks, uids).map(({ id }, place) => ({ id, count: list[place].count ?? 1 }));
  if (!sold.length) throw new Refusal(ErrorId.NothingChosen);
  // Without the lower bound, a count of 0 or less would reach the trade.
  if (!sold.every(({ id, count }) => table('item')[id].isuse === SELL && count >= 1)) throw new Refusal();
  const give = totals(
    sold.flatMap(({ id, count }) => multiplied(readRewards(salePrice(table('item')[id].quality)), count)),
  );
  trade(player, { take: sold, give });
  showGains(player, give);
});
