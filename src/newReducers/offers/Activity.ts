/*
 * Joins the reducers of all activity groups with those of the activity list itself. The list sits
 * one level down, in actDataList, and is changed in place by adding, removing or replacing
 * entries.
 */
import type { Slices } from '../../../content/made/messages';
import { isAlike } from '../../helpers/data';
import type { Reducers } from '../../newReducer';
import { keepIn } from '../shared/slices';
import { draws } from './activity/draws';
import { openings } from './activity/openings';
import { recharge } from './activity/recharge';
import { trials } from './activity/trials';
import { welfare } from './activity/welfare';

/** What a change of the activity list asks for. */
const ADD = 1;
const REMOVE = 2;
const REPLACE = 3;

/** Which activities there are, and how far the player is in each. */
export const Activity: Reducers<'Activity'> = {
  ...welfare,
  ...recharge,
  ...draws,
  ...trials,
  ...openings,

  MsgActListRsp: keepIn('actDataList'),

  MsgActListUpdate(old: Slices['actListInfo'], { list: changes = [] }) {
    old.actDataList ??= {};
    old.actDataList.list ??= [];
    const { list } = old.actDataList;
    for (const { opt, data } of changes) {
      // An addition is not looked up and keeps -1, so nothing is removed for it.
      const place = opt === REMOVE || opt === REPLACE ? list.findIndex(({ actId }) => isAlike(actId, data.actId)) : -1;
      if (place >= 0) list.splice(place, 1);
      // A replaced activity moves to the end of the list. One that is not known is not added by a
      // replacement.
      if (opt === ADD || (opt === REPLACE && place >= 0)) list.push(data);
    }
    return old;
  },
};
