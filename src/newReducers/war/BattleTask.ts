/*
 * Merges each battle task reply into the slice it had.
 */
import type { Reducers } from '../../newReducer';
import { merge } from '../shared/slices';

export const BattleTask: Reducers<'BattleTask'> = {
  MsgBattleTaskRsp: merge,
};
