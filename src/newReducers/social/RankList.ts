/*
 * Files each ranking under its own type, with an absent list as an empty one, and keeps worship
 * answers.
 */
import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { change, keepIn } from '../shared/slices';

export const RankList: Reducers<'RankList'> = {
  MsgGetRankListRsp: (boards: Slices['rankInfo'], { type, list = [] }) => change(boards, { [type]: list }),
  MsgWorshipRecordRsp: keepIn('worshipType'),
};
