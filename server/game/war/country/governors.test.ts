/*
 * Follows one role through the seats and sieges of the country war, with requests as a client
 * sends them and commands that set the scene. The tests build on each other: the seat won in the
 * first is the one left in the second, and the last ends the day on which all was earned. Time
 * moves when pass or a command sets the clock, and the next request then finds the war moved on.
 */
import { beforeAll, expect, test } from 'vitest';
import { CURRENCY } from '../../../../content/names';
import { DAY, HOUR } from '../../../../content/rules/time';
import { MIGHT } from '../../../../test/might';
import { type Role, refused } from '../../../../test/role';
import { useWorld } from '../../../../test/world';
import { strengthen } from '../../heroes/strength';
import { proto } from '../../protocol';
import { ErrorId } from '../../refusal';
import { Way } from './exploits';

const { CountryFight, History } = proto;
strengthen(() => MIGHT);
const stage = useWorld({ testers: ['费祎'] });
/**
 * By country, counted from one: country 2 has city 21. The last test goes the other way, from city
 * to country.
 */
const CAPITALS = [11, 21, 28];
let role: Role;
let capital: number;

beforeAll(async () => {
  role = await stage.startRole('费祎');
  // Awaited one by one, as they all change the same role and world. Ten o'clock lies within the
  // hours of the war.
  for (const command of ['setpass 150', 'zerorefresh 15', 'settime 10:00', 'addcard 0']) await role.command(command);
  const { MsgFightInfoRsp: war } = await role.ask(CountryFight.MsgEnterReq);
  capital = CAPITALS[war!.country - 1];
});

/**
 * The clock is set in milliseconds.
 */
const pass = (seconds: number) => stage.world.clock.set(stage.world.clock.now() + 1000 * seconds);
const seat = async () => (await role.ask(CountryFight.MsgCityOwnerInfoReq, { cityId: capital })).MsgCityOwnerInfoRsp!;
const challenge = (cityId = capital) => role.ask(CountryFight.MsgCityOwnerBattleReq, { cityId });

test('a seat is won in battles that can be seen again, pays by the hour, and is kept in an order of teams', async () => {
  // A challenge asks for all the teams, and they are not unlocked before warteams.
  expect(await challenge()).toEqual(refused(ErrorId.Closed));
  await role.command('warteams');
  expect((await seat()).cardId).toHaveLength(3);
  expect(await role.ask(CountryFight.MsgCityOwnerBattleReq, { cityId: 99 })).toEqual(refused(ErrorId.Missing));
  // He governs no city yet, hence Missing. Once he has a seat that has not paid yet, the same
  // request gives NoReward.
  expect(await role.ask(CountryFight.MsgGetOwnerRewardReq)).toEqual(refused(ErrorId.Missing));

  const { MsgCityOwnerBattleRsp: battle } = await challenge();
  // A contest ends with the second victory of one side, so it takes two battles at least.
  expect(battle!.list!.length).toBeGreaterThan(1);
  const { MsgGetOwnerBattleLogRsp: log } = await role.ask(CountryFight.MsgGetOwnerBattleLogReq, { cityId: capital });
  // The log is split by outcome. Taking the entry from either half lets the checks on it hold
  // whoever won.
  const [entry] = [...(log!.win ?? []), ...(log!.fail ?? [])];
  expect(entry).toMatchObject({ player: [{ name: '费祎' }, {}] });
  const { MsgCheckHistoryRsp } = await role.ask(History.MsgCheckHistoryReq, { hisId: entry.list![0].hisId });
  expect(MsgCheckHistoryRsp!.history).toMatchObject({ type: 24 });
  expect(battle!.win).toBe(true);

  expect(await seat()).toMatchObject({ owner: { name: '费祎' } });
  // The handler looks at who governs before it looks at protection, so a governor gets Owned and
  // not Busy.
  expect(await challenge()).toEqual(refused(ErrorId.Owned));
  expect(await role.ask(CountryFight.MsgGetOwnerRewardReq)).toEqual(refused(ErrorId.NoReward));
  // Two hours and a minute to spare bring 12 and 40, which is 6 and 20 for an hour.
  pass(2 * HOUR + 60);
  const { list } = await seat();
  expect(list).toEqual([
    { id: CURRENCY.merit, count: 12 },
    { id: CURRENCY.armyPay, count: 40 },
  ]);
  expect(await role.ask(CountryFight.MsgGetOwnerRewardReq)).toMatchObject({ MsgRewardUpdate: { list } });
  expect((await seat()).list ?? []).toEqual([]);

  // Without its double this list has two teams, so it is no full order.
  expect(await role.ask(CountryFight.MsgModifyOwnerTeamReq, { list: [1, 1, 2] })).toEqual(refused(ErrorId.Unmet));
  expect(await role.ask(CountryFight.MsgModifyOwnerTeamReq, { list: [3, 1, 2] })).toMatchObject({
    MsgModifyOwnerTeamRsp: { list: [3, 1, 2] },
  });
});

test('a seat counts once a day, and whoever moves to another one hears of no loss', async () => {
  const { MsgFightInfoRsp: war } = await role.ask(CountryFight.MsgEnterReq);
  const own = war!.citylist!.filter(({ id, country }) => id !== capital && country === war!.country);
  // A city without raiders, siege or governor, so that its guards are the ones to beat.
  const other = own.find(({ yellow, attack, owner }) => !yellow && !attack?.length && !owner)!.id;
  // He still holds the capital, so the other city must come first. The march puts a team into the
  // city, which a challenge requires.
  for (const city of [other, capital, other]) {
    await role.command(`warmarch 1 ${city}`);
    expect(await challenge(city)).toMatchObject({ MsgCityOwnerBattleRsp: { win: true } });
  }
  const { taskproc } = (await role.ask(CountryFight.MsgEnterReq)).MsgFightInfoRsp!;
  // With the win of the first test he has taken a seat four times, but in two different cities,
  // and each counts 25 for the day.
  expect(taskproc![Way.Seat]).toBe(2 * 25);
  expect(await role.letters('太守卸任')).toEqual([]);
});

test('a siege is told round by round, to be seen again, until one side has won', async () => {
  const { MsgFightInfoRsp: war } = await role.ask(CountryFight.MsgEnterReq);
  const free = war!.citylist!.find(({ id, attack, yellow }) => !CAPITALS.includes(id) && !attack?.length && !yellow)!;
  await role.command(`warsiege ${free.id}`);
  const look = async () => (await role.ask(CountryFight.MsgBattleInfoReq, { cityId: free.id })).MsgBattleInfoRsp!;
  expect(await look()).toMatchObject({ attack: expect.any(Array), ohp: [10_000, 10_000], hp: [10_000, 10_000] });
  // One step of the war is ten seconds; eleven are sure to cross into the next one.
  pass(11);
  const round = await look();
  expect(Math.min(...round.hp!)).toBeLessThan(10_000);
  expect(round.hisId).toBeGreaterThan(0);
  let last = round;
  // The limit makes a siege that never ends fail at the check below and not hang the test.
  for (let rounds = 0; rounds < 100 && !last.win?.length; rounds++) {
    pass(10);
    last = await look();
  }
  expect(last.win).toEqual([expect.any(Number), ...round.country!]);
});

test('what was earned ends with the day, also for who is there', async () => {
  // The first second of the next day; startOf counts in seconds, the clock in milliseconds.
  stage.world.clock.set(1000 * (stage.world.clock.startOf() + DAY));
  // Leaving has no such answer of its own. What arrives is the morning message, set off by the
  // first request of the new day.
  const { MsgFightInfoRsp: war } = await role.ask(CountryFight.MsgLeaveReq);
  expect(war).toMatchObject({ dailyexploit: 0, country: CAPITALS.indexOf(capital) + 1 });
});
