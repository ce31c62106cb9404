/*
 * Merges the card info of MsgAlliEditCardInfoRsp into the slice.
 */
import type { Reducers } from '../../newReducer';
import { merge } from '../shared/slices';

export const Boss: Reducers<'Boss'> = {
  MsgAlliEditCardInfoRsp: merge,
};
