import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { powerOf } from '../../../content/rules/attributes';
import { DAY, HOUR, SECOND } from '../../../content/rules/time';
import { PERMITTED_NAME } from '../../../content/schema/names';
import { madeUpArmy } from '../../game/battle/armies';
import type { Fighter } from '../../game/battle/fighter';
import { loadFeatures } from '../../game/features';
import { Clock } from '../clock';
import { Disk } from '../disk/disk';
import { type Change, carryOut } from '../disk/unit';
import { part, type Role, Roles } from '../roles';
import { Servers } from '../servers';
import type { MadeUp } from './made_up';
import { NAMES } from './names';
import { People } from './people';
import { seen } from './seen';

/** It opened yesterday. */
const SERVER = 24;
const dataDir = mkdtempSync(join(tmpdir(), 'people-'));
const disk = new Disk(dataDir);
const clock = new Clock(disk);
const roles = new Roles(disk, clock);
const people = new People(roles, new Servers(disk, clock), clock, disk);
const midnight = clock.midnight(clock.day());
/** The end of a day of the server. */
const dayEnds = (day: number) => clock.set(midnight + (day - 1) * DAY * SECOND - 1000);

beforeAll(loadFeatures);
afterAll(() => {
  disk.close();
  rmSync(dataDir, { recursive: true });
});

test('everybody has a proper name, and on a server nobody has the same', () => {
  expect(NAMES.filter(({ name }) => !PERMITTED_NAME.test(name) || name.length < 2 || name.length > 4)).toEqual([]);
  for (const day of [2, 30, 200]) {
    dayEnds(day);
    const names = people.on(SERVER).map(({ name }) => name);
    expect(new Set(names).size, `day ${day}`).toBe(names.length);
  }
});

test('they grow with the days: the first lives four times as fast as a free player, the last a tenth', () => {
  dayEnds(30);
  const all = people.on(SERVER);
  const [first, free, last] = [1, 62, 200].map(number => all[number - 1]);
  expect([first.passLv, free.passLv, last.passLv]).toEqual([294, 199, 77].map(stage => expect.closeTo(stage, -1)));
  for (const { roleId, name, power, lastlogout } of [first, free, last, all[220]]) {
    expect(people.byId(roleId)).toMatchObject({ name, power, lastlogout });
  }
});

test('who gave up is still known, who has yet to come is not', () => {
  const [now, later] = [3, 4].map(day => {
    dayEnds(day);
    return people.on(SERVER)[200];
  });
  expect(people.byId(now.roleId)).toMatchObject({ name: now.name, lastlogout: expect.any(Number) });
  expect(people.byId(now.roleId)!.lastlogout).toBeGreaterThan(0);
  dayEnds(3);
  expect(people.byId(later.roleId)).toBeUndefined();
});

test('their heroes are as strong as they say', () => {
  dayEnds(14);
  for (const person of people.on(SERVER).filter((_, index) => index % 20 === 0)) {
    const { power, head, group, fightGroup } = person;
    const fighters = person.army().reduce((sum, { attributes }) => sum + powerOf(attributes), 0);
    expect(Math.abs(fighters - power)).toBeLessThan(2);
    expect([group.length, group[0].id, fightGroup.length]).toEqual([6, head, 6]);
  }
});

test('they have other teams, and field them at a part of their strength', () => {
  dayEnds(30);
  const person = people.on(SERVER)[0] as MadeUp;
  const [first, second] = [1, 2].map(number => madeUpArmy(person, { share: 0.6 }, number));
  const names = (army: Fighter[]) => army.map(({ look }) => look.name);
  expect(new Set([...names(first), ...names(second)]).size).toBe(12);
  for (const army of [first, second]) {
    const power = army.reduce((sum, { attributes }) => sum + powerOf(attributes), 0);
    expect(power / person.power).toBeCloseTo(0.6);
  }
});

test.each([2, 30, 200])('on day %i players of every strength find five to fight with', day => {
  dayEnds(day);
  const all = people.on(SERVER);
  // nobody is much weaker than a newcomer, or stronger than the first
  const players = all.filter(({ power }) => power > 10_000 && 1.5 * power < all[0].power);
  const misses = players.map(player => {
    const offers = people.near(player).map(({ power }) => power / player.power);
    return Math.max(...[0.8, 0.9, 1, 1.1, 1.3].map((part, index) => Math.abs(offers[index] / part - 1)));
  });
  expect(misses.length).toBeGreaterThan(20);
  expect(misses.filter(miss => miss > 0.2).length).toBeLessThan(misses.length / 20);
});

test('they come and go between morning and night, each in a minute of their own', () => {
  let all = people.on(SERVER);
  const here = (hour: number) => {
    clock.set(midnight + (10 * DAY + hour * HOUR) * SECOND);
    all = people.on(SERVER);
    expect(Math.max(...all.map(({ lastlogout }) => lastlogout))).toBeLessThanOrEqual(clock.seconds());
    return all.filter(({ lastlogout }) => !lastlogout).length;
  };
  expect([here(4), here(23.5)]).toEqual([0, 0]);
  expect(new Set(all.map(({ lastlogout }) => lastlogout)).size).toBeGreaterThan(all.length / 2);
  for (const hour of [8, 12, 20]) expect(here(hour)).toBeGreaterThan(20);
});

test('they are told as they were in a second that has passed', () => {
  dayEnds(5);
  const strengths = (second?: number) => people.on(SERVER, second).map(({ roleId, power }) => [roleId, power]);
  const [second, before] = [clock.seconds(), strengths()];
  dayEnds(6);
  expect(strengths(second)).toEqual(before);
  expect(strengths()).not.toEqual(before);
});

declare module './person' {
  interface Person {
    readonly bowls: number[];
  }
}

test('a role is looked at once, and again after a request has changed what is seen, or failed to', () => {
  const teaHouse = part('teaHouse', () => ({ cups: [1] }));
  const garden = part('garden', () => ({ trees: 0 }));
  const look = vi.fn((role: Role) => teaHouse(role).cups);
  seen('bowls', look, () => []);
  const role = roles.create({ account: '陆羽', serverId: SERVER, name: '陆羽', job: 1, sex: 1 });
  const cups = () => people.byId(role.roleId)!.bowls;
  const written: Change[][] = [];
  const request = (work: () => void) => carryOut(work, changes => written.push(changes));

  request(() => expect(cups()).toEqual([1]));
  request(() => expect(people.on(SERVER).at(-1)!.bowls).toEqual([1]));
  look.mockClear();
  request(() => garden(role).trees++);
  request(() => expect(cups()).toEqual([1]));
  expect([look.mock.calls.length, written.at(-1)]).toEqual([0, []]);

  const drink = () => {
    teaHouse(role).cups.push(2);
    expect(cups()).toEqual([1, 2]);
  };
  const spill = () => {
    drink();
    throw new Error('spilt');
  };
  expect(() => request(spill)).toThrow('spilt');
  request(() => expect(cups()).toEqual([1]));
  request(drink);
  request(() => expect(cups()).toEqual([1, 2]));
});
