/*
 * Keeps the daily tasks and their reward list in one slice. A full message fills it, and the
 * updates then change one task or replace the rewards as a whole.
 */
import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { changeList, Opt } from '../shared/lists';
import { mergeWhole } from '../shared/slices';

type Daily = Slices['taskdailyInfo'];

export const TaskDaily: Reducers<'TaskDaily'> = {
  MsgTaskDailyListRsp: mergeWhole('rewardlist'),

  MsgTaskDailyListUpdate(daily: Daily, { data }) {
    // Before there is a list, the change goes to a throwaway array and the slice stays as it was.
    changeList(daily.list ?? [], Opt.REPLACE, data, 'id');
    return daily;
  },

  MsgTaskDailyRewardUpdate(daily: Daily, { rewardlist }) {
    daily.rewardlist = rewardlist;
    return daily;
  },
};
