import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { merge } from '../shared/slices';

/** The giants that all players fight together. */
export const DZBoss: Reducers<'DZBoss'> = {
  MsgUpdateDZBossDataPsp: (giants: Slices['dzBossInfo'], { list }) => merge(giants, { bossInfo: list }),
};
