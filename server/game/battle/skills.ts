import { WHOLE } from '../../../content/rules/attributes';
import type { Reach } from '../../../content/tables/forms';
import { table } from '../../world/tables';

const FOR_FRIENDS = 2;

export interface Skill {
  id: number;
  /** Share of the attack that it has. */
  rate: number;
  isForFriends: boolean;
  reach: Reach;
  heals: boolean;
  /** buff rows for everybody it reaches, and for who uses it. */
  buffs: readonly number[];
  ownBuffs: readonly number[];
}

/** A `skilllevel` row as a battle uses it. */
export function skill(id: number): Skill {
  const { coefficient = WHOLE, actiontype, reach = 'one', heals, buffs = [], ownbuffs = [] } = table('skilllevel')[id];
  const isForFriends = actiontype === FOR_FRIENDS;
  return { id, rate: coefficient / WHOLE, isForFriends, reach, heals: !!heals, buffs, ownBuffs: ownbuffs };
}
