import { table } from '../../../world/tables';
import { besiege, relieve } from './sieges';
import { stir } from './teams';
import { isHome, State, type Team, type Turn, type War } from './war';

/** Seconds that a road takes. */
const ROAD = 20;

/** The ways of a country to a city, by where they begin: all lead through its own cities. */
export function waysTo(war: War, country: number, target: number): Map<number, number[]> {
  const ways = new Map<number, number[]>([[target, []]]);
  for (const [city, way] of ways) {
    if (city !== target && !isHome(war, country, city)) continue;
    for (const next of table('countrycity')[city].next ?? []) if (!ways.has(next)) ways.set(next, [city, ...way]);
  }
  return ways;
}

/** Where somebody turns round who is on the way: the last city that it has passed. */
function lastPassed({ from, to, stime, etime }: Team, now: number): number {
  const passed = Math.floor((to.length * (now - stime)) / (etime - stime));
  return passed > 0 ? to[Math.min(passed, to.length) - 1] : from;
}

export const standsIn = (team: Team, now: number): number => (team.to.length ? lastPassed(team, now) : team.from);

export function march({ now, news }: Turn, team: Team, way: readonly number[]): void {
  stir(team, now, State.Marching);
  const from = standsIn(team, now);
  Object.assign(team, { from, to: [...way], stime: now, etime: now + ROAD * way.length });
  news.teams.add(team);
}

/** Whoever comes to a city of another country, or of raiders, attacks it. */
export function arrive(turn: Turn, team: Team): void {
  const { war, now, news } = turn;
  const city = war.cities[team.to.at(-1)!];
  stir(team, now, State.Idle);
  Object.assign(team, { from: city.id, to: [] });
  news.teams.add(team);
  if (!isHome(war, team.country, city.id)) besiege(turn, city, team);
  else if (city.siege) relieve(turn, city, team);
}
