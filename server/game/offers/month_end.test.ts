/*
 * Checks two offers of the last days of a month by moving the world's clock: lamps that return
 * part of the gold bought, and the ranking of those who spend gold. Each test sets its own date
 * and starts a role, then acts through commands and client requests.
 */
import { expect, test } from 'vitest';
import { ACTIVITY, CURRENCY } from '../../../content/names';
import { refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const { Activity } = proto;
const stage = useWorld({ testers: ['糜竺'] });

test('one lamp a day gives back a part of what was bought in the month', async () => {
  stage.world.clock.set(Date.parse('2030-07-24T12:00+08:00'));
  const role = await stage.startRole('糜竺');
  await role.command('setpass 90');
  await role.command('recharge 6');
  // On the 24th the lamps are not open yet, so the purchase is refused. The next command moves on
  // to the 25th.
  expect(await role.command('recharge 285')).toEqual(refused(ErrorId.Over));

  await role.command('zerorefresh 1');
  const lamps = async () => (await role.ask(Activity.MsgSevenLampInfoReq)).MsgSevenLampInfoRsp!.awdStatus;
  // One lamp is ready on the first day. It turns from 1 to 2 once bought.
  expect(await lamps()).toEqual([1, 0, 0, 0, 0, 0, 0]);
  // 2 % of 6600 gold
  expect(await role.command('recharge 285')).toMatchObject({
    MsgRewardUpdate: { type: -4, list: expect.arrayContaining([{ id: CURRENCY.gold, count: 132 }]) },
    MsgSevenLampInfoRsp: { awdStatus: [2, 0, 0, 0, 0, 0, 0] },
  });
  // The second lamp has to wait for the next day, even if the player would pay now.
  expect(await role.command('recharge 285')).toEqual(refused(ErrorId.SoldOut));
  await role.command('zerorefresh 1');
  expect(await lamps()).toEqual([2, 1, 0, 0, 0, 0, 0]);
});

test('who spends gold from the 25th on has a place among the spenders', async () => {
  stage.world.clock.set(Date.parse('2030-08-25T06:00+08:00'));
  const role = await stage.startRole('糜竺');
  const actId = ACTIVITY.monthSpenders;
  const spent = async () => (await role.ask(Activity.MsgCostGoldReq, { actId })).MsgCostGoldRsp!.count;
  // Read before anything is bought, to show that the count starts at 0.
  const before = await spent();
  // Fifteen pieces cost 150 gold, which must show up both in the ranking and in the player's own
  // count.
  await role.ask(proto.Mall.MsgBuyMallItemReq, { id: 101_002, count: 15 });
  const { MsgGetRankListRsp } = await role.ask(proto.RankList.MsgGetRankListReq, { type: 108 });
  expect([before, MsgGetRankListRsp!.list![0]]).toMatchObject([0, { name: '糜竺', rankValue: [150] }]);
  expect(await spent()).toBe(150);
});
