/*
 * Keeps the lists of legions, members and bonuses. Whole lists are merged in as new slices, while
 * updates change the list in place by the code that they bring.
 */
import type { Slices } from '../../../content/made/messages';
import { dataOf } from '../../helpers/data';
import type { Reducers } from '../../newReducer';
import { changeList, Opt } from '../shared/lists';
import { merge } from '../shared/slices';

/** Legions, and the members and bonuses of the own one. */
export const Alliance: Reducers<'Alliance'> = {
  MsgAllianceListRsp: merge,

  MsgAllianceListUpdate(legions: Slices['allianceListinfo'], { opt, data }) {
    legions.list ??= [];
    // A legion that is already listed is not added twice; its old record stays as it is.
    if (opt !== Opt.ADD || !dataOf(legions.list, 'id', data.id)) changeList(legions.list, opt, data, 'id');
    return legions;
  },

  MsgAllianceMemberListRsp: merge,

  /** Who has not asked for the members needs none. */
  MsgAllianceMemberListUpdate(members: Slices['allianceMemInfo'], { opt, data }) {
    changeList(members.list ?? [], opt, data, 'roleId');
    return members;
  },

  MsgFrontLvUpRsp(front: Slices['frontInfo'], { id }) {
    if (!id) return front;
    front.list ??= [];
    const bonus = dataOf(front.list, 'id', id);
    // A known bonus rises by one level, from 1 to 2 for example; an unknown one starts at 1.
    if (bonus) bonus.lv++;
    else front.list.push({ id, lv: 1 });
    return front;
  },
};
