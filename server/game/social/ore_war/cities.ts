import { DAY, HOUR, SECOND } from '../../../../content/rules/time';
import type { Clock } from '../../../world/clock';
import { dice, shuffled } from '../../../world/random';
import { table } from '../../../world/tables';
import type { Server } from '../../diary';

/** Gold that somebody digs in an hour, by the quality of the city. */
const YIELDS = [0.5, 0.75, 1];
/** More of it where the own legion holds the city. */
const HOLDING = 1.5;
/** So long somebody is paid in a day, in seconds. */
const LONGEST = 12 * HOUR;
/** When one city a day brings so many times as much. */
const RICH_HOURS = [
  { from: 12 * HOUR, to: 14 * HOUR, times: 2 },
  { from: 20 * HOUR, to: 22 * HOUR, times: 3 },
];

export const cityIds = Object.keys(table('allimine')).map(Number);

/** By the seeds of their days: everybody in a city asks for them. */
const drawn = new Map<number, { truce: number; rich: number }>();

/** What is special on a day: in a small city nobody fights, and another one is rich. */
export function specialCities({ realm, serverId }: Server, time = realm.clock.now()) {
  const seed = 100 * realm.clock.day(time) + serverId;
  const cities = drawn.get(seed) ?? draw(seed);
  drawn.set(seed, cities);
  return cities;
}

function draw(seed: number) {
  const days = shuffled(cityIds, dice(seed));
  const truce = days.find(id => table('allimine')[id].quality === 1)!;
  return { truce, rich: days.find(id => id !== truce)! };
}

/** How many times as much a rich city brings by now. */
export function timesNow({ clock }: { clock: Clock }): number {
  const now = clock.secondOfDay();
  return RICH_HOURS.find(({ from, to }) => from <= now && now < to)?.times ?? 1;
}

interface Work {
  city: number;
  /** The second from which on it has not been paid. */
  since: number;
  /** Seconds of this day for which it has been. */
  paid: number;
}

/** What somebody has dug since it was last paid, and for how many seconds. Nobody digs beyond midnight. */
export function dug(server: Server, { city, since, paid }: Work, isHolder: boolean): { gold: number; seconds: number } {
  const { clock } = server.realm;
  const from = clock.secondOfDay(since);
  const to = Math.min(from + Math.min(clock.seconds() - since, LONGEST - paid), DAY);
  const isRich = specialCities(server, since * SECOND).rich === city;
  const more = RICH_HOURS.map(
    ({ times, ...hours }) => (times - 1) * Math.max(0, Math.min(to, hours.to) - Math.max(from, hours.from)),
  );
  const worth = to - from + (isRich ? more[0] + more[1] : 0);
  const hourly = YIELDS[table('allimine')[city].quality! - 1] * (isHolder ? HOLDING : 1);
  return { gold: (hourly * worth) / HOUR, seconds: to - from };
}
