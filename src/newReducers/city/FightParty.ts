import type { Reducers } from '../../newReducer';
import { change, mergeWhole } from '../shared/slices';

/** A new tournament begins without anybody. */
const renew = mergeWhole('list');

/** The rounds of the tournament. */
export const FightParty: Reducers<'FightParty'> = {
  MsgFirstListRsp: renew,
  MsgSecListRsp: renew,
  MsgLastListRsp: renew,
  MsgTourFinalDUpdate: (final: { finalList?: number[] }, { list }) => change(final, { finalList: list }),
};
