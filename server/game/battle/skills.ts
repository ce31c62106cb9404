import { WHOLE } from '../../../content/rules/attributes';
import { table } from '../../world/tables';
import type { Reach } from './reach';

const [BURNING, BLEEDING, SHIELD, STUN, SILENCE, CHEER, ENERGY_LOSS, DISPEL, GUARD] = [
  1002, 1003, 1005, 1006, 1008, 1011, 1016, 1030, 1034,
];

/** What the client need not know of a skill. */
interface Plan {
  reach: Reach;
  /** It gives hit points instead of taking them. */
  heals?: boolean;
  /** buff rows for everybody it reaches, and for who uses it. */
  buffs?: readonly number[];
  ownBuffs?: readonly number[];
}

/** By `skilllevel` row; all others strike one enemy. */
const plans: Record<number, Plan> = {
  22: { reach: 'line' },
  32: { reach: 'back' },
  42: { reach: 'all' },
  52: { reach: 'one', buffs: [BLEEDING] },
  100011: { reach: 'line' },
  100021: { reach: 'all', buffs: [SHIELD] },
  100031: { reach: 'back' },
  100041: { reach: 'all', buffs: [BURNING] },
  101011: { reach: 'all' },
  101021: { reach: 'line', ownBuffs: [SHIELD] },
  101031: { reach: 'all', buffs: [BURNING] },
  101051: { reach: 'front', buffs: [STUN] },
  101061: { reach: 'line' },
  101071: { reach: 'oneBehind' },
  101081: { reach: 'all', buffs: [ENERGY_LOSS] },
  101091: { reach: 'front' },
  101101: { reach: 'front', ownBuffs: [GUARD] },
  101111: { reach: 'all' },
  101131: { reach: 'all', heals: true, buffs: [DISPEL] },
  101141: { reach: 'line' },
  101151: { reach: 'back' },
  101161: { reach: 'oneBehind' },
  101171: { reach: 'all', buffs: [CHEER] },
  101181: { reach: 'all' },
  101191: { reach: 'all', heals: true },
  101201: { reach: 'all', buffs: [SILENCE] },
  101211: { reach: 'all', buffs: [BURNING] },
};

const STRIKE: Plan = { reach: 'one' };
const FOR_FRIENDS = 2;

export interface Skill extends Plan {
  id: number;
  /** Share of the attack that it has. */
  rate: number;
  isForFriends: boolean;
}

export function skill(id: number): Skill {
  const { coefficient = WHOLE, actiontype } = table('skilllevel')[id];
  return { ...(plans[id] ?? STRIKE), id, rate: coefficient / WHOLE, isForFriends: actiontype === FOR_FRIENDS };
}
