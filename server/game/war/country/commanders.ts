import { oneOf } from '../../../world/random';
import { table } from '../../../world/tables';
import { contest } from './contests';
import { march, waysTo } from './marches';
import { watchers } from './news';
import { isProtected, seat } from './seats';
import { hpOf } from './teams';
import { type City, COUNTRIES, isCapital, isHome, State, type Team, type Turn } from './war';

/** Teams that have less, of 10000, rest first. */
const READY = 6000;
/** A country attacks no more cities at a time, and sends so many teams to each. */
const CAMPAIGNS = 2;
const [FEWEST, MOST] = [4, 7];
/** Who holds so many cities is content. */
const ENOUGH = 22;
/** Chances in each minute. */
const EAGER = 1.3;
const RELIEF = 0.5;
const MOVE = 0.5;
const SEAT = 0.05;
const RIVAL = 0.003;

/** What the world's people do in a minute: they attack, help their cities, move to the front and take empty seats. */
export function command(turn: Turn): void {
  const { war, now, server } = turn;
  const { random } = server.realm;
  const teams = Object.values(war.teams).filter(({ isPlayed }) => !isPlayed);
  for (const country of COUNTRIES) {
    const own = Object.values(war.cities).filter(city => isHome(war, country, city.id));
    const ready = teams.filter(
      team => team.country === country && team.state === State.Idle && hpOf(team, now) >= READY,
    );
    const front = own.filter(city => borderOf(turn, country, city).length);
    for (const city of own) if (city.siege && random() < RELIEF) send(turn, ready, city, 2);
    if (random() < EAGER * (1 - own.length / ENOUGH)) attack(turn, country, ready, front);
    else if (front.length && random() < MOVE) send(turn, ready, oneOf(front, random), 1);
    for (const team of ready) aspire(turn, team);
  }
}

/** Cities beside it that others hold, and that can be taken. */
function borderOf({ war }: Turn, country: number, { id }: City): City[] {
  const beside = table('countrycity')[id].next ?? [];
  return beside.filter(next => !isHome(war, country, next) && !isCapital(next)).map(next => war.cities[next]);
}

function attack(turn: Turn, country: number, ready: Team[], front: readonly City[]): void {
  const { war, server } = turn;
  const cities = Object.values(war.cities);
  const begun = cities.filter(({ siege }) => siege?.attack.some(({ team }) => war.teams[team!].country === country));
  const targets = [...new Set(front.flatMap(city => borderOf(turn, country, city)))];
  if (!targets.length || begun.length >= CAMPAIGNS) return;
  // of whoever has most; raiders are left to players, mostly
  const weight = ({ yellow, country: holder }: City) =>
    yellow ? 1 : 2 + cities.filter(city => holder && city.country === holder).length;
  const chances = targets.map(city => ({ city, place: weight(city) * server.realm.random() }));
  const { city } = chances.reduce((best, other) => (other.place > best.place ? other : best));
  send(turn, ready, city, FEWEST + Math.floor(server.realm.random() * (MOST - FEWEST + 1)));
}

/** The nearest go. */
function send(turn: Turn, ready: Team[], city: City, count: number): void {
  const [{ country } = { country: 0 }] = ready;
  const ways = waysTo(turn.war, country, city.id);
  const length = ({ from }: Team) => ways.get(from)?.length ?? 0;
  const near = ready.filter(length).sort((one, other) => length(one) - length(other));
  for (const team of near.slice(0, count)) {
    march(turn, team, ways.get(team.from)!);
    ready.splice(ready.indexOf(team), 1);
  }
}

/** Empty seats are taken. A player's is fought for, and everybody's while somebody watches. */
function aspire(turn: Turn, { from, roleId }: Team): void {
  const { war, server } = turn;
  const city = war.cities[from];
  const person = server.realm.people.byId(roleId);
  if (!person || server.realm.random() >= (city.governor ? RIVAL : SEAT)) return;
  if (isProtected(turn, city) || Object.values(war.cities).some(({ governor }) => governor === roleId)) return;
  if (server.realm.roles.byId(city.governor) || watchers(turn).length) contest(turn, city, person);
  else if (!city.governor) seat(turn, city, roleId);
}
