/*
 * Writes the terrace messages into one slice, where tarList holds the paintings that guides are
 * added to and tongPaint is set on its own. A missing list becomes an empty tarList after
 * MsgRefreshTongRsp, but null with the two messages after it.
 */
import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { change, merge } from '../shared/slices';

type Terrace = Slices['TongQueTanInfo'];

/** The terrace where players have paintings made, and guide those of others. */
export const TongQueTan: Reducers<'TongQueTan'> = {
  MsgTongQueInfoRsp: merge,
  MsgRefreshTongRsp: (terrace: Terrace, { list = [] }) => change(terrace, { tarList: list }),
  MsgOnTimeTongRefreshRsp: (terrace: Terrace, { list = null }) => change(terrace, { tarList: list }),
  MsgUpdateTongRsp: (terrace: Terrace, { list = null }) => change(terrace, { tongPaint: list }),

  MsgTongGuideRsp(terrace: Terrace, { paintNum = 0, expired = 0, pos, curRob }) {
    // Positions count from 1, so pos 2 is tarList[1]. Where no painting is found, the two numbers
    // below are still written.
    const painting = terrace.tarList?.[pos - 1];
    if (painting) painting.curRob = [...(painting.curRob ?? []), curRob];
    return change(terrace, { paintNum, expired });
  },
};
