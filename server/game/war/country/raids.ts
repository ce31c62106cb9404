import { DAY, HOUR } from '../../../../content/rules/time';
import { table } from '../../../world/tables';
import { garrison, measureOf } from './sieges';
import { goHome } from './teams';
import { isCapital, type Turn } from './war';

/** Seconds of the day in which raids begin, and how long they stay. */
const RAIDS = [12.5 * HOUR, 20.5 * HOUR];
const STAY = HOUR / 2;
/** Each raid takes so many cities with so many teams, which are as strong as a part of a free player. */
const CITIES = 6;
const TEAMS = 5;
const STRENGTH = 0.5;
const TURBANS = 20_001;

/** Raiders come to cities where nobody fights, and no player rests if that can be. */
export function raid(turn: Turn): void {
  const { war, server, zone } = turn;
  const teams = Object.values(war.teams);
  const players = new Set(teams.flatMap(team => (team.isPlayed ? team.from : [])));
  const free = Object.values(war.cities).filter(({ id, siege }) => !siege && !isCapital(id));
  const chances = free.map(city => ({ city, place: Number(players.has(city.id)) + server.realm.random() }));
  chances.sort((one, other) => one.place - other.place);
  const kinds = Object.keys(table('vampire')).map(Number);
  const measures = STRENGTH * measureOf(server.realm, zone);
  for (const [index, { city }] of chances.slice(0, CITIES).entries()) {
    city.yellow = kinds[index % kinds.length];
    city.raiders = Array.from({ length: TEAMS }, (_, place) => garrison(TURBANS, measures, place));
    for (const team of teams) if (!team.to.length && team.from === city.id) goHome(turn, team);
    turn.news.cities.add(city);
  }
}

/** They leave what nobody has won back, and no siege holds them. */
function withdraw({ war, news }: Turn): void {
  for (const city of Object.values(war.cities)) {
    if (!city.yellow || city.siege) continue;
    Object.assign(city, { yellow: 0, raiders: [] });
    news.cities.add(city);
  }
}

/** What raiders do in a minute of the day, in seconds. */
export function plunder(turn: Turn, minute: number): void {
  if (RAIDS.includes(minute)) raid(turn);
  else if (!RAIDS.some(begin => begin < minute && minute < begin + STAY)) withdraw(turn);
}

/** When the next raid begins. */
export function nextRaid({ realm: { clock } }: Turn['server']): number {
  const now = clock.seconds();
  const midnight = clock.startOf();
  const raids = [...RAIDS, ...RAIDS.map(raid => raid + DAY)].map(raid => midnight + raid);
  return raids.find(second => second > now)!;
}
