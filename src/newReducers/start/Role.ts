import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { keepIn } from '../shared/slices';

/** Attributes whose values stay texts. */
const TEXTS = ['name', 'aname'];
/** Attributes whose gains the screen shows. */
const GAINS = ['coin', 'gold', 'exp', 'support', 'bless'];
const CLAIMED = 2;

/** The own role: its level, money and place in the world. */
export const Role: Reducers<'Role'> = {
  MsgRoleDataRsp: keepIn('roleData'),

  MsgRoleAttrUpdate(slice: Slices['roleInfo'], { data = [] }) {
    slice.roleData ??= {} as Slices['roleInfo']['roleData'];
    const role = slice.roleData as unknown as Record<string, string | number | undefined>;
    for (const { name, value } of data) {
      const next = TEXTS.includes(name) ? value : Number(value);
      // without a former value this is no number, and no gain shows
      if (GAINS.includes(name)) role[`add${name}`] = Number(next) - Number(role[name]);
      role[name] = next;
    }
    return slice;
  },

  MsgRankTitleLvupRsp: keepIn('titleData'),
  MsgExpPoolLvupRsp: keepIn('expPoolData'),

  MsgGetAlmsRwdRsp(salaries: { lvStatus?: number; cityStatus?: number }, { type }) {
    if (type === 1) salaries.lvStatus = 1;
    if (type === 2) salaries.cityStatus = 1;
    return salaries;
  },

  MsgTimeEnergyRwdRsp(rewards: { status?: number[] }, { result, id }) {
    if (!result || !rewards.status) return undefined;
    rewards.status[id - 1] = CLAIMED;
    return rewards;
  },
};
