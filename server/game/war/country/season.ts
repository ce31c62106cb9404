/*
 * Starts the war afresh when the month changes and puts people into countries. For a new month,
 * keepMonth replaces the cities, drops the old teams, and deals out the remaining players together
 * with people picked by equals, from the strongest down. Through join a single person enters a war
 * that is already running. Both ways end in enlist, which creates a person's teams, standing idle
 * and at full strength in the capital.
 */
import { BUTTON } from '../../../../content/names';
import { WHOLE } from '../../../../content/rules/attributes';
import { dateOf } from '../../../../content/rules/days';
import { MEASURE_POWER, TEAM_SIZE } from '../../../../content/rules/economy';
import { SECOND } from '../../../../content/rules/time';
import { CITIES } from '../../../../content/rules/war_cities';
import type { Person } from '../../../world/people/person';
import { post } from '../../goods/mail';
import { opensAt } from '../../openings';
import { unseat } from './seats';
import { measureOf } from './sieges';
import { COUNTRIES, capitalOf, keyOf, nameOf, State, serversIn, TEAMS, type Team, type Turn } from './war';

/** So many of the world's people wage war for each country. */
const SOLDIERS = 12;

/**
 * On the first of each month the war begins anew, and everybody fights for another country. Who was away since before the
 * last one began is left out until he comes again.
 */
export function keepMonth(turn: Turn): void {
  const { war, now, server } = turn;
  const { clock, people } = server.realm;
  const today = clock.day(now * SECOND);
  // the day before its first
  const month = today - dateOf(today);
  // On day 100, the 15th of its month, this is 85, and it stays 85 until the month ends. A restart
  // missed on the first is therefore made up for on any later day.
  if (war.month === month) return;
  const cities = CITIES.map(({ country }, index) => {
    const free = { yellow: 0, raiders: [], governor: 0, seated: 0 };
    return { id: index + 1, country, t: now, ...free };
  });
  // Has to happen while the old cities are still in place: unseat works out from them what each
  // governor is owed and mails it to him.
  for (const city of Object.values(war.cities)) unseat(turn, city, { why: '新月伊始，天下重开' });
  const ids = new Set(Object.values(war.teams).flatMap(team => (team.isPlayed ? team.roleId : [])));
  // Here war.month is still the old one. If it is 55, a last logout on day 56, the first of that
  // month, is recent enough, and one on day 55 is not.
  const players = [...ids]
    .flatMap(roleId => people.byId(roleId) ?? [])
    .filter(({ lastlogout }) => !lastlogout || clock.day(lastlogout * SECOND) > war.month);
  const newcomers = players.map(({ roleId }) => roleId);
  Object.assign(war, { month, cities: Object.fromEntries(cities.map(city => [city.id, city])), newcomers });
  const { teams } = war;
  // The old teams are kept aside only for their formations; whoever is not enlisted again has no
  // team from here on.
  war.teams = {};
  const all = [...players, ...equals(turn)].sort((one, other) => other.power - one.power);
  for (const [place, person] of all.entries()) {
    // Every second row is dealt backwards, so that no country gets the first pick each time: a, b,
    // c, then c, b, a. The list is copied because reverse would change COUNTRIES itself.
    const turnOfThree = Math.floor(place / COUNTRIES.length) % 2 ? [...COUNTRIES].reverse() : COUNTRIES;
    const country = turnOfThree[place % COUNTRIES.length];
    enlist(turn, person, country, teams);
    tellCountry(turn, person, country);
  }
}

function tellCountry({ server: { game, realm } }: Turn, { roleId }: Person, country: number): void {
  const role = realm.roles.byId(roleId);
  const text = `新月伊始，天下重开。本月主公效力于${nameOf(country)}，愿主公再建奇功。`;
  if (role) post(game, role, { titleStr: '国战新月', str: [text] });
}

/** The world's people who are nearest to a free player of the youngest server. */
function equals({ server: { realm }, zone }: Turn): Person[] {
  const wanted = measureOf(realm, zone) * TEAM_SIZE * MEASURE_POWER;
  const all = serversIn(realm, zone).flatMap(id => realm.people.ofWorld(id));
  const ready = all.filter(person => person.passLv >= opensAt(BUTTON.countryWar));
  // A ratio, so half and double the wanted power are equally far away, both at 2.
  const distance = ({ power }: Person) => Math.max(power / wanted, wanted / power);
  return ready.sort((one, other) => distance(one) - distance(other)).slice(0, SOLDIERS * COUNTRIES.length);
}

function enlist({ war, now, news }: Turn, person: Person, country: number, earlier: Record<string, Team> = {}): void {
  const { roleId, isPlayed } = person;
  for (const uid of TEAMS) {
    const key = keyOf(roleId, uid);
    // A known team keeps its formation. Otherwise neighbouring uids get different ones: with three
    // teams, role 7 has formation 3 for team 1 and formation 1 for team 2.
    const military = earlier[key]?.military ?? 1 + ((roleId + uid) % TEAMS.length);
    const place = { from: capitalOf(country), to: [], stime: now, etime: now };
    war.teams[key] = { roleId, uid, isPlayed, country, state: State.Idle, ...place, military, hp: WHOLE, since: now };
    news.teams.add(war.teams[key]);
  }
}

/** Somebody comes to the war: the weakest country needs him most. */
export function join(turn: Turn, person: Person): void {
  const { war, server } = turn;
  // Every country starts at 0, so one without teams is found as well. Only first teams are added
  // up, or a person's power would count once for each of his teams. Of equally weak countries, the
  // earlier in COUNTRIES is taken.
  const strength = new Map(COUNTRIES.map(country => [country, 0]));
  for (const { uid, country, roleId } of Object.values(war.teams)) {
    if (uid === 1) strength.set(country, strength.get(country)! + (server.realm.people.byId(roleId)?.power ?? 0));
  }
  const [[weakest]] = [...strength].sort(([, one], [, other]) => one - other);
  enlist(turn, person, weakest);
  war.newcomers.push(person.roleId);
}
