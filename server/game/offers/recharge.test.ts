/*
 * Follows the rewards for paying from the purchase to the claim, and to the letter if the claim is
 * not made. Rows of `recharge` are bought by tester command, days are skipped, and the states are
 * read back through the client's requests. In most lists 0 means not earned, 1 ready and 2
 * claimed, and positions in requests count from 1. The starting day matters, because some of these
 * offers run on certain days of the week.
 */
import { beforeEach, expect, test } from 'vitest';
import { ACTIVITY, CURRENCY, HERO } from '../../../content/names';
import { type Role, refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const { Activity } = proto;
const stage = useWorld({ testers: ['糜竺', '甄氏', '卫兹', '陈珪', '许汜'] });
/**
 * Rows of `recharge`, not prices: row 1 costs 6 yuan and row 2 costs 30.
 */
const [SIX, THIRTY, MONTH_CARD, FOREVER_CARD, GIFT] = [1, 2, 130, 131, 1831];
const NO_REWARD = refused(ErrorId.NoReward);

/** A Tuesday in the middle of a month. */
beforeEach(() => stage.world.clock.set(Date.parse('2030-01-15T12:00+08:00')));

const buy = (role: Role, id: number) => role.command(`recharge ${id}`);
const nextDay = (role: Role) => role.command('zerorefresh 1');

test('each sum brings a reward on its own day and on the two after it', async () => {
  const role = await stage.startRole('糜竺');
  const states = async () => (await role.ask(Activity.MsgNewRechargeInfoReq)).MsgNewRechargeInfoRsp!;
  expect(await states()).toEqual({ recharge: 0, status: [0, 0, 0, 0, 0, 0, 0, 0, 0] });
  expect((await buy(role, SIX)).MsgNewRechargeInfoRsp).toEqual({ recharge: 6, status: [1, 0, 0, 0, 0, 0, 0, 0, 0] });
  await nextDay(role);
  await buy(role, THIRTY);
  // The nine places are three for each sum, one a day. Six yuan were reached yesterday, so its
  // first two days are ready; with 36 in total the second sum starts today with its first place.
  expect(await states()).toEqual({ recharge: 36, status: [1, 1, 0, 1, 0, 0, 0, 0, 0] });

  const { MsgGetNewRechargeRwdRsp, MsgRewardUpdate } = await role.ask(Activity.MsgGetNewRechargeRwdReq, { pos: 1 });
  expect([MsgGetNewRechargeRwdRsp, MsgRewardUpdate!.list![0]]).toEqual([
    { result: true, pos: 1 },
    { id: HERO.maChao, count: 1 },
  ]);
  // 0 and 10 lie outside the nine places, 1 has just been claimed, and 3 belongs to a day that has
  // not come yet.
  for (const pos of [0, 1, 3, 10]) expect(await role.ask(Activity.MsgGetNewRechargeRwdReq, { pos })).toEqual(NO_REWARD);
});

test('what is paid in a day earns the rewards of that day, and counts for the season', async () => {
  const role = await stage.startRole('甄氏');
  await buy(role, THIRTY);
  const [first, total] = [Activity.MsgGetDailyRechargeInfoReq, Activity.MsgGetSumRechargeInfoReq];
  const day = { recharge: 30, reset: 0 };
  // The steps of the day are 6, 30 and 98 yuan, so 30 reaches two of them.
  expect(await role.ask(first)).toEqual({
    MsgDailyRechargeInfoUpdate: { actId: ACTIVITY.firstOfDay, ...day, awdStatus: [1, 1, 0] },
  });
  const { MsgDailyRechargeUpdate } = await role.ask(Activity.MsgGetDailyRechargeAwdReq, { pos: 2 });
  // The answer to a claim holds just the place that changed; the full list has to be asked for, as
  // is done next.
  expect(MsgDailyRechargeUpdate).toEqual({ actId: ACTIVITY.firstOfDay, ...day, awdStatus: [{ pos: 2, status: 2 }] });
  expect((await role.ask(first)).MsgDailyRechargeInfoUpdate!.awdStatus).toEqual([1, 2, 0]);
  // It is a Tuesday, and the season of the daily total is not on, so the refusal is `Over` and not
  // a missing reward.
  expect(await role.ask(Activity.MsgGetSumRechargeAwdReq, { pos: 1 })).toEqual(refused(ErrorId.Over));

  const { MsgLinkRechargeInfoRsp } = await role.ask(Activity.MsgLinkRechargeInfoReq);
  expect(MsgLinkRechargeInfoRsp).toMatchObject({ count: 1, recharge: 30 });
  // Both rows ask for 6 yuan, but the second also wants a second day of payment, which a larger
  // sum on one day cannot replace.
  expect(MsgLinkRechargeInfoRsp!.awdStatus!.slice(0, 2)).toEqual([
    { key: 1, status: 1, dayCond: 1, rechCond: 6 },
    { key: 2, status: 0, dayCond: 2, rechCond: 6 },
  ]);
  expect(await role.ask(Activity.MsgLinkRechargeAwdReq, { index: 2 })).toEqual(NO_REWARD);

  // from Friday on sums have their turn
  await role.command('zerorefresh 3');
  // What counts here is paid on the day itself, so the 30 yuan from Tuesday are gone and the six
  // sums start at 0.
  expect((await role.ask(total)).MsgDailyRechargeInfoUpdate).toMatchObject({
    recharge: 0,
    awdStatus: [0, 0, 0, 0, 0, 0],
  });
  await buy(role, SIX);
  expect(await role.ask(Activity.MsgGetSumRechargeAwdReq, { pos: 1 })).toHaveProperty('MsgDailyRechargeUpdate');
});

test('what was paid for and not claimed in time comes by mail', async () => {
  const role = await stage.startRole('许汜');
  /** All but the two that every role begins with, and what comes without a purchase. */
  const late = async () =>
    (await role.letters())
      .slice(2)
      .filter(({ titleStr }) => titleStr !== '七日签到')
      .map(({ titleStr, attach }) => [titleStr, attach!.length])
      .sort();
  // The first step is claimed right after it is reached, and the next purchase earns the second,
  // which is left lying.
  await buy(role, SIX);
  await role.ask(Activity.MsgGetDailyRechargeAwdReq, { pos: 1 });
  await buy(role, THIRTY);
  await buy(role, GIFT);
  // Nothing is late while the day still runs and the rewards can be claimed by hand.
  expect(await late()).toEqual([]);
  // The second round finds the same three letters, which shows that a later morning does not send
  // them again.
  for (let week = 0; week < 2; week++) {
    await role.command('zerorefresh 7');
    expect(await late()).toEqual([
      ['每日礼包', 3],
      ['每日首充', 3],
      ['连续充值', 3],
    ]);
  }
});

test('cards pay once a day: the month card for thirty days, then it can be renewed', async () => {
  const role = await stage.startRole('卫兹');
  const states = async () => {
    const { monBuy, monStatus, superStatus } = (await role.ask(Activity.MsgMonthCardInfoReq)).MsgMonthCardInfoRsp!;
    return [monBuy, monStatus, superStatus];
  };
  expect(await states()).toEqual([0, 0, 0]);
  await buy(role, MONTH_CARD);
  await buy(role, FOREVER_CARD);
  expect(await buy(role, FOREVER_CARD)).toEqual(refused(ErrorId.SoldOut));
  // A refused claim has no reward message, so it comes out as undefined.
  const gains = async (type: number) => (await role.ask(Activity.MsgMonthCardRwdReq, { type })).MsgRewardUpdate?.list;
  expect([await gains(1), await gains(2), await gains(1)]).toEqual([
    // what was paid has made him 县令, who gets more from the month card
    [{ id: CURRENCY.gold, count: 105 }],
    [{ id: CURRENCY.gold, count: 60 }],
    undefined,
  ]);
  expect(await states()).toEqual([1, 2, 2]);
  // The day of purchase counts as the first, so this is the thirtieth and last day of the month
  // card, and its gold can still be claimed.
  await role.command('zerorefresh 29');
  expect(await states()).toEqual([1, 1, 1]);
  await nextDay(role);
  // The month card has run out and pays nothing, while the other card goes on. The third number is
  // still 1 because that card was not claimed.
  expect([await states(), await gains(1)]).toEqual([[1, 2, 1], undefined]);
  await buy(role, MONTH_CARD);
  expect(await states()).toEqual([1, 1, 1]);
  const missed = await role.letters('月卡');
  // Days 2 to 29 were skipped: 28 times 105 gold makes 2940, in one letter. The thirtieth day was
  // seen but not claimed, and its 105 follow in a second one.
  expect(missed.map(({ attach }) => attach)).toEqual([
    [{ id: CURRENCY.gold, count: 2940 }],
    [{ id: CURRENCY.gold, count: 105 }],
  ]);
});

test('a pack is sold once a day, and waits for its buyer', async () => {
  const monday = Date.parse('2029-01-01T12:00+08:00');
  stage.world.clock.set(monday);
  const role = await stage.startRole('陈珪');
  const state = async () => (await role.ask(Activity.MsgDailyGiftInfoReq)).MsgDailyGiftInfoRsp!.awdStatus![0];
  expect(await state()).toEqual({ recharge: GIFT, count: 0, status: 0 });
  await buy(role, GIFT);
  expect(await state()).toEqual({ recharge: GIFT, count: 1, status: 1 });
  expect(await buy(role, GIFT)).toEqual(refused(ErrorId.SoldOut));
  await nextDay(role);
  // The count of purchases starts anew with the day, but the pack that was paid for stays ready.
  expect(await state()).toEqual({ recharge: GIFT, count: 0, status: 1 });
  const { MsgDailyGiftRwdRsp } = await role.ask(Activity.MsgDailyGiftRwdReq, { key: 1 });
  // A claimed pack goes back to 0 and not to 2, as it can be bought again.
  expect(MsgDailyGiftRwdRsp!.awdStatus![0].status).toBe(0);
  expect(MsgDailyGiftRwdRsp!.rewardList).not.toHaveLength(0);
  expect(await role.ask(Activity.MsgDailyGiftRwdReq, { key: 1 })).toEqual(NO_REWARD);
});
