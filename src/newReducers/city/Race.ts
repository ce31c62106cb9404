/*
 * Folds the race messages into their slices. The two list messages count a missing list as an
 * empty one, so old entries do not stay.
 */
import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { change, copy, merge } from '../shared/slices';

export const Race: Reducers<'Race'> = {
  MsgBattleListInfoRsp: merge,
  MsgRaceRefreshListRsp: (race: Slices['RaceInfo'], { list = [] }) => change(race, { list }),
  MsgRaceUpdateRankRsp: copy('rank'),
  MsgGetRaceRankRsp: (race: object, { list = [] }) => merge(race, { list }),
};
