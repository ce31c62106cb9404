import { BATTLE } from '../../../../content/names';
import { WHOLE } from '../../../../content/rules/attributes';
import { roadAt } from '../../../../content/rules/road';
import type { Realm } from '../../../world/realm';
import { table } from '../../../world/tables';
import { fight, Result } from '../../battle/fight';
import { earn, Way } from './exploits';
import { unseat } from './seats';
import { keepSpoils } from './spoils';
import { callOut } from './talk';
import { armyOf, bodyOf, goHome, hpOf, leftOf, measuresOf, rankOf, recount, stir } from './teams';
import {
  type City,
  type Garrison,
  isHome,
  nameOf,
  type Rank,
  type Siege,
  State,
  serversIn,
  type Team,
  type Turn,
  teamsOf,
} from './war';

/** Seconds that a round takes. */
const ROUND = 10;
/** A team with less stays out of it. */
export const FIT = 1000;

/** Teams of nobody that hold a city, less those of players, and how strong they are, by its size. */
export const GARRISONS = [
  { teams: 3, share: 0.6 },
  { teams: 4, share: 0.8 },
  { teams: 5, share: 1 },
];
export const GARRISON = 20_009;
/** The war opens on this day of a server. */
const FIRST_DAY = 14;
const FORMATIONS = 3;
/** Each formation is weak against the next one, and a side that has the edge is so much stronger. */
const EDGE = 1.1;

/** Both sides, as lists have them. */
export const [ATTACKER, DEFENDER] = [0, 1];

/** How strong a free player of the youngest server is. */
export function measureOf(realm: Realm, zone: number): number {
  const ages = serversIn(realm, zone).map(id => realm.servers.age(id));
  return roadAt(Math.max(FIRST_DAY, Math.min(...ages))).measures;
}

export const garrison = (uid: number, measures: number, place: number): Garrison => ({
  uid,
  measures,
  hp: WHOLE,
  military: 1 + (place % FORMATIONS),
});

/** A team of another country has come: it begins a siege, or joins one. */
export function besiege(turn: Turn, city: City, team: Team): void {
  city.siege ??= begin(turn, city, team);
  join(turn, city.siege.attack, city, team);
}

/** One of its own country has. */
export function relieve(turn: Turn, city: City, team: Team): void {
  if (hpOf(team, turn.now) >= FIT) join(turn, city.siege!.defence, city, team);
}

function join({ now, news }: Turn, queue: Rank[], city: City, team: Team): void {
  stir(team, now, State.Fighting);
  queue.push(rankOf(team));
  if (team.isPlayed && !city.siege!.roles.includes(team.roleId)) city.siege!.roles.push(team.roleId);
  news.cities.add(city);
  news.teams.add(team);
}

function begin(turn: Turn, city: City, { country }: Team): Siege {
  const { war, now } = turn;
  const hp = [WHOLE, WHOLE];
  const round = { nextTime: now + ROUND, ohp: hp, hp, loser: -1, hisId: 0, watched: 0 };
  const siege: Siege = { country, attack: [], defence: [], ...round, roles: [] };
  city.siege = siege;
  // who comes to win his own city back from raiders is there already
  const inside = city.yellow ? [] : Object.values(war.teams).filter(team => !team.to.length && team.from === city.id);
  const own = inside.filter(team => team.country === city.country);
  for (const team of own) relieve(turn, city, team);
  if (own.length) callOut(turn, own[0], city.id, (country, name) => `${country}${name}被围，速来助战！`);
  siege.defence.push(...soldiersOf(turn, city, siege.defence.length));
  return siege;
}

/** Soldiers who hold a city besides so many teams. */
function soldiersOf({ server, zone }: Turn, city: City, players: number): Rank[] {
  const { teams, share } = GARRISONS[(table('countrycity')[city.id].size ?? 1) - 1];
  const measures = share * measureOf(server.realm, zone);
  const own = Array.from({ length: Math.max(0, teams - players) }, (_, place) => garrison(GARRISON, measures, place));
  return (city.yellow ? city.raiders : own).map(soldiers => ({ garrison: soldiers, win: 0 }));
}

/** The last round is over: who has lost it leaves, and the next two fight. */
export function goOn(turn: Turn, city: City): void {
  const siege = city.siege!;
  if (siege.loser >= 0) {
    const [{ team }] = (siege.loser ? siege.defence : siege.attack).splice(0, 1);
    if (team) goHome(turn, turn.war.teams[team]);
    turn.news.cities.add(city);
  }
  if (!siege.attack.length || !siege.defence.length) end(turn, city);
  else fightRound(turn, city, siege);
}

function fightRound(turn: Turn, city: City, siege: Siege): void {
  const { war, now } = turn;
  const ranks = [siege.attack[0], siege.defence[0]];
  const both = ranks.map(rank => bodyOf(war, rank));
  for (const body of both) {
    const role = 'isPlayed' in body && turn.server.realm.roles.byId(body.roleId);
    if (role) recount(role, body, now);
  }
  siege.ohp = both.map(({ hp }) => hp);
  const isSeen = siege.watched >= now || both.some(body => 'isPlayed' in body && body.isPlayed);
  siege.loser = isSeen ? fought(turn, siege, both) : guessed(turn, siege, both);
  siege.hp = both.map(({ hp }) => hp);
  siege.nextTime = now + ROUND;
  ranks[1 - siege.loser].win++;
  for (const [side, body] of both.entries()) {
    if (!('isPlayed' in body && body.isPlayed)) continue;
    const hasWon = siege.loser !== side;
    if (hasWon && city.yellow) keepSpoils(turn.server, body.roleId, city.yellow);
    earn(turn.server, body.roleId, hasWon ? (city.yellow ? Way.Raiders : Way.Won) : Way.Lost);
  }
}

type Both = ReturnType<typeof bodyOf>[];

/** The first of three is weak against the second, the second against the third, the third against the first. */
function sharesOf([one, other]: Both): number[] {
  const edge = (FORMATIONS + one.military - other.military) % FORMATIONS;
  return [edge === 1 ? EDGE : 1, edge === 2 ? EDGE : 1];
}

function fought({ server: { realm } }: Turn, siege: Siege, both: Both): number {
  const shares = sharesOf(both);
  const [own, other] = both.map((body, side) => armyOf(realm, body, shares[side]));
  const after = fight(own, other, { type: BATTLE.siege, random: realm.random });
  const [attacker, defender] = both.map(body => ('roleId' in body ? body.roleId : 0));
  siege.hisId = realm.battles.keep(after.report, attacker, defender);
  both[ATTACKER].hp = leftOf(own, after.own);
  both[DEFENDER].hp = leftOf(other, after.other);
  return after.report.result === Result.Won ? DEFENDER : ATTACKER;
}

/** Nobody sees the blows, so none are struck. */
function guessed({ server: { realm } }: Turn, siege: Siege, both: Both): number {
  const shares = sharesOf(both);
  const luck = () => 0.85 + 0.3 * realm.random();
  const strengths = both.map((body, side) => shares[side] * measuresOf(realm, body) * luck() * Math.sqrt(body.hp));
  const loser = strengths[ATTACKER] > strengths[DEFENDER] ? DEFENDER : ATTACKER;
  const part = strengths[loser] / strengths[1 - loser];
  both[1 - loser].hp = Math.ceil(both[1 - loser].hp * Math.sqrt(1 - part ** 2));
  both[loser].hp = 0;
  siege.hisId = 0;
  return loser;
}

/** Who is left stays in the city. It belongs to the country that has struck the last blow. */
function end(turn: Turn, city: City): void {
  const { war, now, server } = turn;
  const siege = city.siege!;
  const isTaken = !siege.defence.length;
  const holder = city.yellow || city.country;
  const country = isTaken ? war.teams[siege.attack[0].team!].country : siege.country;
  city.siege = undefined;
  city.ended = { win: [isTaken ? 1 : 2, country, holder], at: now };
  city.raiders = siege.defence.flatMap(rank => rank.garrison ?? []);
  if (isTaken) {
    callOut(turn, war.teams[siege.attack[0].team!], city.id, (victor, name) => `${victor}已克${name}，诸君辛苦！`);
    city.yellow = 0;
    if (country !== city.country) {
      unseat(turn, city, { why: `此城已归${nameOf(country)}` });
      Object.assign(city, { country, t: now });
    }
  }
  for (const { team } of [...siege.attack, ...siege.defence]) if (team) stir(war.teams[team], now, State.Idle);
  for (const team of Object.values(war.teams)) if (team.from === city.id && !team.to.length) settle(turn, city, team);
  for (const roleId of siege.roles) {
    const [first] = teamsOf(war, roleId);
    if (isHome(war, first?.country, city.id)) earn(server, roleId, Way.City);
  }
  turn.news.cities.add(city);
}

function settle(turn: Turn, city: City, team: Team): void {
  if (team.country !== city.country) goHome(turn, team);
  else turn.news.teams.add(team);
}

/** Night falls: whoever defends a city keeps it. */
export function liftSiege(turn: Turn, city: City): void {
  const { attack } = city.siege!;
  for (const { team } of attack.splice(0)) if (team) goHome(turn, turn.war.teams[team]);
  end(turn, city);
}
