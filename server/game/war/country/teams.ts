import type { Common } from '../../../../content/made/messages';
import { SETTING } from '../../../../content/names';
import { Attribute, attributesOf, type Gains, reinforced, WHOLE } from '../../../../content/rules/attributes';
import { MEASURE_POWER, TEAM_SIZE } from '../../../../content/rules/economy';
import { MINUTE } from '../../../../content/rules/time';
import { reading } from '../../../world/disk/looks';
import { MadeUp } from '../../../world/people/made_up';
import type { Realm } from '../../../world/realm';
import { part, type Role } from '../../../world/roles';
import { setting, table } from '../../../world/tables';
import { madeUpArmy } from '../../battle/armies';
import { type Fighter, survivors } from '../../battle/fighter';
import { grown, troop } from '../../battle/lineups';
import { squadOf } from '../../heroes/squads';
import { team as house, isFree, members } from '../../heroes/team';
import { capitalOf, type Garrison, keyOf, type Rank, State, TEAMS, type Team, type Turn, type War } from './war';

/** What an idle team regains in a minute. */
const REST = 500;
/** Seconds after which it has regained everything. */
const RECOVERY = (WHOLE / REST) * MINUTE;
/** Second and third teams of the world's people are as much weaker. */
export const SHARES = [1, 0.8, 0.6];
const PLACES = [1, 2, 3, 4, 5, 6];

/** A setting that makes armies stronger, in parts of all that they have. */
export const bonusOf = (id: number): Gains =>
  setting(id).map(bonus => {
    const [attribute, value] = bonus.split(':').map(Number);
    return [attribute, value, 1] as const;
  });

/** Everybody fights harder in this war. */
const BONUS = bonusOf(SETTING.warBonuses);

/** Heroes of the second and the third team of a role by their places, 0 where nobody stands. The first is its line-up. */
export const reserves = part('warTeams', () => ({ 2: PLACES.map(() => 0), 3: PLACES.map(() => 0) }));

/** The order in which a role's teams fight for the seat of a city. */
export const defenders = part('warDefenders', () => ({ order: [...TEAMS] }));

/** Heroes of a team by their places, 0 where nobody stands. */
export function cardsOf({ people, roles }: Realm, roleId: number, uid: number): number[] {
  const person = people.byId(roleId);
  const role = roles.byId(roleId);
  const { heroes, lineup } =
    person instanceof MadeUp
      ? squadOf(person, uid)
      : { heroes: role ? house(role).heroes : [], lineup: role ? slotsOf(role, uid) : [] };
  return PLACES.map(place => {
    const slot = lineup.find(({ pos }) => pos === place);
    return heroes.find(hero => hero.uid === slot?.uid)?.id ?? 0;
  });
}

/** Who stands where in a team of a role. */
export function slotsOf(role: Role, uid: number): Common.Slot[] {
  const { heroes, lineup } = house(role);
  if (uid === 1) return lineup;
  const placed = reserves(role)[uid as 2 | 3].map((hero, index) => ({ pos: index + 1, uid: hero }));
  // whoever has joined the line-up or the camp since has left
  return placed.filter(slot => heroes.some(hero => hero.uid === slot.uid && isFree(hero)));
}

/** Its hit points now, of 10000. */
export function hpOf({ hp, since, state }: Team, now: number): number {
  return state === State.Idle ? Math.min(WHOLE, hp + Math.floor((REST * (now - since)) / MINUTE)) : hp;
}

/** A player's heroes may have come, gone or changed since: what their team lacked, it still lacks. */
export function recount(role: Role, team: Team, now: number): void {
  const points = hitPointsOf(role, team.uid);
  const { points: before = points, lack } = team;
  team.points = points;
  if (points === before) return;
  const rest = lack ? (lack.points * Math.max(0, lack.until - now)) / RECOVERY : 0;
  const all = (before * (WHOLE - hpOf(team, now))) / WHOLE + rest;
  const hp = Math.floor(WHOLE * (1 - Math.min(1, all / Math.max(1, points))));
  const more = { points: Math.max(0, all - points), until: now + RECOVERY };
  Object.assign(team, { hp, since: now, lack: more });
}

/** It does something else from now on. */
export function stir(team: Team, now: number, state: State): void {
  Object.assign(team, { hp: hpOf(team, now), since: now, state });
}

/** Wherever it was, it is in its capital again, and recovers. */
export function goHome({ now, news }: Turn, team: Team): void {
  stir(team, now, State.Idle);
  Object.assign(team, { from: capitalOf(team.country), to: [], stime: now, etime: now });
  news.home.add(team);
}

export const bodyOf = (war: War, { team, garrison }: Rank): Team | Garrison => garrison ?? war.teams[team!];
export const rankOf = ({ roleId, uid }: Team): Rank => ({ team: keyOf(roleId, uid), win: 0 });

/** Who fights for a team, or for nobody, all of them as well as the whole. */
export function armyOf({ people, roles }: Realm, body: Team | Garrison, share: number, more: Gains = []): Fighter[] {
  const wounds = PLACES.map(pos => ({ pos, hp: body.hp, of: WHOLE }));
  if (!('roleId' in body)) {
    const soldiers = grown(troop(body.uid), share * body.measures);
    const ready = soldiers.map(each => ({ ...each, attributes: reinforced(each.attributes, more) }));
    return survivors(ready, wounds);
  }
  const { roleId, uid } = body;
  const person = people.byId(roleId);
  const muster = { wounds, gains: [...BONUS, ...more], share };
  if (person instanceof MadeUp) return madeUpArmy(person, { ...muster, share: share * SHARES[uid - 1] }, uid);
  const slots = reading(() => {
    const role = roles.byId(roleId);
    return role && slotsOf(role, uid);
  });
  return (slots && person?.army({ ...muster, slots })) ?? [];
}

/** What is left of an army, of 10000. */
export function leftOf(army: readonly Fighter[], after: readonly { pos: number; hp: number }[]): number {
  const all = army.reduce((sum, { attributes }) => sum + attributes[Attribute.HitPoints], 0);
  const left = after.reduce((sum, { hp }) => sum + hp, 0);
  return Math.ceil((WHOLE * left) / Math.max(1, all));
}

/** How strong it is, in measures, without being looked at closely. */
export function measuresOf({ people }: Realm, body: Team | Garrison): number {
  if (!('roleId' in body)) return body.measures;
  const { power = 0 } = people.byId(body.roleId) ?? {};
  return (SHARES[body.uid - 1] * power) / TEAM_SIZE / MEASURE_POWER;
}

/** All hit points of a role's team at its best, as the player sees them. */
export function hitPointsOf(role: Role, uid: number): number {
  const placed = slotsOf(role, uid).map(slot => slot.uid);
  const reserve = house(role).heroes.filter(hero => placed.includes(hero.uid));
  const all =
    uid === 1
      ? members(role).map(({ maxHP }) => maxHP)
      : reserve.map(hero => attributesOf(table('card')[hero.id], hero)[Attribute.HitPoints]);
  const [, bonus = 0] = BONUS.find(([id]) => id === Attribute.HitPoints) ?? [];
  return Math.ceil((all.reduce((sum, points) => sum + points, 0) * (WHOLE + bonus)) / WHOLE);
}
