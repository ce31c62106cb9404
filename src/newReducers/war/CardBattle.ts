import type { Reducers } from '../../newReducer';
import { merge } from '../shared/slices';

/** The local world sends none of this. */
export const CardBattle: Reducers<'CardBattle'> = {
  MsgCardBattleInfoRsp: merge,
  MsgCardDeadRsp: merge,
};
