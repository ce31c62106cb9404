/*
 * Keeps the troops and their level in one slice. The two messages write different fields, so an
 * emptied list leaves corpsLv alone.
 */
import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { change, merge } from '../shared/slices';

type Troops = Slices['CorpsData'];

export const Corps: Reducers<'Corps'> = {
  MsgCorpsInfoRsp: merge,
  MsgCorpsBagUpdate: (troops: Troops, { list = [] }) => change(troops, { list }),
  MsgUpdateCorpslvRsp: (troops: Troops, { lv: corpsLv }) => change(troops, { corpsLv }),
};
