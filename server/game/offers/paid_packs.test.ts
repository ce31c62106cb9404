/*
 * Plays through offers bought with money, and one daily sale in the mall, against a test world.
 * Purchases go through the tester command `recharge` and days pass through `zerorefresh`, while
 * claims are sent as the client's own requests. What comes back is keyed by message name, so a
 * step can read the new state out of the answer it caused. In the states 0 means nothing to claim,
 * 1 ready to claim and 2 claimed.
 */
import { beforeEach, expect, test } from 'vitest';
import { ITEM } from '../../../content/names';
import { type Role, refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const { Activity, Mall } = proto;
const stage = useWorld({ testers: ['糜竺', '甄氏', '卫兹', '陈珪'] });
const [WEEKLY, DAILY, FUND, SECOND, ALL_THREE] = [1401, 1471, 1481, 1682, 1684];
/**
 * Answers are compared with these as a whole, so a refusal that came along with some other message
 * would fail too.
 */
const [SOLD_OUT, NO_REWARD] = [refused(ErrorId.SoldOut), refused(ErrorId.NoReward)];

/** A Monday. */
beforeEach(() => stage.world.clock.set(Date.parse('2030-01-14T12:00+08:00')));

const buy = (role: Role, id: number) => role.command(`recharge ${id}`);
const daysLater = (role: Role, days: number) => role.command(`zerorefresh ${days}`);

test('a pack is given once to whoever paid for it, also after a lost link, and by mail to who forgets it', async () => {
  const before = await stage.startRole('糜竺');
  const claim = (role: Role) => role.ask(Activity.MsgWeekParcelRwdReq, { id: WEEKLY });
  expect(await claim(before)).toEqual(NO_REWARD);
  expect((await buy(before, WEEKLY)).MsgWeekParcelUpdate!.list![0]).toEqual({ id: WEEKLY, status: 1 });
  expect(await buy(before, WEEKLY)).toEqual(SOLD_OUT);
  // The pack is paid for but unclaimed at this point, so the claim after the return shows that it
  // is kept with the role and not with the link.
  before.leave();

  const role = await stage.startRole('糜竺');
  expect(await claim(role)).toMatchObject({
    MsgRewardUpdate: { list: [{ id: ITEM.rankPill, count: 150 }, {}, {}, { id: ITEM.recruitOrder, count: 2 }] },
    MsgWeekParcelUpdate: { list: [{ status: 2 }, { status: 0 }, { status: 0 }], weeks: 1 },
  });
  expect(await claim(role)).toEqual(NO_REWARD);

  // On a Monday the daily packs are not on sale: their season runs on the fourth and fifth day of
  // the week, so three days later the same purchase succeeds.
  expect(await buy(role, DAILY)).toEqual(refused(ErrorId.Over));
  await daysLater(role, 3);
  expect((await buy(role, DAILY)).MsgActDirectBigRecRsp!.list![0]).toEqual({ id: DAILY, status: 1 });
  await daysLater(role, 1);
  // The limit of one counts by the day, so Thursday's pack, still unclaimed, does not stand in the
  // way on Friday.
  await buy(role, DAILY);
  expect(await role.letters('直购礼包')).toEqual([]);
  const { MsgGetActWeekPaceInfoRsp } = await daysLater(role, 3);
  // It is Monday again: the turn has moved from 1 to 2, and the pack claimed last week is back at
  // 0 because a new season has begun.
  expect(MsgGetActWeekPaceInfoRsp).toMatchObject({ weeks: 2, list: [{ status: 0 }, {}, {}] });
  expect(await role.letters('直购礼包')).toHaveLength(1);
  expect(await role.ask(Activity.MsgActDirectBigRwdReq, { id: DAILY })).toEqual(NO_REWARD);
});

test('the fund is bought once, and brings a harvest a day for twelve days, which wait', async () => {
  const role = await stage.startRole('甄氏');
  const claim = (index: number) => role.ask(Activity.MsgTotalRechargeRewardReq, { index });
  expect(await claim(1)).toEqual(NO_REWARD);
  // Thirteen flags of which the first `ready` are 1: harvests(1) is a 1 followed by twelve zeros,
  // harvests(12) leaves just the last at 0.
  const harvests = (ready: number) => [...Array(13).keys()].map(place => Number(place < ready));
  expect((await buy(role, FUND)).MsgTotalRechargeInfoRsp).toEqual({ status: 1, awdStatus: harvests(1) });
  expect(await buy(role, FUND)).toEqual(SOLD_OUT);
  expect(await claim(2)).toEqual(NO_REWARD);
  expect((await daysLater(role, 40)).MsgTotalRechargeInfoRsp!.awdStatus).toEqual(harvests(12));
  expect((await claim(12)).MsgTotalRechargeInfoRsp!.awdStatus![11]).toBe(2);
  // 0 lies before the first place, 12 has just been claimed, and 13 is the place that stayed 0
  // even after forty days.
  for (const index of [0, 12, 13]) expect(await claim(index)).toEqual(NO_REWARD);
});

test('three packs are sold one by one or together, but none of them twice', async () => {
  stage.world.clock.set(Date.parse('2030-03-01T12:00+08:00'));
  const [role, other] = [await stage.startRole('卫兹'), await stage.startRole('陈珪')];
  const states = async (who: Role) => {
    const { list } = (await who.ask(Activity.MsgActSeckillRwdInfoReq)).MsgActSeckillRwdInfoRsp!;
    return list!.map(({ status }) => status);
  };
  await buy(role, SECOND);
  // The set is refused as soon as one of its packs was sold singly, or the second would be paid
  // for twice.
  expect(await buy(role, ALL_THREE)).toEqual(SOLD_OUT);
  expect(await states(role)).toEqual([0, 1, 0]);
  await buy(other, ALL_THREE);
  expect(await states(other)).toEqual([1, 1, 1]);
  for (const pos of [1, 2, 3]) await other.ask(Activity.MsgActSeckillRwdReq, { pos });
  expect(await states(other)).toEqual([2, 2, 2]);
  for (const pos of [0, 1, 4]) expect(await other.ask(Activity.MsgActSeckillRwdReq, { pos })).toEqual(NO_REWARD);
});

test('one casket of each kind is sold a day', async () => {
  const role = await stage.startRole('陈珪');
  await role.command('setpass 60');
  await role.command('additem 1 1000');
  const BRONZE = 14;
  const today = async () => {
    const { refresh } = (await role.ask(Mall.MsgMallBuyInfoReq)).MsgMallBuyInfoRsp!;
    return refresh!.find(({ type }) => type === BRONZE)!.list!;
  };
  const offered = await today();
  expect(offered).toHaveLength(1);
  const buyOne = (id: number) => role.ask(Mall.MsgBuyMallItemReq, { id, count: 1 });
  expect(await buyOne(offered[0])).toHaveProperty('MsgBuyMallItemRsp');
  expect(await buyOne(offered[0])).toEqual(SOLD_OUT);
  await daysLater(role, 1);
  // The offer is read anew, since the casket of the next day may have another id.
  const [next] = await today();
  expect(await buyOne(next)).toHaveProperty('MsgBuyMallItemRsp');
});
