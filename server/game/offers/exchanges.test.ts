/*
 * Plays two exchanges through client requests against a test world. The first test spends coupons
 * on offers with weekly limits; the second spends overlord tokens during an activity and follows a
 * paid pack from payment to claim or letter. Both move the world's clock to reach the next week or
 * the end of the activity, so their steps depend on their order.
 */
import { expect, test } from 'vitest';
import { ACTIVITY, ITEM } from '../../../content/names';
import { DAY, SECOND } from '../../../content/rules/time';
import { refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const { Activity } = proto;
const stage = useWorld({ testers: ['张绣', '贾诩'] });
const PACK = 1621;

test('coupons bring so much of each offer a week, several at once', async () => {
  const role = await stage.startRole('贾诩');
  const exchange = (key: number, count: number) => role.ask(Activity.MsgCollectItemRwdReq, { key, count });
  // Still closed for a new role; the `setpass` below opens it.
  expect(await exchange(1, 1)).toEqual(refused(ErrorId.Closed));
  for (const line of ['setpass 60', `additem ${ITEM.coupon} 24`]) await role.command(line);

  const { UpdateCollectItem, MsgRewardUpdate } = await exchange(1, 2);
  expect(UpdateCollectItem!.awdStatus![0]).toEqual({ key: 1, cond: 5, limit: 3, count: 2 });
  expect(MsgRewardUpdate!.list).toEqual([{ id: ITEM.rankPill, count: 50 }]);
  // Two of the three are gone, so two more would make 4. Offer 6 does not exist, as the list at
  // the end has five entries, and is refused like one that is sold out.
  const refusals = [
    [1, 2, ErrorId.SoldOut],
    [2, -1, ErrorId.NothingChosen],
    [2, 3, ErrorId.TooPoor],
    [6, 1, ErrorId.SoldOut],
  ];
  for (const [key, count, why] of refusals) expect(await exchange(key, count)).toEqual(refused(why));

  const { clock } = stage.world;
  // Seven days later a new week has begun, so the 2 bought of the first offer count as 0 again.
  clock.set(clock.now() + 7 * DAY * SECOND);
  const { MsgCollectItemInfoRsp } = await role.ask(Activity.MsgCollectItemInfoReq);
  expect(MsgCollectItemInfoRsp!.awdStatus!.map(({ count }) => count)).toEqual([0, 0, 0, 0, 0]);
});

test('overlords exchange their tokens; a pack that was paid for is claimed once, or comes by mail', async () => {
  const role = await stage.startRole('张绣');
  const exchange = () => role.ask(Activity.MsgExchangeReq);
  const claim = () => role.ask(Activity.MsgBuyExchangeReq);
  for (const line of ['setpass 80', `additem ${ITEM.overlordToken} 99`]) await role.command(line);
  expect(await exchange()).toEqual(refused(ErrorId.Over));
  await role.command(`activity ${ACTIVITY.overlordExchange} 2`);

  // The third exchange reaches the limit, which turns the status from 0 to 2; a fourth is refused.
  for (const status of [0, 0, 2]) expect((await exchange()).MsgExchangeUpdate!.excStatus![0].status).toBe(status);
  expect(await exchange()).toEqual(refused(ErrorId.SoldOut));

  expect(await claim()).toEqual(refused(ErrorId.NoReward));
  const { MsgExchangeUpdate } = await role.command(`recharge ${PACK}`);
  // Status 1 means paid for and waiting; claiming sets it back to 0, while `count` keeps the
  // purchase.
  expect(MsgExchangeUpdate!.buyStatus).toEqual([{ status: 1, count: 1 }]);
  expect((await claim()).MsgExchangeUpdate!.buyStatus).toEqual([{ status: 0, count: 1 }]);
  expect(await claim()).toEqual(refused(ErrorId.NoReward));

  // This second pack is left unclaimed on purpose, so that its contents have to arrive by letter.
  await role.command(`recharge ${PACK}`);
  const { clock } = stage.world;
  clock.set(clock.now() + 3 * DAY * SECOND);
  const [letter] = await role.letters('霸主兑换');
  expect(letter.attach).toEqual([
    { id: ITEM.liuBeiToken, count: 12 },
    { id: ITEM.caoCaoToken, count: 12 },
  ]);
});
