import { ACTIVITY } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { READY, TAKEN, WAITING } from '../../../global/rewards';
import { i18n } from '../../../helpers/i18n';
import { addRtColor } from '../../../helpers/texts/markup';
import { formatString } from '../../../helpers/texts/text';
import { isEndAct } from '../../../helpers/ways/gates';
import { ENOUGH, SHORT } from '../../../kit/text';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { ActivityPageData } from '../activities/common_actlist_base';
import type { FestivalTask, halloween_task_unit } from './halloween_task_unit';

const TASK = 1;
const NOT_YET = 1002015;
/** What can be claimed comes first, what was claimed last. */
const ORDER = [READY, WAITING, TAKEN];

/** What there is to do during a festival. */
export class halloween_task_sys extends view_base {
  svTasks!: ScrollView<halloween_task_unit>;
  private look = 1;

  override initData({ showType = 1 }: Partial<ActivityPageData> = {}): void {
    this.look = showType;
  }

  override initWidget(): void {
    this.followState(() => this.showTasks(), 'MsgHolidayUpdate', 'UpdateActData');
    kivra.Net.request(Proto_MAP.Activity.MsgHolidayTaskInfoReq);
    this.showTasks();
  }

  private showTasks(): void {
    const active = kivra.DataMgr.getDataInst('Active');
    const { data } = active.getActCacheCfgsById(ACTIVITY.festivalTasks);
    const { list } = kivra.NewStore.getData('Holiday');
    if (!list) return;
    const tasks = active.getActCfgsAtCond(TASK, 0, data).map(({ key, cond, reward = [] }): FestivalTask => {
      const { status = WAITING, cond: done = 0 } = list.find(each => each.key === key) ?? {};
      const { name: topStr = '', taskdes = '' } = Config('activitytask')?.[cond[1]] ?? {};
      const goal = Number(cond[2]);
      const progress = addRtColor(`(${done}/${goal})`, done < goal ? SHORT : ENOUGH);
      const getBack = () => this.claim(key);
      const texts = { topStr, midStr: `${formatString(taskdes, goal)} ${progress}`, txtBtn: i18n(NOT_YET) };
      return { ...texts, reward, status, getBack, canGet: status === READY, showType: this.look };
    });
    this.svTasks.showItem(tasks.toSorted((one, other) => ORDER.indexOf(one.status) - ORDER.indexOf(other.status)));
  }

  private claim(pos: number): void {
    if (!isEndAct(ACTIVITY.festivalTasks)) kivra.Net.request(Proto_MAP.Activity.MsgHolidayTaskRwdReq, { pos });
  }
}

register(halloween_task_sys);
