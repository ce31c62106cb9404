/*
 * Lists the tasks of one type, each with its own claim, and builds the list anew when a task
 * message comes. At opening it also moves to the first task that can be claimed.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Node, register } from '../../../engine';
import { view_base } from '../../view_base';
import type { welfare_feat_unit } from './welfare_feat_unit';

const ACHIEVEMENT = 2;

/** What the player has done, and what is next. */
export class task_achieve_sys extends view_base {
  svRewards!: ScrollView<welfare_feat_unit>;
  ndEmpty!: Node;

  override initWidget(): void {
    const show = () => this.show();
    this.followState(show, 'MsgTaskListRsp', 'MsgTaskUpdate', 'MsgGetTaskCompletedRsp');
    // Comes before the move below, so that the index meets a filled list.
    show();
    // what the badge tells of may lie below the edge
    this.svRewards.setIndex(kivra.TaskMgr.getTastByType(ACHIEVEMENT).findIndex(({ canGet }) => canGet));
  }

  private show(): void {
    const tasks = kivra.TaskMgr.getTastByType(ACHIEVEMENT);
    // The id is text in the task and a number in the request.
    const claim = (id: string) => () => kivra.Net.request(Proto_MAP.Task.MsgFinishTaskReq, { id: Number(id) });
    this.svRewards.showItem(tasks.map(task => ({ ...task, showType: 1, click: claim(task.id) })));
    this.ndEmpty.active = !tasks.length;
  }
}

register(task_achieve_sys);
