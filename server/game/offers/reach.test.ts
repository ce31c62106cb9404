/*
 * Simulates a player who pays on each day of a season, for over a year, and checks that the
 * rewards on show can be reached before the season ends. The handlers are called directly on a
 * fake player with a hand-moved clock, without a server or a link. The bare imports matter:
 * loading those modules registers the offers under test.
 */
import { expect, test, vi } from 'vitest';
import type { Descriptor } from '../../../content/made/messages';
import { ACTIVITY } from '../../../content/names';
import { DAY, SECOND } from '../../../content/rules/time';
import { askFor, fakePlayer } from '../../../test/fake_player';
import { seasonOf } from '../../world/calendar';
import { Clock } from '../../world/clock';
import { campaign } from '../main/progress';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import { WAITING } from './claims';
import './link_recharge';
import './revelry/super_recharge';
import './seven_lamps';

const { Activity } = proto;

/** What wants payments on several days: the rows of `recharge` that do, and how its rewards are asked for. */
const EVENTS = [
  { name: 'lamps', actId: ACTIVITY.sevenLamps, payments: Array(7).fill(285), request: Activity.MsgSevenLampInfoReq },
  { name: 'days', actId: ACTIVITY.linkRecharge, payments: [1], request: Activity.MsgLinkRechargeInfoReq },
  {
    name: 'sums',
    actId: ACTIVITY.superRecharge,
    payments: [1691, 1692, 1693],
    request: Activity.MsgSuperRechargeInfoReq,
  },
];
/**
 * Fourteen months, so that February occurs both with 28 and with 29 days.
 */
const [BEGIN, END] = ['2027-01-01', '2028-03-02'].map(day => Date.parse(`${day}T12:00+08:00`));

type States = readonly (number | { status: number })[];

test.each(EVENTS)('who pays every day reaches all $name that are shown, also in short months', event => {
  const { actId, payments, request } = event;
  const clock = new Clock();
  // Nothing is read or written: what a role or the world keeps starts from its default and lives
  // in memory for one test.
  const disk = { open: (_file: string, make: () => object) => make(), openPiece: () => ({}) };
  const accounts = { nameOf: () => '', hasPassword: () => false };
  // Free purchases and accounts without a password are what let the payment request through, as
  // there are no testers.
  const realm = { clock, disk, accounts, testers: [], freePurchases: true };
  const game = { realm, playing: () => undefined, diary: { appointments: { add() {} } } };
  const player = Object.assign(fakePlayer(realm as never), { game });
  campaign(player.role).passLv = 200;

  function pay(id: number): void {
    try {
      askFor(player, Activity.MsgRechargeReq, { id });
    } catch (error) {
      // A row may be sold out or off sale on some day, which is no failure here; any other error
      // is.
      if (!(error instanceof Refusal)) throw error;
    }
  }
  function statesOf(): number[] {
    askFor<object>(player, request as Descriptor<object>, {});
    // Reads the last message sent, so the request must be the latest thing that happened to the
    // player.
    const [, { awdStatus }] = vi.mocked(player.send).mock.lastCall as [unknown, { awdStatus: States }];
    return awdStatus.map(state => (typeof state === 'number' ? state : state.status));
  }

  const seasons: Record<string, { shown: number; reached: number }> = {};
  for (let now = BEGIN; now < END; now += DAY * SECOND) {
    clock.set(now);
    const season = seasonOf(player.realm, actId);
    if (!season) continue;
    // `??=` evaluates its right side just once per season, so `shown` is counted on the first day,
    // before anything is paid in it. `reached` is overwritten daily and ends as the count of the
    // last day.
    seasons[season] ??= { shown: statesOf().length, reached: 0 };
    for (const id of payments) pay(id);
    seasons[season].reached = statesOf().filter(state => state !== WAITING).length;
  }
  // Without this the test would also pass if no season had ever been found.
  expect(Object.keys(seasons).length).toBeGreaterThan(10);
  expect(Object.values(seasons).filter(({ shown, reached }) => reached < shown)).toEqual([]);
});
