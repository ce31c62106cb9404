import { Component } from '../engine';
import { dataOf } from '../helpers/data';
import { openDesignatedUI, pointAtBottomBar } from '../helpers/ways/navigation';
import { Config } from '../tables/config';

/** A task as lists show it. */
interface TaskEntry {
  id: string;
  finished: boolean;
  canGet: boolean;
  /** Progress so far. */
  value: number;
  isDaily: boolean;
}

const DAILY = 6;

/** Joins what the server tells of the player's tasks with their table. */
export class task_mgr extends Component {
  /** The tasks of a type that are running or can be claimed. */
  getTastByType(type: number): TaskEntry[] {
    return Object.entries(Config('task') ?? {}).flatMap(([id, row]) => {
      if (row.type !== type || (row.showCondefs && !this.isTaskComplet(row.showCondefs))) return [];
      const progress = this.boolTaskInTaskList(id);
      if (!progress) return [];
      const { value } = progress;
      const canGet = Math.floor(value) / Math.floor(row.exeVal ?? 0) >= 1;
      return { id, finished: false, canGet, value, isDaily: type === DAILY };
    });
  }

  /** Whether the reward was taken. Only here a number is not the same as its text. */
  isTaskComplet(id: number | string): boolean {
    const done: readonly (number | string)[] = kivra.NewStore.getData('taskCompInfo').taskId ?? [];
    return done.includes(id);
  }

  isTaskInList(id: number | string) {
    return this.boolTaskInTaskList(id) ?? false;
  }

  boolTaskInTaskList(id: number | string) {
    return dataOf(kivra.NewStore.getData('taskInfo').list, 'id', id);
  }

  /** Leads to where a task is done: by an action, to a view, or else to the campaign. */
  goFinishTaskById(id: number | string, row = Config('task')?.[id]): void {
    const { buildgoto, goto, initdata = '{}' } = row ?? {};
    if (buildgoto) kivra.GuideMgr.callGuideAction(buildgoto);
    else if (goto) openDesignatedUI(goto, JSON.parse(initdata));
    else pointAtBottomBar();
  }
}
