/*
 * Adds the position of each claimed reward to a list, in the order of arrival, and starts the list
 * if there is none.
 */
import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';

/** The stages of the campaign. */
export const MainPass: Reducers<'MainPass'> = {
  MsgPassRwdUpdate(claimed: Slices['PassReward'], { pos }) {
    claimed.list ??= [];
    claimed.list.push(pos);
    return claimed;
  },
};
