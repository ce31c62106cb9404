import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { change, copy, merge } from '../shared/slices';

/** The patrol of the world, its tasks and overlords. */
export const Cruise: Reducers<'Cruise'> = {
  MsgCruiseInfoRsp: merge,
  MsgDCTaskInfoRsp: copy('dctask'),

  /** An overlord that was beaten before counts no more. */
  MsgBossBattleRsp: (patrol: Slices['CruiseInfo'], { bossLv = 0 }) =>
    change(patrol, { bossLv: Math.max(patrol.bossLv ?? 0, bossLv) }),
};
