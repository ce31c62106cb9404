import { VIEW } from '../../../../content/names';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { getCountDownByTimeStamp, getTimeDownStrAtSecond } from '../../../helpers/time';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import type { PatrolTask } from './tasks';

const DONE = 1001481;
/** Nobody hangs posters straight. */
const TILTS = [-1.6, 1.2, 0.8, -1.2];

/** A task on its poster: how long it still takes, whether its reward waits, or that it is done. */
export class global_post_unit extends BaseComponent {
  ndPoster!: Node;
  ndGlow!: Node;
  txtTitle!: Label;
  spHorse!: Sprite;
  ndTime!: Node;
  txtTime!: Label;
  ndDone!: Node;
  private task!: PatrolTask;

  initData(index: number, task: PatrolTask): void {
    this.task = task;
    this.ndPoster.rotation = TILTS[index % TILTS.length];
    this.txtTitle.string = task.title ?? '';
    this.autoSetSprite(this.spHorse, `art/horse/${task.model}`);
    this.ndDone.active = !!task.isDone;
    this.update(0);
  }

  override update(dt: number): void {
    super.update(dt);
    const { status } = this.task;
    const left = getCountDownByTimeStamp(status?.expired);
    this.ndTime.active = left > 0;
    this.txtTime.string = left ? getTimeDownStrAtSecond(left) : '';
    this.ndGlow.active = !!status && !left;
  }

  didClick(): void {
    if (this.task.isDone) tell(DONE);
    else openDesignatedUI(VIEW.patrolTask, this.task);
  }
}

register(global_post_unit);
