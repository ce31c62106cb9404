import type { Cruise } from '../../../../content/made/messages';
import { BUTTON, SETTING } from '../../../../content/names';
import { DAY, MINUTE } from '../../../../content/rules/time';
import type { Person } from '../../../world/people/person';
import { endOfWork } from '../../../world/people/presence';
import { part } from '../../../world/roles';
import { numbersIn, table } from '../../../world/tables';
import type { Outcome } from '../../battle/fight';
import type { Server } from '../../diary';
import { opensAt } from '../../openings';
import type { Player } from '../../player';

/** So many seconds others see somebody fight. */
const FIGHT = MINUTE;
/** The world's people fight at the end of each quarter of an hour. */
const [ROUND, THEIR_FIGHT] = [15 * MINUTE, 2 * MINUTE];
/** Who has been away for longer is not met any more. */
const PATIENCE = 3 * DAY;
/** As many of those whom somebody meets are players, if there are. */
const PLAYERS = 10;

/** Whom a player meets on the map, from one visit to the next. */
const visit = part('patrolVisit', () => ({ met: [] as number[] }));

/** What has been done to somebody on the map, and what others see there. */
const makeState = () => ({
  awayUntil: 0,
  fightsUntil: 0,
  hp: [] as Cruise.HeroHp[],
  /** The day on which he was last robbed or driven away, and how often. */
  day: 0,
  robbed: 0,
  expelled: 0,
});
type State = ReturnType<typeof makeState>;

const fileOf = ({ serverId }: Pick<Server, 'serverId'>) => `patrol/${serverId}`;

/** Of anybody, for whoever changes it. */
export function stateOf({ realm, serverId }: Server, roleId: number): State {
  const state = realm.disk.openPiece(fileOf({ serverId }), String(roleId), makeState);
  const day = realm.clock.day();
  if (state.day !== day) Object.assign(state, { day, robbed: 0, expelled: 0 });
  return state;
}

/** The same to look at. */
function seenState({ realm, serverId }: Server, roleId: number): Readonly<State> {
  const state = realm.disk.pieces<State>(fileOf({ serverId }))[roleId] ?? makeState();
  return state.day === realm.clock.day() ? state : { ...state, robbed: 0, expelled: 0 };
}

export const isAway = (server: Server, roleId: number) =>
  seenState(server, roleId).awayUntil > server.realm.clock.seconds();

const [MOST] = numbersIn(SETTING.mostSuffered);
export const hasSuffered = (server: Server, roleId: number, what: 'robbed' | 'expelled') =>
  seenState(server, roleId)[what] >= MOST;

/** Others see the player fight for a while, with what the battle has left of his heroes. */
export function showFight(player: Player, { own, report }: Pick<Outcome, 'own' | 'report'>): void {
  const hp = own.map(({ pos, hp }) => {
    const { totalHp = hp } = report.beginInfo?.find(unit => unit.pos === pos) ?? {};
    return { hp, maxHp: totalHp };
  });
  Object.assign(stateOf(player, player.role.roleId), { fightsUntil: player.realm.clock.seconds() + FIGHT, hp });
}

/** How somebody appears on the map. */
export function recordOf(server: Server, person: Person): Cruise.PatrolRole {
  const { roleId, name, job, sex, title, outfit, isPlayed } = person;
  const { awayUntil: leaveTime, fightsUntil, hp, robbed: robCount } = seenState(server, roleId);
  const fight = isPlayed ? { bossTime: fightsUntil, hp } : fightOf(server, roleId);
  return { roleId, name, homeId: server.serverId, job, sex, title, outfit, leaveTime, robCount, ...fight };
}

function fightOf({ realm: { clock } }: Server, roleId: number): Pick<Cruise.PatrolRole, 'bossTime' | 'hp'> {
  const end = endOfWork(roleId, ROUND, clock);
  const left = end - clock.seconds();
  return left > THEIR_FIGHT
    ? { bossTime: 0, hp: [] }
    : { bossTime: end, hp: [{ hp: THEIR_FIGHT + left, maxHp: 2 * THEIR_FIGHT }] };
}

// ---- who meets whom

/** Players who were there lately come first, then people who are as strong as this one. */
export function meetOthers({ role, realm }: Player): void {
  const now = realm.clock.seconds();
  const lastSeen = ({ lastlogout }: Person) => lastlogout || now;
  const others = realm.people.similar(role, 'power').filter(({ passLv }) => passLv >= opensAt(BUTTON.patrol));
  const players = others
    .filter(other => other.isPlayed && lastSeen(other) > now - PATIENCE)
    .sort((one, other) => lastSeen(other) - lastSeen(one))
    .slice(0, PLAYERS);
  const rest = others.filter(({ isPlayed }) => !isPlayed);
  const ways = Object.keys(table('peacemap')).length;
  visit(role).met = [...players, ...rest].slice(0, ways).map(({ roleId }) => roleId);
}

/** Somebody whom the player has met. */
export const metBy = ({ role, realm }: Player, roleId: number): Person | undefined =>
  visit(role).met.includes(roleId) ? realm.people.byId(roleId) : undefined;

/** The player and all whom he meets. */
export function everybodyAround(player: Player): Cruise.PatrolRole[] {
  const { role, realm } = player;
  const people = [role.roleId, ...visit(role).met].flatMap(roleId => realm.people.byId(roleId) ?? []);
  return people.map(person => recordOf(player, person));
}
