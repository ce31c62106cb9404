/*
 * Plays three activities through requests and test commands, as a client would: flipping cards,
 * paying on several days, and getting part of the spent gold back. Each test starts its activity
 * by command, checks what is given and what is refused, and moves the clock to see what a later
 * day brings. They share one world, whose fixed seed makes draws repeatable, and get a started
 * role before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { ACTIVITY } from '../../../../content/names';
import { type Role, refused } from '../../../../test/role';
import { useWorld } from '../../../../test/world';
import { proto } from '../../protocol';
import { ErrorId } from '../../refusal';

const { Activity } = proto;

const stage = useWorld({ testers: ['刘备'], seed: 7 });
let role: Role;
beforeEach(async () => {
  role = await stage.startRole('刘备');
  await role.command('setpass 90');
});

test('cards are free, then paid; the twentieth brings a reward and leads on', async () => {
  const flip = (pos: number) => role.ask(Activity.MsgTurnCardReq, { pos });
  // The position is valid; the flip is refused because the activity isn't running yet.
  expect(await flip(1)).toEqual(refused(ErrorId.Over));
  await role.command(`activity ${ACTIVITY.cardFlip} 3`);
  await role.command('roledata gold 0');
  const { MsgTurnCardInfoRsp: first, MsgRewardUpdate: hero } = await flip(1);
  expect(hero!.list).toEqual([{ id: first!.turnCard![0].id, count: 1 }]);
  // Five free flips are left after the first one, so the loop below uses them up and card 7 is the
  // first to cost gold.
  expect(first).toMatchObject({
    count: 5,
    cost: 20,
    turnCard: [{ pos: 1 }],
    eventList: [{ pos: 1, status: 1 }, {}, {}, {}, {}],
  });
  // Already turned, below the first and beyond the last.
  for (const pos of [1, 0, 21]) expect(await flip(pos)).toEqual(refused(ErrorId.Unmet));
  expect(await role.ask(Activity.MsgNextTurnCardReq)).toEqual(refused(ErrorId.Unmet));
  for (const pos of [2, 3, 4, 5, 6]) await flip(pos);
  expect(await flip(7)).toEqual(refused(ErrorId.TooPoor));
  // Exactly 14 flips at 20 gold, for cards 7 to 20. Card 7 is among them: the refused flip has not
  // turned it.
  await role.command('roledata gold 280');
  for (let pos = 7; pos < 20; pos++) await flip(pos);
  const { MsgTurnCardInfoRsp: last, MsgRewardUpdate } = await flip(20);
  expect(new Set(last!.turnCard!.map(({ pos }) => pos)).size).toBe(20);
  // The hero of the last card and the prize of the stage come in one list.
  expect(MsgRewardUpdate!.list!.length).toBeGreaterThan(1);
  expect(await role.ask(Activity.MsgNextTurnCardReq)).toMatchObject({
    MsgNextTurnCardRsp: { eventList: [{ status: 2 }, { status: 1 }, {}, {}, {}] },
  });
  await role.command('settime 23:50');
  const { MsgTurnCardInfoRsp: later } = await role.ask(Activity.MsgTurnCardInfoReq);
  expect(later).toMatchObject({ count: 5 });
  // An empty list may be left out of the answer.
  expect(later!.turnCard ?? []).toEqual([]);
});

test('a sum is paid once a day; what four days have earned and nobody claimed comes by mail', async () => {
  // Keys run through four days per tier: the second tier has 5 to 8, so 5 is its first day and 8
  // its great reward.
  const [DAY, GREAT] = [5, 8];
  const pay = () => role.command('recharge 1692');
  const claim = (key: number) => role.ask(Activity.MsgSuperRechargeReq, { key });
  await role.command(`activity ${ACTIVITY.superRecharge} 5`);
  expect(await claim(DAY)).toEqual(refused(ErrorId.NoReward));
  await pay();
  expect(await pay()).toEqual(refused(ErrorId.SoldOut));
  const { MsgSuperRechargeInfoRsp: paid } = await claim(DAY);
  expect(paid!.awdStatus![DAY - 1]).toMatchObject({ key: DAY, cond: 1, status: 2 });
  expect(paid!.timeList).toMatchObject([{ rechargeId: 1692 }]);
  for (let day = 2; day <= 4; day++) {
    await role.command('zerorefresh 1');
    await pay();
  }
  // Four payments on four days reach the great reward. Days 2 and 3, keys 6 and 7, stay unclaimed
  // and make up the one letter below.
  await claim(GREAT);
  expect(await claim(GREAT)).toEqual(refused(ErrorId.NoReward));
  await role.command('zerorefresh 3');
  expect(await role.letters('超值连充')).toHaveLength(1);
});

test('what is spent while it runs comes back in part', async () => {
  const claim = (pos: number) => role.ask(Activity.MsgCostRebateRwdReq, { pos });
  await role.command(`activity ${ACTIVITY.rebate} 2`);
  await role.command(`activity ${ACTIVITY.wishes} 2`);
  await role.command('roledata gold 1000');
  await role.ask(Activity.MsgDrawOptionalRwdReq, { times: 10 });
  expect(await claim(3)).toMatchObject({
    MsgCostRebateRsp: { costgold: 1000, rwdStatus: [{ status: 1 }, {}, { status: 2 }, {}, {}, {}] },
  });
  // Claimed already, not reached with 1000 spent, and two keys that no goal has.
  for (const pos of [3, 4, 0, 9]) expect(await claim(pos)).toEqual(refused(ErrorId.NoReward));
  await role.command('zerorefresh 3');
  // The goals of 200 and 500 were reached but not claimed, and share a letter.
  expect(await role.letters('消费返利')).toHaveLength(1);
});
