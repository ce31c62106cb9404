import type { Slices } from '../../../content/made/messages';
import { isAlike } from '../../helpers/data';
import type { Reducers } from '../../newReducer';
import { copy, mergeWhole } from '../shared/slices';

const renew = mergeWhole('step');

/** The trial of the city. */
export const Drill: Reducers<'Drill'> = {
  /** Another trial has other maps: none is to be opened again. */
  MsgDrillInfoRsp(trial: Slices['DrillInfo'], message) {
    if (!isAlike(trial.drill, message.drill)) globalThis.ExerciseGroupId = null;
    return renew(trial, message);
  },

  MsgDrillMopUpRsp: copy('count', 'expired'),
};
