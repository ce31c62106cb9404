/*
 * Merges head frames into the owned ones by way of `keepById`; a single update travels as a list
 * of one.
 */
import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { keepById } from '../shared/slices';

type Owned = Slices['HeadFrame'];

/** The local world sends none of this. */
export const HeadFrame: Reducers<'HeadFrame'> = {
  MsgHeadFrameRsp: (owned: Owned, { list }) => keepById(owned, list),
  MsgHeadFrameUpdate: (owned: Owned, { headFrame }) => keepById(owned, [headFrame]),
};
