import type { Reducers } from '../../newReducer';
import { merge } from '../shared/slices';

/** The local world sends none of this. */
export const Dice: Reducers<'Dice'> = {
  MsgRequestPosInfoRsp: merge,
};
