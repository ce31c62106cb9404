import type { Reducers } from '../../newReducer';
import { copy, merge } from '../shared/slices';

/** The customs pass, and who holds its posts. */
export const RisePass: Reducers<'RisePass'> = {
  MsgRisePassInfoRsp: merge,
  MsgRisePassBattleRsp: copy('riseLv'),
  MsgOwnPassListRsp: copy('list'),
};
