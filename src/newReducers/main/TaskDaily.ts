import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { changeList, Opt } from '../shared/lists';
import { merge } from '../shared/slices';

type Daily = Slices['taskdailyInfo'];

export const TaskDaily: Reducers<'TaskDaily'> = {
  MsgTaskDailyListRsp: merge,

  MsgTaskDailyListUpdate(daily: Daily, { data }) {
    changeList(daily.list ?? [], Opt.REPLACE, data, 'id');
    return daily;
  },

  MsgTaskDailyRewardUpdate(daily: Daily, { rewardlist }) {
    daily.rewardlist = rewardlist;
    return daily;
  },
};
