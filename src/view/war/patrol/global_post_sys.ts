import { type Node, register } from '../../../engine';
import type { row_grid } from '../../../kit/row_grid';
import { view_base } from '../../view_base';
import type { global_post_unit } from './global_post_unit';
import { tasksOfDay } from './tasks';

/** Height that the caravan needs to stand there in full size. */
const CARAVAN = 260;

/** The post of the patrol, where the day's tasks hang on the wall. */
export class global_post_sys extends view_base {
  svTasks!: row_grid<global_post_unit>;
  /** What a high window shows below the hall. */
  ndYard!: Node;
  ndCaravan!: Node;

  override initWidget(): void {
    this.ndYard.on('size-changed', this.fitCaravan, this);
    this.fitCaravan();
    this.followState(() => this.show(), 'MsgCruiseTaskInfoRsp', 'MsgDCTaskInfoRsp');
    this.show();
  }

  private fitCaravan(): void {
    this.ndCaravan.scale = Math.min(1, Math.max(0, this.ndYard.height / CARAVAN));
  }

  private show(): void {
    this.svTasks.showItem(tasksOfDay());
  }
}

register(global_post_sys);
