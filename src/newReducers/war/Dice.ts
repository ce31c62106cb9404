import type { Reducers } from '../../newReducer';
import { merge } from '../shared/slices';

export const Dice: Reducers<'Dice'> = {
  MsgRequestPosInfoRsp: merge,
};
