/*
 * Shows one task of the order and answers its two buttons. initData combines the task from the
 * server with its line in the generalorder table and keeps the task, which both click handlers
 * read later, so it has to run before any click.
 */
import type { Activity } from '../../../../content/made/messages';
import type { ViewNumber } from '../../../../content/tables/forms';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, OPAQUE, register } from '../../../engine';
import { TAKEN, WAITING } from '../../../global/rewards';
import { formatString } from '../../../helpers/texts/text';
import { getItemDataAtStr, type RewardDefinition } from '../../../helpers/things/rewards';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { PALE, REWARD_STATES, type reward_row } from '../../../kit/offers/reward_row';
import { Config } from '../../../tables/config';

interface OrderTask extends Activity.OrderTask {
  /** 1 of the day, 2 of the week, 3 of the month. */
  proType: number;
  /**
   * Comes from the activity rules, matched by key, and not from the server's task.
   */
  extraReward?: RewardDefinition;
  /** Closes the page when the player goes to do it. */
  leave(): void;
}

/** A task that raises the player's nobility. */
export class actGeneral2_unit extends BaseComponent {
  row!: reward_row;
  lbText!: Label;
  ndProgress!: Node;
  lbDone!: Label;
  lbGoal!: Label;
  ndGo!: Node;
  private task!: OrderTask;

  initData(_index: number, task: OrderTask): void {
    const { type, cond, speed, status, extraReward } = task;
    const { title = '', text, view } = Config('generalorder')?.[type] ?? {};
    this.task = task;
    // The server's status is used as an index into REWARD_STATES.
    this.row.setReward({ title, items: getItemDataAtStr(extraReward), state: REWARD_STATES[status] });
    this.lbText.string = formatString(text, cond);
    this.lbText.node.opacity = status === TAKEN ? PALE : OPAQUE;
    this.ndProgress.active = status === WAITING;
    this.lbDone.string = String(speed);
    // Done and goal are two labels so that only the first is coloured: 3 of 5 is written as 3 and
    // /5.
    this.lbGoal.string = `/${cond}`;
    // A task without a view in the table has nowhere to lead, so its button stays hidden even
    // while it is unfinished.
    this.ndGo.active = status === WAITING && !!view;
  }

  didClickClaim(): void {
    // The request wants the period as its type, 1 to 3; the task's own type is the key into the
    // generalorder table.
    const { proType: type, key } = this.task;
    kivra.Net.request(Proto_MAP.Activity.MsgGenTaskRwdReq, { type, key });
  }

  didClickGo(): void {
    const { type, leave } = this.task;
    openDesignatedUI(Config('generalorder')?.[type]?.view as ViewNumber);
    leave();
  }
}

register(actGeneral2_unit);
