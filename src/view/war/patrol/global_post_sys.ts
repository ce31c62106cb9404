import { register } from '../../../engine';
import type { row_grid } from '../../../kit/row_grid';
import { view_base } from '../../view_base';
import type { global_post_unit } from './global_post_unit';
import { tasksOfDay } from './tasks';

/** The post of the patrol, where the day's tasks hang on the wall. */
export class global_post_sys extends view_base {
  svTasks!: row_grid<global_post_unit>;

  override initWidget(): void {
    this.followState(() => this.show(), 'MsgCruiseTaskInfoRsp', 'MsgDCTaskInfoRsp');
    this.show();
  }

  private show(): void {
    this.svTasks.showItem(tasksOfDay());
  }
}

register(global_post_sys);
