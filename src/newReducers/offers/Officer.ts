/*
 * Merges the officer info message into its slice.
 */
import type { Reducers } from '../../newReducer';
import { merge } from '../shared/slices';

export const Officer: Reducers<'Officer'> = {
  MsgOfficerInfoRsp: merge,
};
