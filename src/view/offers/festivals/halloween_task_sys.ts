/*
 * Lists the tasks of a festival and claims their rewards. Each drawing joins three sources: the
 * rules give goal and reward, the Holiday store gives status and progress, and a config table
 * gives the wording. The rows get plain data and a getBack callback, so a tap on a row ends in
 * claim here. The page draws at once from what the store has and again with each update.
 */
import { ACTIVITY } from '../../../../content/names';
import { festival } from '../../../../content/rules/activities/festivals';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { READY, WAITING } from '../../../global/rewards';
import { i18n } from '../../../helpers/i18n';
import { addRtColor } from '../../../helpers/texts/markup';
import { formatString } from '../../../helpers/texts/text';
import { sortDatasStatus } from '../../../helpers/things/sorting';
import { isEndAct } from '../../../helpers/ways/gates';
import { ENOUGH, SHORT } from '../../../kit/text';
import { rulesOf } from '../../../mgrs/data/active/rules';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { ActivityPageData } from '../activities/common_actlist_base';
import type { FestivalTask, halloween_task_unit } from './halloween_task_unit';

const NOT_YET = 1002015;

/** What there is to do during a festival. */
export class halloween_task_sys extends view_base {
  svTasks!: ScrollView<halloween_task_unit>;
  private look = 1;

  override initData({ showType = 1 }: Partial<ActivityPageData> = {}): void {
    this.look = showType;
  }

  override initWidget(): void {
    // Followed before the request goes out, so that an answer finds its listener.
    this.followState(() => this.showTasks(), 'MsgHolidayUpdate', 'UpdateActData');
    kivra.Net.request(Proto_MAP.Activity.MsgHolidayTaskInfoReq);
    this.showTasks();
  }

  private showTasks(): void {
    const { list } = kivra.NewStore.getData('Holiday');
    if (!list) return;
    const tasks = rulesOf(ACTIVITY.festivalTasks, festival.task).map(
      ({ key, task, goal, reward = [] }): FestivalTask => {
        // A rule without an entry in the list still gets a row: waiting, with 0 done.
        const { status = WAITING, cond: done = 0 } = list.find(each => each.key === key) ?? {};
        const { name: topStr = '', taskdes = '' } = Config('activitytask')?.[task] ?? {};
        // Reaching the goal exactly is enough: with a goal of 20, 19 takes the colour SHORT and 20
        // takes ENOUGH.
        const progress = addRtColor(`(${done}/${goal})`, done < goal ? SHORT : ENOUGH);
        const getBack = () => this.claim(key);
        const texts = { topStr, midStr: `${formatString(taskdes, goal)} ${progress}`, txtBtn: i18n(NOT_YET) };
        return { ...texts, reward, status, getBack, canGet: status === READY, showType: this.look };
      },
    );
    // The result is not taken: the order relies on the array itself being sorted before it is
    // shown.
    sortDatasStatus(tasks);
    this.svTasks.showItem(tasks);
  }

  private claim(pos: number): void {
    // Checked at the tap, since a row can outlast the activity on an open page. The key of the
    // rule goes out as pos.
    if (!isEndAct(ACTIVITY.festivalTasks)) kivra.Net.request(Proto_MAP.Activity.MsgHolidayTaskRwdReq, { pos });
  }
}

register(halloween_task_sys);
