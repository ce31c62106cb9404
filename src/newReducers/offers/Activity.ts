import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { keepIn } from '../shared/slices';

/** What a change of the activity list asks for. */
const ADD = 1;
const REMOVE = 2;
const REPLACE = 3;

export const Activity: Reducers<'Activity'> = {
  MsgActListRsp: keepIn('actDataList'),
  MsgNewRechargeInfoRsp: keepIn('rechargeInfo'),

  MsgActListUpdate(old: Slices['actListInfo'], { list: changes = [] }) {
    old.actDataList ??= {};
    old.actDataList.list ??= [];
    const { list } = old.actDataList;
    for (const { opt, data } of changes) {
      const place = opt === REMOVE || opt === REPLACE ? list.findIndex(({ actId }) => actId === data.actId) : -1;
      if (place >= 0) list.splice(place, 1);
      if (opt === ADD || (opt === REPLACE && place >= 0)) list.push(data);
    }
    return old;
  },
};
