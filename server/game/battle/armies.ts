import type { Common } from '../../../content/made/messages';
import { Attribute, type Gains, reinforced } from '../../../content/rules/attributes';
import { reading } from '../../world/disk/looks';
import type { MadeUp } from '../../world/people/made_up';
import { seen, seenOf } from '../../world/people/seen';
import type { Role } from '../../world/roles';
import { squadOf } from '../heroes/squads';
import { strengthOf } from '../heroes/strength';
import { type Hero, team } from '../heroes/team';
import { type Fighter, survivors, type Wound } from './fighter';
import { heroAt } from './lineups';

declare module '../../world/people/person' {
  interface Person {
    /** Its heroes, where they stand in battle. */
    army(muster?: Muster): Fighter[];
  }
}

/** How an army differs from the line-up at its best. */
export interface Muster {
  /** Who stands where, in the team or not. */
  slots?: readonly Common.Slot[];
  /** Who has fallen stays away; who is not named is fresh. */
  wounds?: readonly Wound[];
  /** What they are better or worse at this time: percentages of all that they have. */
  gains?: Gains;
  /** So many times as strong as they are. */
  share?: number;
}

type Gift = (role: Role, hero: Hero) => Partial<Pick<Fighter, 'skills' | 'machine'>> | undefined;

const gifts: Gift[] = [];

/** Gives heroes something for battle besides strength. */
export function arm(gift: Gift): void {
  gifts.push(gift);
}

/** The heroes of a role, where they stand in its line-up or in slots of their own. */
export function armyOf(role: Role, muster: Muster = {}): Fighter[] {
  const { heroes, lineup } = team(role);
  const leader = { name: role.name, outfit: seenOf(role, 'outfit') };
  const army = (muster.slots ?? lineup).flatMap(({ pos, uid }): Fighter[] => {
    const hero = heroes.find(each => each.uid === uid);
    if (!hero) return [];
    const armed = Object.assign({}, ...gifts.map(gift => gift(role, hero)));
    return [{ ...heroAt(pos, hero.id, hero, leader), attributes: strengthOf(role, hero), ...armed }];
  });
  return mustered(army, muster);
}

/** One of the teams of somebody whom the world made up, of one job if that is named; the first is its line-up. */
export function madeUpArmy(person: MadeUp, muster: Muster = {}, number = 1, job?: number): Fighter[] {
  const { heroes, lineup, attributesOf } = squadOf(person, number, job);
  const army = (muster.slots ?? lineup).flatMap(({ pos, uid }): Fighter[] => {
    const hero = heroes.find(each => each.uid === uid);
    return hero ? [{ ...heroAt(pos, hero.id, hero, person), attributes: attributesOf(hero) }] : [];
  });
  return mustered(army, muster);
}

const MEASURED = [Attribute.HitPoints, Attribute.Attack, Attribute.Defence, Attribute.MagicDefence];

function mustered(army: readonly Fighter[], { wounds = [], gains = [], share = 1 }: Muster): Fighter[] {
  const ready = army.map(fighter => {
    const attributes = reinforced(fighter.attributes, gains);
    for (const id of MEASURED) attributes[id] *= share;
    return { ...fighter, attributes };
  });
  return survivors(ready, wounds);
}

seen(
  'army',
  role => muster => reading(() => armyOf(role, muster)),
  person => muster => madeUpArmy(person, muster),
);
