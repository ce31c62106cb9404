/*
 * Follows a dig from its quality through the ore in oreList to the claim, which sets quality and
 * refresh back to 0, and keeps the targets beside it.
 */
import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { changeRecord } from '../shared/lists';
import { change } from '../shared/slices';

type Mine = Slices['DigInfo'];

const CLAIMED = 1;

const showTargets = (mine: Mine, { list }: { list?: Mine['tarList'] }) => change(mine, { tarList: list });

export const DigOre: Reducers<'DigOre'> = {
  MsgRefreshOreRsp: showTargets,
  MsgOnTimeRefreshRsp: showTargets,
  MsgRefreshQualityRsp: (mine: Mine, { quality }) => change(mine, { quality, refresh: 1 }),

  MsgUpdateDigOreRsp: (mine: Mine, { list, type }) =>
    change(mine, { oreList: list, ...(type === CLAIMED && { quality: 0, refresh: 0 }) }),

  MsgDigOreExpireRsp(mine: Mine, { id, robList }) {
    // With robList [1], ore { id: 4, expired: 9 } becomes { id: 4, expired: 0, robList: [1] }.
    changeRecord(mine.oreList, { id, robList, expired: 0 }, 'id');
    return mine;
  },
};
