/*
 * Walks through four years day by day and checks how many events of each kind run at once. It
 * needs no server: a real clock is combined with a plain object that stands for the world, and the
 * calendar is asked about each activity. The bounds hold for every day, while the first year has
 * to bring each event at least once.
 */
import { beforeAll, expect, test } from 'vitest';
import { ACTIVITY } from '../../../content/names';
import { seasonOf } from '../../world/calendar';
import { Clock } from '../../world/clock';
import { loadFeatures } from '../features';

// The offers declare their seasons when their modules are loaded, so this has to come before the
// calendar is asked.
beforeAll(loadFeatures);

/** Whatever comes and goes, by what it asks for. */
const EVENTS = {
  yuan: [
    ACTIVITY.firstOfDay,
    ACTIVITY.totalOfDay,
    ACTIVITY.dailyGift,
    ACTIVITY.treasureGift,
    ACTIVITY.weekPacks,
    ACTIVITY.directPacks,
    ACTIVITY.payWheel,
    ACTIVITY.flashSale,
    ACTIVITY.luckyDraw,
    ACTIVITY.superRecharge,
    ACTIVITY.luckyRecharge,
    ACTIVITY.linkRecharge,
    ACTIVITY.overlordExchange,
    ACTIVITY.sevenLamps,
    ACTIVITY.festivalPacks,
  ],
  gold: [
    ACTIVITY.hatching,
    ACTIVITY.weekend,
    ACTIVITY.abacus,
    ACTIVITY.heroFall,
    ACTIVITY.rebate,
    ACTIVITY.royalTreasure,
    ACTIVITY.wishes,
    ACTIVITY.choice,
    ACTIVITY.monthSpenders,
    ACTIVITY.festivalSpenders,
  ],
  spenders: [ACTIVITY.rebate, ACTIVITY.monthSpenders, ACTIVITY.festivalSpenders],
  rush: [ACTIVITY.levelRush, ACTIVITY.stageRush, ACTIVITY.arenaRush],
};
/** The fewest and the most on a day. */
const BOUNDS = { yuan: [3, 4], gold: [2, 3], spenders: [0, 1], rush: [0, 1] } as const;
const YEAR = 365;
/**
 * 1460 days. As 2028 is a leap year, the last one tested is 30 December 2030.
 */
const DAYS = 4 * YEAR;

test('in four years no day is without an event, and none has too many', () => {
  const clock = new Clock();
  const opened = clock.day(Date.parse('2027-01-01T10:00+08:00'));
  // Keeps nothing: whatever is opened is made afresh.
  const disk = { open: <T>(_file: string, make: () => T) => make() };
  const world = { clock, disk, servers: { age: () => clock.day() - opened } };
  const wrong: string[] = [];
  const rushes: number[] = [];
  const ofYear = new Set<number>();
  for (let day = opened; day < opened + DAYS; day++) {
    clock.set(clock.midnight(day));
    for (const [kind, [fewest, most]] of Object.entries(BOUNDS)) {
      const on = EVENTS[kind as keyof typeof EVENTS].filter(actId => seasonOf(world, actId, false, { serverId: 1 }));
      // Gathered instead of failing at once, so that one run shows all the days that are out of
      // bounds.
      if (on.length < fewest || on.length > most) wrong.push(`${new Date(clock.now()).toISOString()} ${kind}: ${on}`);
      if (kind === 'rush') rushes.push(...on);
      if (day < opened + YEAR) for (const actId of on) ofYear.add(actId);
    }
  }
  expect(wrong).toEqual([]);
  expect(ofYear, 'in the first one').toEqual(new Set(Object.values(EVENTS).flat()));
  // One entry was added per day, so this asks for four days of each rush, in the listed order, and
  // for no repeat in four years.
  expect(rushes).toEqual(EVENTS.rush.flatMap(actId => Array(4).fill(actId)));
});
