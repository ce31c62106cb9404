import { beforeAll, expect, test } from 'vitest';
import { HOUR } from '../../../../content/rules/time';
import { type Role, refused } from '../../../../test/role';
import { useWorld } from '../../../../test/world';
import { table } from '../../../world/tables';
import { proto } from '../../protocol';
import { ErrorId } from '../../refusal';
import { Way } from './exploits';

const { CountryFight } = proto;
const stage = useWorld({ testers: ['蒋琬'] });
const CAPITALS = [11, 21, 28];
const FIGHTING = 2;
let role: Role;

beforeAll(async () => {
  role = await stage.startRole('蒋琬');
  await role.command('setpass 150');
  await role.command('zerorefresh 15');
  await role.command('settime 10:00');
});

const march = (cityId: number, uid = 1) => role.ask(CountryFight.MsgMapTeamMoveReq, { uid, cityId });
const pass = (seconds: number) => stage.world.clock.set(stage.world.clock.now() + 1000 * seconds);
const look = async () => (await role.ask(CountryFight.MsgEnterReq)).MsgFightInfoRsp!;

test('a stranger finds a war in full swing, and a country of his own', async () => {
  expect(await march(1)).toEqual(refused(ErrorId.Closed));
  const { MsgFightInfoRsp: war, MsgEnterRsp: reply } = await role.ask(CountryFight.MsgEnterReq);
  expect(reply).toMatchObject({ country: war!.country, isnew: true });
  const held = [1, 2, 3].map(country => war!.citylist!.filter(city => city.country === country).length);
  expect(Math.min(...held)).toBeGreaterThan(3);
  const away = war!.mapteamlist!.filter(({ from, to }) => to?.length || !CAPITALS.includes(from!));
  expect(away.length).toBeGreaterThan(5);
  expect((await role.ask(CountryFight.MsgEnterReq)).MsgEnterRsp!.isnew).toBeFalsy();
});

test('a team arrives on time after a restart, besieges a city and gets exploits for it', async () => {
  const { country, citylist } = await look();
  const [capital, foreign] = [CAPITALS[country - 1], CAPITALS[country % 3]];
  expect(await march(foreign)).toEqual(refused(expect.toSatisfy(id => [ErrorId.NoWay, ErrorId.Capital].includes(id))));
  expect(await march(99)).toEqual(refused(ErrorId.Missing));
  expect(await march(capital, 2)).toEqual(refused(ErrorId.Closed));

  const isOwn = (city: number) => citylist!.some(({ id, country: holder }) => id === city && holder === country);
  const home = table('countrycity')[capital].next!.find(isOwn)!;
  expect(await march(home)).toMatchObject({
    MsgSelfTeamInfoUpdate: { list: [{ uid: 1, state: 1, to: [home] }, {}, {}] },
  });
  await stage.restart();
  role = await stage.startRole('蒋琬');
  pass(30);
  expect((await look()).ownteamlist![0]).toMatchObject({ from: home });

  const target = citylist!.find(({ id, country: holder }) => holder !== country && !CAPITALS.includes(id))!.id;
  await role.command(`warmarch 1 ${target}`);
  const { ownteamlist, citylist: now } = await look();
  expect(ownteamlist![0].state).toBe(FIGHTING);
  expect(now!.find(({ id }) => id === target)!.attack).toContain(country);
  expect(await march(home)).toEqual(refused(ErrorId.Busy));
  pass(600);
  expect((await look()).dailyexploit).toBeGreaterThan(0);
});

test('raiders come twice a day, and at night the war is closed', async () => {
  await role.command('settime 12:31');
  const { country, citylist, nextyellow } = await look();
  expect(citylist!.filter(({ yellow }) => yellow).length).toBeGreaterThan(3);
  const free = citylist!.filter(({ yellow, attack }) => yellow && !attack?.length);
  const lost = free.find(city => city.country === country) ?? free[0];
  await role.command(`warmarch 1 ${lost.id}`);
  const besieged = (await look()).citylist!.find(({ id }) => id === lost.id)!;
  expect(besieged).toMatchObject({ attack: [expect.any(Number), 1], defence: [lost.yellow, 5] });
  const now = stage.world.clock.seconds();
  expect(nextyellow - now).toBe(7 * HOUR + 59 * 60);
  const { taskproc } = await look();
  pass(60);
  // who has only failed to drive them out has not held the city
  expect((await look()).taskproc).toEqual(taskproc!.map((value, way) => value + (way === Way.Lost ? 2 : 0)));
  await role.command('settime 14:00');
  expect((await look()).citylist!.some(({ yellow }) => yellow)).toBe(false);
  expect(await role.command('settime 23:05')).toMatchObject({ MsgOpenTimeUpdate: { nextopen: expect.any(Number) } });
  expect(await march(1)).toEqual(refused(ErrorId.Over));
  const { MsgEnterRsp: closed, MsgFightInfoRsp: none } = await role.ask(CountryFight.MsgEnterReq);
  expect(closed!.nextopen).toBeGreaterThan(stage.world.clock.seconds());
  expect(none).toBeUndefined();
});
