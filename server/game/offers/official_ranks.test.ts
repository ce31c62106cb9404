/*
 * Plays through requests and commands of a tester what money and luck bring: ranks by yuan paid
 * with the incomes they raise, draws for treasures, and the authority that treasures gather. The
 * tests share `role`, which is started before each of them, and the world's clock, which `wait`
 * moves on. Answers are compared as the messages that one request brings back, or as a refusal.
 */
import { beforeEach, expect, test } from 'vitest';
import { ACTIVITY, CURRENCY, ITEM } from '../../../content/names';
import { royalTreasure } from '../../../content/rules/activities/royal_treasure';
import { HOUR, SECOND } from '../../../content/rules/time';
import { type Role, refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { rulesOf } from '../../world/calendar';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';
import { TREASURES } from './royal_treasures';

const { Activity, MainCity, OfficialRank } = proto;
const stage = useWorld({ testers: ['荀彧', '荀攸'], seed: 3 });
let role: Role;

beforeEach(async () => {
  role = await stage.startRole('荀彧');
  await role.command('setpass 90');
});

/** What is new after so many hours has been told. */
async function wait(hours: number): Promise<void> {
  // The clock runs in milliseconds, while HOUR is counted in seconds.
  stage.world.clock.set(stage.world.clock.now() + hours * HOUR * SECOND);
  await role.ask(OfficialRank.MsgKSAtlasReq);
}
const claimRank = (id: number) => role.ask(OfficialRank.MsgGetOfficialRankReq, { id });

test('whoever has paid enough rises, once for each rank, and has more of what it raises', async () => {
  expect(await claimRank(1)).toEqual(refused(ErrorId.NoReward));
  // the price of a month card is just that of the second rank
  const { MsgOfficialRankInfoRsp: court, MsgOfficialMultipleRsp: raises } = await role.command('recharge 130');
  expect(court!.recharge).toBe(30);
  // Both ranks that 30 yuan reach are ready to be claimed, the other ten still wait.
  expect(court!.awdStatus!.map(({ status }) => status).join('')).toBe('110000000000');
  // Shares are told in ten-thousandths, so this is three percent more. The hours of the march,
  // next, are told as they are.
  expect(raises!.list).toContainEqual({ type: 9, multiple: 10_300 });
  expect(raises!.list).toContainEqual({ type: 2, multiple: 30 });
  // The second rank can be claimed although the first has not been: no order is asked for.
  expect(await claimRank(2)).toMatchObject({
    MsgRewardUpdate: { list: [{ id: ITEM.rankPill, count: 24 }, { id: ITEM.starJade }] },
  });
  expect(await claimRank(2)).toEqual(refused(ErrorId.NoReward));
  // There are twelve ranks, so this one has no state at all and is refused like one that is not
  // reached.
  expect(await claimRank(13)).toEqual(refused(ErrorId.NoReward));

  // 98 yuan raise what the month card brings
  await role.command('recharge 131');
  const { MsgRewardUpdate: daily } = await role.ask(Activity.MsgMonthCardRwdReq, { type: 1 });
  expect(daily).toMatchObject({ list: [{ id: CURRENCY.gold, count: 105 }] });

  // and what stores of the city hold
  await wait(24);
  const { MsgRewardUpdate: farm } = await role.ask(MainCity.MsgGetRwdByBuildIdReq, { buildId: 2 });
  // A day at 110 an hour, raised by three percent, is 2719.2, of which the fraction is dropped.
  expect(farm).toMatchObject({ list: [{ id: CURRENCY.support, count: Math.floor(24 * 110 * 1.03) }] });
});

test('a hundred draws always bring a treasure; a second one of a kind becomes orders', async () => {
  const draw = (id: number) => role.ask(Activity.MsgKingShipReq, { id });
  await role.command(`activity ${ACTIVITY.royalTreasure} 0`);
  await role.command(`additem ${ITEM.royalOrder} 1000`);
  // With 0 the activity does not run, so the draw is refused however many orders there are.
  expect(await draw(15)).toEqual(refused(ErrorId.Over));
  await role.command(`activity ${ACTIVITY.royalTreasure} 3`);
  expect(await draw(1)).toEqual(refused(ErrorId.Unmet));
  const chances = rulesOf(ACTIVITY.royalTreasure, royalTreasure.group).map(({ chance }) => chance);
  // The chances are parts of 10,000 and must fill it exactly.
  expect(chances.reduce((sum, chance) => sum + chance)).toBe(10_000);

  const won: number[] = [];
  for (let luck = 0, times = 0; times < 60; times++) {
    const { MsgKSDrawInfoRsp: drawn } = await draw(16);
    const { rewardList = [], lucknum = 0 } = drawn!;
    // Royal orders count as a great prize only ten at a time, which is what a second treasure of a
    // kind turns into.
    const great = rewardList.filter(
      ({ id, count }) => TREASURES.includes(id) || (id === ITEM.royalOrder && count === 10),
    );
    // One request draws ten times. Either it brings something great or the luck grows by just 10;
    // as it must stay below 100, a request made at 90 cannot go without.
    expect(great.length || lucknum === luck + 10).toBeTruthy();
    expect(lucknum).toBeLessThan(100);
    luck = lucknum;
    won.push(...great.map(({ id }) => id));
  }
  const treasures = won.filter(id => id !== ITEM.royalOrder);
  // No treasure came twice, and the next line makes sure that a second one did come up and was
  // exchanged.
  expect(new Set(treasures).size).toBe(treasures.length);
  expect(won).toContain(ITEM.royalOrder);
});

test('a treasure gathers authority by the hour, and brings more with each level', async () => {
  role = await stage.startRole('荀攸');
  // `pos` chooses what the authority is spent on; some choices ask for more than others, and 4
  // does not exist for the censer.
  const use = (id: number, pos = 0) => role.ask(OfficialRank.MsgKSAtlasReq, { id, pos });
  expect(await use(ITEM.mountainCenser, 1)).toEqual(refused(ErrorId.Missing));
  await role.command(`additem ${ITEM.mountainCenser} 1`);
  await role.command(`additem ${ITEM.palaceLamp} 1`);
  await wait(99);
  expect(await use(ITEM.mountainCenser, 1)).toEqual(refused(ErrorId.TooPoor));
  await wait(40);
  expect(await use(ITEM.mountainCenser, 4)).toEqual(refused(ErrorId.Missing));
  // 139 hours have passed since it was given, but no more than its limit is paid out.
  expect(await use(ITEM.mountainCenser, 3)).toMatchObject({
    MsgRewardUpdate: { list: [{ id: ITEM.starJade, count: 33 }] },
  });
  expect(await use(ITEM.mountainCenser, 3), 'what it could not hold is lost').toEqual(refused(ErrorId.TooPoor));
  expect(await use(ITEM.palaceLamp)).toMatchObject({
    MsgRewardUpdate: { list: [{ id: CURRENCY.experience, count: expect.any(Number) }] },
  });

  // Empties the bag, so that the refusal is certain to come from the lack of orders.
  await role.command('cleanbag 1');
  expect(await role.ask(OfficialRank.MsgKSAtlasUpLvReq, { id: ITEM.mountainCenser })).toEqual(refused(ErrorId.TooPoor));
  await role.command(`additem ${ITEM.royalOrder} 15`);
  for (let lv = 1; lv <= 5; lv++) {
    const { MsgAtlasDataRsp: atlas } = await role.ask(OfficialRank.MsgKSAtlasUpLvReq, { id: ITEM.mountainCenser });
    expect(atlas!.list).toContainEqual({ type: ITEM.mountainCenser, lv, status: 1, kingNum: 0 });
  }
  // The refusal names the highest level, not the price.
  expect(await role.ask(OfficialRank.MsgKSAtlasUpLvReq, { id: ITEM.mountainCenser })).toEqual(refused(ErrorId.AtMost));
  await wait(75);
  // At level 5, 75 hours bring 75, where 139 hours brought 33 before the first level.
  expect(await use(ITEM.mountainCenser, 3)).toMatchObject({
    MsgRewardUpdate: { list: [{ id: ITEM.starJade, count: 75 }] },
  });
});
