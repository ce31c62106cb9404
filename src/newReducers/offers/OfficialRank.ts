import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { change, copy, merge } from '../shared/slices';

/** Ranks at court, and the atlas of royal treasures. */
export const OfficialRank: Reducers<'OfficialRank'> = {
  MsgOfficialRankInfoRsp: merge,
  MsgUpdateOfficialRank: (court: Slices['OfficialRank'], { recharge, list: awdStatus }) =>
    change(court, { recharge, awdStatus }),
  MsgAtlasDataRsp: copy('list'),
};
