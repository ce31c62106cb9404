import type { Reducers } from '../../newReducer';
import { merge } from '../shared/slices';

export const CardBattle: Reducers<'CardBattle'> = {
  MsgCardBattleInfoRsp: merge,
  MsgCardDeadRsp: merge,
};
