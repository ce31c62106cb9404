/*
 * Drives the city's buildings with a clock that the tests set by hand: upgrades, water clocks,
 * yields and levies. Requests go in as the client would send them, and `wait` stands for time
 * passing with a heartbeat at its end. Results are read from the messages sent and from what the
 * player owns. Setting the clock without `wait` leaves the news untold, which one test uses on
 * purpose.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { CURRENCY, ITEM } from '../../../content/names';
import { HOUR, SECOND } from '../../../content/rules/time';
import { askFor, fakePlayer } from '../../../test/fake_player';
import { Clock } from '../../world/clock';
import { carryOut } from '../../world/disk/unit';
import { newsSince, tell } from '../arrival';
import { effectOf } from '../goods/effects';
import { purse } from '../goods/purse';
import { owned } from '../goods/trade';
import { ownHero } from '../heroes/team';
import { campaign } from '../main/progress';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import { buildingLevel } from './buildings';
import './levy';

const { MainCity } = proto;
const [HALL, FARM, BREWERY, CAMP] = [1, 2, 9, 12];

let player: Player;

beforeEach(() => {
  // Yields count from an hour before `created`. Setting that an hour ahead makes them count from
  // this very moment, so the waits below can be added up from zero.
  const clock = new Clock();
  player = fakePlayer({ clock });
  // its first yield has been collected
  player.role.created = clock.seconds() + HOUR;
  campaign(player.role).passLv = 200;
  ownHero(player.role).lv = 100;
});

/** So many seconds go by, and the client's next heartbeat comes. */
function wait(seconds: number): void {
  const { clock } = player.realm;
  // Has to be read before the clock moves, as the news is gathered from this moment on.
  const before = clock.seconds();
  clock.set(clock.now() + seconds * SECOND);
  carryOut(
    () => tell(player, newsSince(before, player)),
    () => {},
  );
}

const raise = (buildId: number) => askFor(player, MainCity.MsgBuildLvUpReq, { buildId });
const collect = (buildId: number) => askFor(player, MainCity.MsgGetRwdByBuildIdReq, { buildId });
const last = (message: object) => vi.mocked(player.send).mock.calls.findLast(([sent]) => sent === message)?.[1];

test('one building is raised at a time, and no higher than the hall', () => {
  // Refused because the farm's next level asks for a higher hall. The hall's second request below
  // fails for another reason: its own upgrade is still running.
  expect(() => raise(FARM)).toThrow(Refusal);
  raise(HALL);
  expect(() => raise(HALL)).toThrow(Refusal);
  // The upgrade takes 15 seconds: after 14 the level is still 1, and one second more completes it.
  wait(14);
  expect(buildingLevel(player.role, HALL)).toBe(1);
  wait(1);
  expect(last(MainCity.MsgBuildLvUpSuccRsp)).toEqual({ buildId: HALL, buildLv: 2 });
  expect(buildingLevel(player.role, HALL)).toBe(2);
  raise(FARM);
  expect(owned(player, CURRENCY.support)).toBe(2000 - 2 * 8);
  // done, though nobody has been told yet
  player.realm.clock.set(player.realm.clock.now() + 15 * SECOND);
  // The request itself first ends upgrades that are due. Without that the farm would still count
  // as being raised, and the hall would be refused.
  raise(HALL);
  expect(buildingLevel(player.role, FARM)).toBe(2);
});

test('a water clock ends an upgrade sooner, and nothing else uses it up', () => {
  const clocks = owned(player, ITEM.quarterClock);
  const use = () => effectOf(ITEM.quarterClock)!(player, { id: ITEM.quarterClock, count: 1 }, []);
  // With no upgrade under way the effect throws before it takes the item. Later one clock cuts 900
  // seconds from an upgrade of 15, so the end is moved to the present and the level rises at once.
  expect(use).toThrow(Refusal);
  raise(HALL);
  use();
  expect([buildingLevel(player.role, HALL), owned(player, ITEM.quarterClock)]).toEqual([2, clocks - 1]);
});

test('who comes after weeks hears when the next pay is due', () => {
  // still closed, it has been paid for nothing
  campaign(player.role).passLv = 0;
  wait(500 * HOUR);
  askFor(player, MainCity.MsgMainCityInfoReq, {});
  const { list } = last(MainCity.MsgBuildInfoRsp) as { list: { id: number; rwdExpire: number }[] };
  // `rwdExpire` is when the running yield began, not when the last one was taken. Were it the
  // latter, the closed camp would show some 500 hours here.
  const passed = player.realm.clock.seconds() - list.find(({ id }) => id === CAMP)!.rwdExpire;
  expect([passed >= 0, passed < 8 * HOUR]).toEqual([true, true]);
});

test('stores hold what a day brings; a yield that has begun goes on', () => {
  wait(1.5 * HOUR);
  const brought = { buildId: FARM, itemList: [{ id: CURRENCY.support, count: 110 }] };
  expect(last(MainCity.MsgBuildRwdUpdate)).toEqual({ list: expect.arrayContaining([brought]) });
  collect(FARM);
  collect(FARM);
  wait(0.5 * HOUR);
  collect(FARM);
  wait(100 * HOUR);
  collect(FARM);
  collect(BREWERY);
  // The farm yields hourly. After 1.5 hours 1 is collected, the second tap finds 0, half an hour
  // later the begun one is complete and gives 1, and 100 hours are capped at a day's 24: 1 + 0 + 1
  // + 24 = 26.
  expect([owned(player, CURRENCY.support), owned(player, ITEM.invitation)]).toEqual([2000 + 26 * 110, 1]);
  expect(purse(player.role).armycoin, `what building ${CAMP} brings needs no collecting`).toBe(3 * 11);
});

test('three levies a day are free, then each costs gold', () => {
  const levy = () => askFor(player, MainCity.MsgCityLevyReq, {});
  const before = owned(player, CURRENCY.coin);
  for (let times = 0; times < 4; times++) levy();
  const { value } = last(MainCity.CityLevyRsp) as { value: number };
  expect([owned(player, CURRENCY.gold), owned(player, CURRENCY.coin)]).toEqual([180, before + 4 * value]);
  expect(owned(player, ITEM.sageOrder), 'free ones also send to the sages').toBe(3);
  // One gold too few for the next levy, which costs at least 20.
  purse(player.role).gold = 19;
  expect(levy).toThrow(Refusal);
});
