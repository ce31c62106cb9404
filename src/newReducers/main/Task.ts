import type { Slices } from '../../../content/made/messages';
import { dataOf } from '../../helpers/data';
import type { Reducers } from '../../newReducer';
import { changeList, Opt } from '../shared/lists';

/** The hero wears a first piece of equipment: platforms want to know when players get there. */
const FIRST_EQUIPMENT = 203001;

export const Task: Reducers<'Task'> = {
  MsgTaskUpdate(tasks: Slices['taskInfo'], { list = [] }) {
    tasks.list ??= [];
    for (const { opt, data } of list) {
      const known = dataOf(tasks.list, 'id', data.id);
      if (opt === Opt.ADD && known) continue;
      if (opt === Opt.REPLACE && data.id === FIRST_EQUIPMENT && known?.value === 0 && data.value > 0) {
        kivra.SdkMgr.reportFirEquipFinish();
      }
      changeList(tasks.list, opt, data, 'id');
    }
    return tasks;
  },
};
