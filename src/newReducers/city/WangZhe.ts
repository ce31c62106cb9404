/*
 * Stores each rank list under its index in one slice, so a missing list empties that board and
 * leaves the others.
 */
import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { change } from '../shared/slices';

/** The boards of the hegemony. */
export const WangZhe: Reducers<'WangZhe'> = {
  MsgGetWZRankListRsp: (boards: Slices['WangZheAllRank'], { index, list = [] }) => change(boards, { [index]: list }),
};
