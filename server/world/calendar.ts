import type { Activity, Common } from '../../content/made/messages';
import type { Rule, RuleReader } from '../../content/rules/rule';
import { SECOND } from '../../content/rules/time';
import type { Realm } from './realm';
import { part, type Role } from './roles';
import { type Days, LONGEST_PAUSE, runNear, runOn, type Schedule } from './schedule';

interface Season extends Schedule {
  actId: number;
  /** Days after the end in which the player can still claim what was earned. */
  claimDays?: number;
  /** What takes turns from season to season follows from the first day. */
  rules?: readonly Rule[] | ((firstDay: number) => readonly Rule[]);
}

interface World extends Pick<Realm, 'clock'> {
  disk: Pick<Realm['disk'], 'open'>;
  servers: Pick<Realm['servers'], 'age'>;
}

/** Who asks: new roles and new servers have activities of their own. */
type Whose = Pick<Role, 'serverId'> & Partial<Pick<Role, 'created'>>;

const seasons = new Map<number, Season>();
/** Days that were set by hand, by activity. */
const movedDays = ({ disk }: World) => disk.open<Record<number, Days>>('seasons', () => ({}));

/** Says when an activity runs, and by which rules. */
export function season(one: Season): void {
  if (seasons.has(one.actId)) throw new Error(`activity ${one.actId} has two seasons`);
  seasons.set(one.actId, one);
}

/** Each season of an activity has its own `uid`: the activity's id and the first day. */
const uidOf = (actId: number, firstDay: number) => `${actId}-${firstDay}`;
export const firstDayOf = (uid: string): number => Number.parseInt(uid.split('-')[1], 10) || 0;

/** The rules of the season that was asked for last, by activity: most ask for the same one. */
const latest = new Map<number, { firstDay: number; rules: readonly Rule[] }>();

/** The rules of an activity, or by a `uid` those of one of its seasons; none for one without. */
export function allRulesOf(one: number | string): readonly Rule[] {
  const actId = Number.parseInt(String(one), 10);
  const { rules = [] } = seasons.get(actId) ?? {};
  if (typeof rules !== 'function') return rules;
  const firstDay = firstDayOf(String(one));
  const known = latest.get(actId);
  if (known?.firstDay === firstDay) return known.rules;
  const found = rules(firstDay);
  latest.set(actId, { firstDay, rules: found });
  return found;
}

/** Those of a kind, each with its `key`: its place among all of them, from 1. */
export const rulesOf = <Named extends object>(one: number | string, kind: RuleReader<Named>) =>
  kind.in(allRulesOf(one));

/** Has an activity run on these days; without any it goes by its season again. False when there is none of that id. */
export function moveSeason(world: World, actId: number, days?: Days): boolean {
  if (days) movedDays(world)[actId] = days;
  else delete movedDays(world)[actId];
  return seasons.has(actId);
}

export const rewardsIn = ({ reward = [] }: Pick<Rule, 'reward'>): Common.Reward[] =>
  reward.map(([id, count]) => ({ id, count }));

/** The schedule's kind: by the calendar, for everybody at once. */
const BY_DATE = 1;

/** Of each activity the season that runs now, or that was the last: who is still at its page sees it end. */
export function activities(world: World, whose?: Whose): Activity.ActRow[] {
  const now = world.clock.seconds();
  const rows = [...seasons.keys()].flatMap(actId => activity(world, actId, whose, LONGEST_PAUSE) ?? []);
  return rows.filter(({ showTimeS }) => showTimeS <= now);
}

/** The season of an activity that runs now, ended up to `grace` days ago, or comes next. */
export function activity(world: World, actId: number, whose?: Whose, grace?: number): Activity.ActRow | undefined {
  const season = seasons.get(actId);
  if (!season) return undefined;
  const { clock } = world;
  const { claimDays = 0 } = season;
  const days =
    movedDays(world)[actId] ?? runNear(season, clock.day(), bornOn(world, season, whose), grace ?? claimDays);
  if (!days) return undefined;
  const [from, to] = days;
  return {
    uid: uidOf(actId, from),
    actId,
    openTimeS: clock.startOf(from),
    openTimeE: clock.startOf(to),
    showTimeS: clock.startOf(from),
    showTimeE: clock.startOf(to + claimDays),
    timeType: BY_DATE,
  };
}

/** The first day of who is new. */
function bornOn({ clock, servers }: World, { every }: Season, whose?: Whose): number {
  if (every === 'opening' && whose) return clock.day() - servers.age(whose.serverId);
  return whose?.created ? clock.day(whose.created * SECOND) : clock.day();
}

/**
 * The `uid` of the season in which the player can take part now, or nothing: what belongs to another one is over.
 * With `toClaim` also in the days after it, in which rewards can still be claimed.
 */
export function seasonOf(world: World, actId: number, toClaim = false, whose?: Whose): string {
  const now = world.clock.seconds();
  const { uid = '', openTimeS = 0, openTimeE = 0, showTimeE = 0 } = activity(world, actId, whose) ?? {};
  return openTimeS <= now && now < (toClaim ? showTimeE : openTimeE) ? uid : '';
}

/** Which day of its season an activity has, from 1, and how many days that season has. */
export function dayOfSeason(world: World, actId: number, whose?: Whose): { day: number; length: number } {
  const { openTimeS = 0, openTimeE = 0 } = activity(world, actId, whose) ?? {};
  const [first, end] = [openTimeS, openTimeE].map(second => world.clock.day(second * SECOND));
  return { day: world.clock.day() + 1 - first, length: end - first };
}

/**
 * What a feature keeps of a role for a season of an activity, as long as rewards can be claimed: it begins anew with each
 * one, and nothing is left in between.
 */
export function partOfSeason<Piece extends object>(name: string, actId: number, make: () => Piece) {
  const kept = part(name, () => ({ season: '', ...make() }));
  return ({ role, realm }: { role: Role; realm: World }): Piece => {
    const piece = kept(role);
    const season = seasonOf(realm, actId, true, role);
    if (piece.season !== season) Object.assign(piece, { season, ...make() });
    return piece;
  };
}

/** Whether a season of an activity ends with a day, on a server. */
export function endsWith(world: World, actId: number, day: number, serverId: number): boolean {
  const season = seasons.get(actId);
  const days = movedDays(world)[actId] ?? (season && runOn(season, day, bornOn(world, season, { serverId })));
  return days?.[1] === day + 1;
}
